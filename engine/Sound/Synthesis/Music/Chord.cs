namespace Engine.Synthesis;

/// <summary>A chord, read from its name: F, Gm7, F#o7, Em7b5, Bbm6, F/C.</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["6"] = [0, 4, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["j7"] = [0, 4, 7, 11],
        ["9"] = [0, 4, 10, 14],
        ["7b9"] = [0, 4, 10, 13],
        ["+"] = [0, 4, 8],
        ["m"] = [0, 3, 7],
        ["m6"] = [0, 3, 7, 9],
        ["m7"] = [0, 3, 7, 10],
        ["m7b5"] = [0, 3, 6, 10],
        ["o7"] = [0, 3, 6, 9],
        ["sus"] = [0, 5, 7],
    };

    readonly int[] steps;

    /// <summary>The root as a semitone: 0 for c, 11 for b.</summary>
    public int Root { get; }

    public int Bass { get; }

    public Chord(string name)
    {
        var parts = name.Split('/');
        var letters = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        if (!kinds.TryGetValue(parts[0][letters..], out steps!))
            throw new FormatException($"There is no chord \"{name}\"");
        Root = Tone(parts[0][..letters]);
        Bass = parts.Length > 1 ? Tone(parts[1]) : Root;
    }

    static int Tone(string name) =>
        (
            "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]))
            + (
                name.EndsWith('#') ? 1
                : name.Length > 1 ? -1
                : 0
            )
            + 12
        ) % 12;

    /// <summary>Returns how many semitones the third, the fifth or the seventh is above the root.</summary>
    public int Step(int number) =>
        number switch
        {
            3 => steps[1],
            5 => steps[2],
            _ => steps[^1],
        };

    /// <summary>
    /// Returns three tones around a key that are as close as possible to the
    /// previous three. If the chord has enough tones, the root is left to the bass.
    /// </summary>
    public int[] Voices(double home, int[]? before)
    {
        int[] tones = [.. steps.Skip(steps.Length - 3).Select(s => (Root + s) % 12)];
        int[]? best = null;
        var least = double.MaxValue;
        for (var lowest = (int)home - 7; lowest <= home + 2; lowest++)
        {
            if (!tones.Contains(lowest % 12))
                continue;
            int[] voices = [.. tones.Select(t => lowest + ((t - lowest) % 12 + 12) % 12).Order()];
            var way =
                before == null
                    ? Math.Abs(voices[1] - home)
                    : voices.Zip(before, (a, b) => (double)Math.Abs(a - b)).Sum() + 0.2 * Math.Abs(voices[1] - home);
            if (way < least)
            {
                best = voices;
                least = way;
            }
        }
        return best!;
    }
}
