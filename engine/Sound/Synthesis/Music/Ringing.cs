using static System.Math;

namespace Engine.Synthesis;

/// <summary>
/// An instrument that is plucked or struck and then rings. Settings: d seconds until silence at its home key, h milliseconds
/// of contact with finger or mallet, k where along the string it is played, n players at once, w wood (the body's thump) at
/// f Hz, s stiffness, r seconds until silence after the note ends (without it the note rings on), b brightness.
/// </summary>
sealed class Ringing(Layer layer) : Musician
{
    static readonly Dictionary<string, double[]> ratios = new()
    {
        ["marimba"] = [1, 3.93, 9.2],
        ["xylophone"] = [1, 3, 6.1, 10.2],
        ["celesta"] = [1, 2, 3, 4.1, 6.3],
        ["musicbox"] = [1, 2.02, 5.9, 11.2],
        ["chime"] = [0.5, 1, 1.2, 1.5, 2, 2.6, 3.1, 4.2],
    };

    /// <summary>
    /// The pitches of the instrument's body. The body answers with a short, dull sound wherever it is struck.
    /// Without it, strings and bars sound like toys.
    /// </summary>
    static readonly double[] body = [1, 1.48, 2.1, 2.75, 3.6, 4.9, 6.2, 8.1, 10.4];

    readonly Dice fixedDice = new("");

    double Of(char key, double otherwise) => layer.Value(key, otherwise, fixedDice);

    internal override void Play(IReadOnlyList<Note> notes, float[] track, Dice dice)
    {
        var players = (int)Of('n', 1);
        foreach (var note in notes)
            for (var i = 0; i < players; i++)
            {
                var late = i == 0 ? 0 : 0.012 * dice.Share();
                Play(
                    note with
                    {
                        At = Max(0, note.At + late),
                        Key = note.Key + (players > 1 ? 0.05 * dice.Swing() : 0),
                    },
                    track,
                    dice,
                    1 / Sqrt(players)
                );
            }
    }

    void Play(Note note, float[] track, Dice dice, double gain)
    {
        double hertz = note.Hertz,
            release = Of('r', 0);
        // A harder touch is shorter, and therefore brighter.
        var push = Push(Of('h', 1) * (1.35 - 0.7 * note.Strength) / 1000);
        var lasts = Of('d', 1) * Pow(Note.HertzOf(Home) / hertz, 0.55);
        var ends = release > 0 ? note.Seconds + release : double.MaxValue;
        gain *= 0.25 + 0.75 * note.Strength;

        var place = Of('k', 0.2) * (1 + 0.15 * dice.Swing());
        double bright = Of('b', 1),
            stiffness = Of('s', 0.00005);
        var all = ratios.GetValueOrDefault(layer.Material);
        for (var k = 1; k <= (all?.Length ?? 60); k++)
        {
            var ratio = all?[k - 1] ?? k * Sqrt(1 + stiffness * k * k);
            if (ratio * hertz > 13000)
                break;
            var strength = all != null ? Pow(ratio, -1.1 / bright) : Sin(PI * k * place) * Pow(k, -0.95 / bright);
            var seconds = all != null ? lasts / Pow(ratio, 0.9) : lasts / (1 + 0.16 * (k - 1) + 0.00002 * ratio * hertz * k);
            Ring(track, push, note, ratio * hertz, seconds, strength * gain, ends, release);
            // A string swings up and down a little faster than from side to side, so the tone never sounds static.
            if (all == null && k < 8)
                Ring(track, push, note, ratio * hertz * 1.0009, seconds * 0.6, strength * gain * 0.5, ends, release);
        }

        var wood = Of('w', 0);
        if (wood == 0)
            return;
        var low = Of('f', 180);
        foreach (var ratio in body)
            Ring(
                track,
                push,
                note,
                low * ratio * (1 + 0.03 * dice.Swing()),
                0.16 / Sqrt(ratio),
                wood * gain * (0.5 + 0.5 * dice.Share()) / Sqrt(ratio),
                double.MaxValue,
                0
            );
    }

    static void Ring(float[] track, double[] push, Note note, double hertz, double seconds, double strength, double ends, double release)
    {
        var mode = new Mode(hertz, seconds, strength);
        int from = Wave.Samples(note.At),
            count = Min(track.Length - from, Wave.Samples(Min(seconds * 1.1, ends)) + push.Length);
        int damped = ends == double.MaxValue ? int.MaxValue : Wave.Samples(ends - release),
            fade = Max(1, count - damped);
        for (var i = 0; i < count; i++)
        {
            var now = mode.Run(i < push.Length ? push[i] : 0);
            track[from + i] += (float)(i < damped ? now : now * (0.5 + 0.5 * Cos(PI * (i - damped) / fade)));
        }
    }

    static double[] Push(double seconds)
    {
        var count = Max(2, Wave.Samples(seconds));
        return [.. Enumerable.Range(0, count).Select(i => (1 - Cos(2 * PI * (i + 0.5) / count)) / count)];
    }
}
