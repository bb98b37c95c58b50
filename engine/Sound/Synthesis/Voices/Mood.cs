using System.Globalization;

namespace Engine.Synthesis;

/// <summary>How a line is said.</summary>
/// <remarks>
/// <code>ask t1>-2>-1>2>11 a7 s1 e.38 h1.7 -21</code>
/// t the tune over the phrase in semitones, a how far stressed syllables rise, s speed, e effort (0 whispers, 1 screams), b breath, r roughness, v vibrato, m smile,
/// h how long the last vowel is held, - loudness in LUFS.
/// </remarks>
public sealed class Mood
{
    public string Name { get; }
    public Curve Tune { get; } = new(0.0);
    public double Accent { get; } = 4;
    public double Speed { get; } = 1;
    public double Effort { get; } = 0.4;
    public double Breath { get; }
    public double Roughness { get; }
    public double Vibrato { get; }
    public double Smile { get; }
    public double LastVowel { get; } = 1.5;
    public double Loudness { get; } = -21;

    public Mood(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Name = words[0];
        foreach (var word in words.Skip(1))
        {
            if (word[0] == 't')
            {
                Tune = Curve.Straight(word[1..]);
                continue;
            }
            var value = double.Parse(word[1..], CultureInfo.InvariantCulture);
            switch (word[0])
            {
                case 'a':
                    Accent = value;
                    break;
                case 's':
                    Speed = value;
                    break;
                case 'e':
                    Effort = value;
                    break;
                case 'b':
                    Breath = value;
                    break;
                case 'r':
                    Roughness = value;
                    break;
                case 'v':
                    Vibrato = value;
                    break;
                case 'm':
                    Smile = value;
                    break;
                case 'h':
                    LastVowel = value;
                    break;
                case '-':
                    Loudness = -value;
                    break;
                default:
                    throw new FormatException($"The mood {Name} says \"{word}\", which means nothing");
            }
        }
    }
}
