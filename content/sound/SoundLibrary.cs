using System.Collections.Concurrent;
using Engine.Synthesis;

namespace Content;

/// <summary>
/// All sounds of the game. Their names are the first words of the lines in effects.txt, voices.txt and music.txt;
/// each is the resource "Sounds/name".
/// A sound with variations is a little different each time.
/// </summary>
public static class SoundLibrary
{
    static readonly Dictionary<string, Func<Recording[]>> recordings = [];
    static readonly Dictionary<string, string> people = [],
        moods = [],
        drums = [];

    // At the start of the game only the names are read. The rest of a line is read when its sound is first needed.
    static SoundLibrary()
    {
        foreach (var line in Lines("effects"))
        {
            var name = FirstWord(line);
            if (name.StartsWith("drum_"))
                drums[name] = line;
            else
                recordings[name] = () => Effect(line);
        }
        foreach (var line in Lines("voices"))
        {
            if (line.StartsWith("person "))
                people[FirstWord(line[7..])] = line[7..];
            else if (line.StartsWith("mood "))
                moods[FirstWord(line[5..])] = line[5..];
            else
                recordings[FirstWord(line)] = () => Spoken(line);
        }
        AddMusic(Lines("music"));
    }

    /// <summary>The file lists the band's players first and then the scores, each of which is a block of lines.</summary>
    static void AddMusic(string[] lines)
    {
        var players = lines.TakeWhile(l => l.StartsWith("player ")).ToArray();
        var band = new Lazy<Band>(() =>
            new(players.Select(Musician.Parse).ToDictionary(p => p.Name), drums.ToDictionary(d => d.Key, d => new Effect(d.Value)))
        );
        for (int from = players.Length, end; from < lines.Length; from = end)
        {
            end = Array.FindIndex(lines, from + 1, l => l.StartsWith("theme ") || l.StartsWith("piece "));
            if (end < 0)
                end = lines.Length;
            AddScore(lines[from..end], players, band);
        }
    }

    /// <summary>A theme with layers becomes a clip for each layer: "music_sneak", "music_sneak_1" and so on.</summary>
    static void AddScore(string[] lines, string[] players, Lazy<Band> band)
    {
        var score = new Lazy<Score>(() => new(lines));
        var title = lines[0].Split(' ')[1];
        if (lines[0].StartsWith("theme "))
            title = "music_" + title;
        for (var i = 0; i < Score.LayersOf(lines[0]); i++)
        {
            var layer = i;
            var name = i == 0 ? title : $"{title}_{i}";
            recordings[name] = () =>
                [
                    new(
                        name,
                        string.Join('\n', [.. players, .. lines, name]),
                        score.Value.Seconds,
                        () => Wave.Pack(band.Value.Play(score.Value, layer))
                    )
                    {
                        Channels = 2,
                    },
                ];
        }
    }

    static string FirstWord(string line) => line[..line.IndexOf(' ')];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> All() =>
        recordings.Select(r => (AudioClip.Folder + r.Key, (Func<object?>)(() => Clip(r.Key, r.Value()))));

    static AudioClip Clip(string name, Recording[] variations) =>
        variations.Length == 1 ? variations[0].Clip : new(name, [.. variations.Select(v => v.Clip)]);

    static Recording[] Effect(string line)
    {
        var effect = new Effect(line);
        return
        [
            .. Enumerable
                .Range(0, effect.Variations)
                .Select(variation => new Recording(
                    $"{effect.Name}_{variation + 1}",
                    $"{line} {variation}",
                    effect.Seconds(variation),
                    () => Wave.Pack(effect.Render(variation))
                )
                {
                    Rank = Rank(effect.Name, effect.Loudness),
                    Echo = (float)effect.Echo,
                }),
        ];
    }

    /// <summary>The louder a sound, the more important it is to hear. The sounds that give away where she is matter most.</summary>
    static int Rank(string name, double loudness) => (int)loudness + (name.StartsWith("vorla_") ? 10 : 0);

    /// <summary>Makes the recordings for a line such as "vorla_hit_1 x2 vorla scold : words".</summary>
    static Recording[] Spoken(string line)
    {
        var colon = line.IndexOf(':');
        var head = line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return
        [
            .. Enumerable
                .Range(0, int.Parse(head[1][1..]))
                .Select(variation => Spoken(head[0], head[2], head[3], line[(colon + 1)..].Trim(), variation)),
        ];
    }

    static Recording Spoken(string name, string who, string how, string text, int variation = 0)
    {
        var person = people[who];
        var mood = moods[how];
        // The utterance isn't kept for later: its tracks are large, and needed again only if the sound isn't on disk yet.
        var utterance = Utter();
        return new(
            $"{name}_{variation + 1}",
            $"{name} {person} {mood} {text} {variation}",
            utterance.Seconds,
            () => Wave.Pack(Utter().Render())
        )
        {
            Rank = Rank(name, new Mood(mood).Loudness),
            Echo = 0.15f,
            Lips = utterance.Lips,
            Caption = text[0] == '"' ? text.Trim('"') : "",
        };

        Utterance Utter() => new(new(person), new(mood), text, name, variation);
    }

    /// <summary>
    /// Speaks a written line in a person's invented language, and moves the lips to it.
    /// Questions sound like questions, and exclamations like exclamations.
    /// </summary>
    /// <param name="who">vorla, jory, welna, pudrick, kid or goblin.</param>
    /// <param name="mood">A mood from voices.txt; null to take it from the text.</param>
    public static AudioClip Line(string who, string text, string? mood = null)
    {
        mood ??= text.TrimEnd()[^1] switch
        {
            '?' => "ask",
            '!' => who == "vorla" ? "scold" : "happy",
            _ => "talk",
        };
        var name = string.Concat(text.Where(char.IsLetterOrDigit).Take(40)).ToLowerInvariant();
        return Spoken($"{who}_{name}", who, mood, $"\"{text}\"").Clip;
    }

    /// <summary>Computes all sounds that aren't on disk yet, on all cores, so that no sound comes late during play.</summary>
    public static void Prepare() =>
        Parallel.ForEach(
            Partitioner.Create(Missing().OrderByDescending(r => r.Seconds * r.Channels).ToList(), EnumerablePartitionerOptions.NoBuffering),
            recording => recording.Load()
        );

    /// <summary>
    /// Computes the missing sounds while the game is already running, on one core and in the order
    /// in which players are likely to hear them.
    /// </summary>
    public static void PrepareBeside() =>
        new Thread(() =>
        {
            foreach (var recording in Missing())
                recording.Load();
        })
        {
            IsBackground = true,
            Priority = ThreadPriority.Lowest,
            Name = "sounds",
        }.Start();

    static IEnumerable<Recording> Missing() => recordings.Values.SelectMany(r => r()).Where(r => !r.IsPrepared);

    /// <summary>
    /// Writes sounds as WAV files to listen to:
    /// those whose names begin with one of the words, or all if no words are given.
    /// </summary>
    public static int WriteWaves(string folder, params string[] beginnings)
    {
        Directory.CreateDirectory(folder);
        var wanted = recordings.Where(r => beginnings.Length == 0 || beginnings.Any(r.Key.StartsWith)).SelectMany(r => r.Value()).ToArray();
        Parallel.ForEach(
            wanted,
            recording => WaveFile.Write(Path.Combine(folder, recording.Name + ".wav"), recording.Load(), recording.Channels)
        );
        return wanted.Length;
    }

    /// <summary>The lines of a data file, except its comments. A line that ends in a backslash continues on the next.</summary>
    static string[] Lines(string file)
    {
        using var reader = new StreamReader(typeof(SoundLibrary).Assembly.GetManifestResourceStream($"sound/{file}.txt")!);
        // Levels and modes add lines of their own, in files such as Jello.effects.txt.
        return string.Join('\n', Resources.Texts(typeof(SoundLibrary).Assembly, $".{file}.txt").Prepend(reader.ReadToEnd()))
            .Replace("\r", "")
            .Replace("\\\n", "")
            .Split('\n')
            .Select(l => l.Trim())
            .Where(l => l.Length > 0 && l[0] != '#')
            .ToArray();
    }
}
