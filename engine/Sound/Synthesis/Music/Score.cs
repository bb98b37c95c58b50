using System.Text.RegularExpressions;

namespace Engine.Synthesis;

/// <summary>A piece of music, written as a block of lines.</summary>
/// <remarks>
/// <code>
/// theme sneak 104 swing.6 -20,-23 : A A B
/// A = Dm | Gm6 | A7 | Dm A7
/// A cello tune 0 : d. r f. r a2 gs a | ...
/// A cello bass -4 : 1==.5==a
/// A ukulele chords -8 : ..x...x.
/// A wood beat -10 layer1 : x..x..x.
/// B like A without cello
/// </code>
/// The first line has the quarter notes per minute, the swing (how much of a quarter the first of its two eighths takes),
/// the loudness of each layer, "bar6" for a waltz, "once" if it doesn't loop, and the order of the parts.
/// A part has chords, at most two per bar, and players. A player's number is his loudness
/// compared with the tune, in LU. Music that is shorter than its part is repeated.
/// <para>Tunes: a note with f (flat) or s (sharp), as close to the previous note as possible, or with ' above that
/// or with , below it; ! loud; its length in eighths, / for half an eighth; . short; r a rest.</para>
/// <para>Patterns: the letters divide the bar equally. . is a rest, = holds, x plays, X plays loudly. Basses
/// use 1 3 5 7 for the tones of the chord, 8 for the octave, a for a step towards the next root. Chords may use
/// 1 2 3 for their tones from the lowest up, and 4 5 6 for the same an octave higher. With "kit", each letter is a drum.</para>
/// </remarks>
public sealed partial class Score
{
    sealed record Line(string Player, string Role, double Level, int Layer, string Music);

    sealed class Part
    {
        public string[] Chords = [];
        public List<Line> Lines = [];
    }

    readonly Dictionary<string, Part> parts = [];
    readonly string[] order;
    readonly double beats,
        swing = 0.5;
    readonly int bar = 8;

    public string Name { get; }
    public bool Loops { get; } = true;
    public double[] Loudness { get; } = [-18];

    /// <summary>Seconds until the music starts again, or until the last note has died away.</summary>
    public double Seconds => Loops ? Written : Written + RingsOn;

    internal const double RingsOn = 3;
    internal double Written { get; }

    /// <summary>True if the music sounds thin and hoarse, like a small old radio.</summary>
    public bool IsRadio { get; }

    public Score(IReadOnlyList<string> lines)
    {
        var colon = lines[0].IndexOf(':');
        var head = lines[0][..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Name = head[1];
        beats = Layer.Number(head[2]);
        foreach (var word in head.Skip(3))
        {
            if (word == "once")
                Loops = false;
            else if (word == "radio")
                IsRadio = true;
            else if (word.StartsWith("swing"))
                swing = Layer.Number(word[5..]);
            else if (word.StartsWith("bar"))
                bar = int.Parse(word[3..]);
            else if (word[0] == '-')
                Loudness = [.. word.Split(',').Select(Layer.Number)];
            else
                throw new FormatException($"The music {Name} has the setting \"{word}\", which doesn't exist");
        }
        order = lines[0][(colon + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        foreach (var line in lines.Skip(1))
            Read(line);
        Written = TimeOf(order.Sum(name => parts[name].Chords.Length) * bar);
    }

    /// <summary>Returns how many layers a score has, judging by its first line.</summary>
    public static int LayersOf(string head) => head.Split(' ').FirstOrDefault(word => word.StartsWith('-'))?.Split(',').Length ?? 1;

    void Read(string line)
    {
        var name = line[..line.IndexOf(' ')];
        if (!parts.TryGetValue(name, out var part))
            parts[name] = part = new();
        var rest = line[name.Length..].Trim();
        if (rest[0] == '=')
        {
            part.Chords = Bars(rest[1..]);
            return;
        }
        var words = rest.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        if (words[0] == "like")
        {
            var other = parts[words[1]];
            if (part.Chords.Length == 0)
                part.Chords = other.Chords;
            part.Lines.AddRange(other.Lines.Where(l => !words.Skip(3).Contains(l.Player)));
            return;
        }
        var colon = rest.IndexOf(':');
        var layer = words.FirstOrDefault(w => w.StartsWith("layer"));
        part.Lines.Add(new(words[0], words[1], Layer.Number(words[2]), layer == null ? 0 : layer[^1] - '0', rest[(colon + 1)..].Trim()));
    }

    static string[] Bars(string text) => [.. text.Split('|').Select(b => b.Trim()).Where(b => b.Length > 0)];

    /// <summary>Converts a time in eighths to seconds. If the music swings, the second eighth of each pair is late.</summary>
    double TimeOf(double eighths)
    {
        var pair = Math.Floor(eighths / 2);
        var within = eighths - 2 * pair;
        return (pair + (within <= 1 ? within * swing : swing + (within - 1) * (1 - swing))) * 60 / beats;
    }

    /// <summary>Returns the notes of each player in one layer. Drums are listed as players, by their letter or name.</summary>
    internal Dictionary<(string Player, string Role, double Level), List<Note>> Notes(int layer, Func<string, double> homeOf)
    {
        var all = new Dictionary<(string, string, double), List<Note>>();
        var dice = new Dice(Name, layer);
        var begin = 0;
        foreach (var (name, place) in order.Select((name, place) => (name, place)))
        {
            var part = parts[name];
            var chords = new Harmony(part.Chords, parts[order[(place + 1) % order.Length]].Chords, bar);
            foreach (var line in part.Lines.Where(l => l.Layer == layer))
            {
                foreach (
                    var (player, written) in line.Role switch
                    {
                        "tune" => Tune(line, homeOf(line.Player), part.Chords.Length),
                        "beat" => Beat(line, part.Chords.Length),
                        "bass" => Pattern(line, part.Chords.Length, (sign, at) => chords.Bass(sign, at, homeOf(line.Player))),
                        "chords" => Pattern(line, part.Chords.Length, (sign, at) => chords.Tones(sign, at, homeOf(line.Player))),
                        _ => throw new FormatException(
                            $"{line.Player} can't play \"{line.Role}\" in {Name}, only tune, chords, bass or beat"
                        ),
                    }
                )
                {
                    var key = (player, line.Role, line.Level);
                    if (!all.TryGetValue(key, out var notes))
                        all[key] = notes = [];
                    double at = TimeOf(begin + written.At),
                        end = TimeOf(begin + written.At + written.Seconds);
                    // Nobody plays with the precision of a machine, and strong beats are louder.
                    var human = Math.Max(0, at + 0.006 * dice.Swing());
                    var accent =
                        written.At % bar == 0 ? 1.1
                        : written.At % 2 == 0 ? 1
                        : 0.88;
                    notes.Add(
                        written with
                        {
                            At = human,
                            Seconds = end - at,
                            Strength = Math.Clamp(written.Strength * accent * (1 + 0.08 * dice.Swing()), 0, 1),
                        }
                    );
                }
            }
            begin += part.Chords.Length * bar;
        }
        return all;
    }

    [GeneratedRegex(@"^(?<tone>[a-g][fs]?|r)(?<way>[',]?)(?<hard>!?)(?<long>\d*)(?<half>/?)(?<short>\.?)$")]
    private static partial Regex NoteForm();

    IEnumerable<(string, Note)> Tune(Line line, double home, int length)
    {
        var last = (int)home;
        var bars = Bars(line.Music);
        for (var number = 0; number < length; number++)
        {
            var text = bars[number % bars.Length];
            double at = 0;
            foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var form = NoteForm().Match(word);
                if (!form.Success)
                    throw new FormatException($"\"{word}\" in {Name} isn't a note");
                var eighths = form.Groups["long"].Value == "" ? 1.0 : int.Parse(form.Groups["long"].Value);
                if (form.Groups["half"].Value != "")
                    eighths /= 2;
                if (form.Groups["tone"].Value is not "r" and var tone)
                {
                    last = After(last, tone, form.Groups["way"].Value, home);
                    var isShort = form.Groups["short"].Value != "";
                    yield return (
                        line.Player,
                        new(
                            number * bar + at,
                            eighths * (isShort ? 0.45 : 0.96),
                            last,
                            form.Groups["hard"].Value != "" ? 0.95
                                : isShort ? 0.72
                                : 0.68
                        )
                    );
                }
                at += eighths;
            }
            if (Math.Abs(at - bar) > 1e-6)
                throw new FormatException($"A bar of {line.Player} in {Name} has {at} eighths instead of {bar}: {text}");
        }
    }

    /// <summary>
    /// Returns the key number of a written note. With a mark in `way`, it is the next one above or below the last note;
    /// otherwise it is close to the last note and to the middle of the instrument's range.
    /// </summary>
    static int After(int last, string tone, string way, double home)
    {
        var step =
            "c d ef g a b".IndexOf(tone[0])
            + (
                tone.Length == 1 ? 0
                : tone[1] == 's' ? 1
                : -1
            );
        return Enumerable
            .Range(0, 10)
            .Select(octave => step + 12 * octave)
            .Where(key => way == "" || (way == "'" ? key > last : key < last))
            .MinBy(key => Math.Abs(key - last) + (way == "" ? 0.4 * Math.Abs(key - home) : 0));
    }

    IEnumerable<(string, Note)> Beat(Line line, int length) =>
        Pattern(line, length, (_, _) => [0])
            .Select(n => (line.Player == "kit" ? "drum_" + (char)n.Note.Key : "drum_" + line.Player, n.Note with { Voice = 0 }));

    IEnumerable<(string Player, Note Note)> Pattern(Line line, int length, Func<char, double, int[]> keysOf)
    {
        var bars = Bars(line.Music);
        for (var number = 0; number < length; number++)
        {
            var text = bars[number % bars.Length];
            var each = bar / (double)text.Length;
            for (var i = 0; i < text.Length; i++)
            {
                if (text[i] is '.' or '=')
                    continue;
                var held = 1;
                while (i + held < text.Length && text[i + held] == '=')
                    held++;
                var at = number * bar + i * each;
                var keys = keysOf(text[i], at);
                for (var voice = 0; voice < keys.Length; voice++)
                    yield return (
                        line.Player,
                        new(
                            at,
                            each * (held > 1 ? held * 0.97 : 0.8),
                            line.Role == "beat" ? char.ToLowerInvariant(text[i]) : keys[voice],
                            char.IsUpper(text[i]) ? 0.95 : 0.7,
                            voice
                        )
                    );
            }
        }
    }
}
