using System.Collections.Concurrent;
using Engine.Synthesis;

namespace Content;

/// <summary>
/// All sounds of the game. Their names are the first words of the lines in effects.txt, voices.txt and music.txt; each is the resource "Sounds/name".
/// One with variations sounds a little different each time.
/// </summary>
public static class SoundLibrary
{
    static readonly Dictionary<string, Func<Recording[]>> recordings = [];
    static readonly Dictionary<string, string> people = [], moods = [];
    static readonly Dictionary<string, Effect> drums = [];
    static readonly Dictionary<string, Musician> players = [];

    public static IEnumerable<string> Names => recordings.Keys;

    static SoundLibrary()
    {
        foreach (var line in Lines("effects"))
        {
            var effect = new Effect(line);
            if (effect.Name.StartsWith("drum_")) drums[effect.Name] = effect;
            else recordings[effect.Name] = () => Effect(effect, line);
        }
        foreach (var line in Lines("voices"))
        {
            if (line.StartsWith("person ")) people[line.Split(' ')[1]] = line[7..];
            else if (line.StartsWith("mood ")) moods[line.Split(' ')[1]] = line[5..];
            else recordings[line.Split(' ')[0]] = () => Spoken(line);
        }
        var music = Lines("music").ToList();
        var band = string.Join('\n', music.TakeWhile(l => l.StartsWith("player ")));
        foreach (var line in band.Split('\n')) players[line.Split(' ')[1]] = Musician.Parse(line);
        for (var from = players.Count; from < music.Count;)
        {
            var end = music.FindIndex(from + 1, l => l.StartsWith("theme ") || l.StartsWith("piece "));
            var lines = music[from..(end < 0 ? music.Count : end)];
            from += lines.Count;
            Compose(lines, band);
        }
    }

    /// <summary>A theme with layers gives a clip for each: "music_sneak", "music_sneak_1" and so on.</summary>
    static void Compose(List<string> lines, string band)
    {
        var score = new Score(lines);
        for (var i = 0; i < score.Loudness.Length; i++)
        {
            var (layer, name) = (i, (lines[0].StartsWith("theme ") ? "music_" : "") + score.Name + (i == 0 ? "" : $"_{i}"));
            recordings[name] = () => [new(name, $"{band}\n{string.Join('\n', lines)}\n{layer}", score.Seconds, () => Wave.Pack(new Band(players, drums).Play(score, layer))) { Channels = 2 }];
        }
    }

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> All() => recordings.Select(r => ("Sounds/" + r.Key, (Func<object?>)(() => Clip(r.Key, r.Value()))));

    static AudioClip Clip(string name, Recording[] variations) =>
        variations.Length == 1 ? variations[0].Clip : new(name, [.. variations.Select(v => v.Clip)]);

    static Recording[] Effect(Effect effect, string line) => [.. Enumerable.Range(0, effect.Variations).Select(variation =>
        new Recording($"{effect.Name}_{variation + 1}", $"{line} {variation}", effect.Seconds(variation), () => Wave.Pack(effect.Render(variation)))
        {
            // What is loud by nature is also what must be heard.
            Rank = (int)effect.Loudness, Echo = (float)effect.Echo,
        })];

    /// <summary>A line such as "vorla_hit_1 x2 vorla scold : words".</summary>
    static Recording[] Spoken(string line)
    {
        var colon = line.IndexOf(':');
        var head = line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return [.. Enumerable.Range(0, int.Parse(head[1][1..])).Select(variation => Spoken(head[0], head[2], head[3], line[(colon + 1)..].Trim(), variation))];
    }

    static Recording Spoken(string name, string who, string how, string text, int variation = 0)
    {
        var (person, mood) = (people[who], moods[how]);
        var utterance = new Lazy<Utterance>(() => new(new(person), new(mood), text, name, variation));
        return new($"{name}_{variation + 1}", $"{name} {person} {mood} {text} {variation}", utterance.Value.Seconds, () => Wave.Pack(utterance.Value.Render()))
        {
            Rank = (int)new Mood(mood).Loudness + 12, Echo = 0.15f, Lips = utterance.Value.Lips, Caption = text[0] == '"' ? text.Trim('"') : "",
        };
    }

    /// <summary>A written line in a person's invented language, with the mouth that goes with it. A question or an exclamation is heard as one.</summary>
    /// <param name="who">vorla, jory, welna, pudrick, kid or goblin.</param>
    /// <param name="mood">One of voices.txt, if the text alone doesn't say it.</param>
    public static AudioClip Line(string who, string text, string? mood = null)
    {
        mood ??= text.TrimEnd()[^1] switch { '?' => "ask", '!' => who == "vorla" ? "scold" : "happy", _ => "talk" };
        var name = string.Concat(text.Where(char.IsLetterOrDigit).Take(40)).ToLowerInvariant();
        return Spoken($"{who}_{name}", who, mood, $"\"{text}\"").Clip;
    }

    /// <summary>Computes what isn't kept yet, on all cores, so that no sound is late in play.</summary>
    public static void Prepare() => Parallel.ForEach(
        Partitioner.Create(Missing().OrderByDescending(r => r.Seconds * r.Channels).ToList(), EnumerablePartitionerOptions.NoBuffering), recording => recording.Load());

    /// <summary>Does the same beside a game that runs already, on one core and in the order in which players are likely to hear it.</summary>
    public static void PrepareBeside() => new Thread(() =>
    {
        foreach (var recording in Missing()) recording.Load();
    }) { IsBackground = true, Priority = ThreadPriority.Lowest, Name = "sounds" }.Start();

    static IEnumerable<Recording> Missing() => recordings.Values.SelectMany(r => r()).Where(r => !r.IsPrepared);

    /// <summary>Writes sounds as WAV files to listen to: all whose names begin with one of the words, or all.</summary>
    public static int WriteWaves(string folder, params string[] beginnings)
    {
        Directory.CreateDirectory(folder);
        var wanted = recordings.Where(r => beginnings.Length == 0 || beginnings.Any(r.Key.StartsWith)).SelectMany(r => r.Value()).ToArray();
        Parallel.ForEach(wanted, recording => WaveFile.Write(Path.Combine(folder, recording.Name + ".wav"), recording.Load(), recording.Channels));
        return wanted.Length;
    }

    /// <summary>The lines of a data file without comments; one that ends in a backslash goes on in the next.</summary>
    static IEnumerable<string> Lines(string file)
    {
        using var reader = new StreamReader(typeof(SoundLibrary).Assembly.GetManifestResourceStream($"sound/{file}.txt")!);
        return reader.ReadToEnd().Replace("\r", "").Replace("\\\n", "").Split('\n').Select(l => l.Trim()).Where(l => l.Length > 0 && l[0] != '#').ToArray();
    }
}
