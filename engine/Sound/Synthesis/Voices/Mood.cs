namespace Engine.Synthesis;

/// <summary>How a line is said.</summary>
/// <remarks>
/// <code>ask t1>-2>-1>2>11 a7 s1 e.38 h1.7 -21</code>
/// Settings: t melody of the phrase in semitones, a how far stressed syllables rise, s speed, e effort (0 whispers, 1
/// screams), b breath, r roughness, v vibrato, m smile, h the factor by which the last vowel is lengthened, - loudness in LUFS.
/// </remarks>
public sealed class Mood
{
    public string Name { get; }
    public Curve Tune { get; }
    public double Accent { get; }
    public double Speed { get; }
    public double Effort { get; }
    public double Breath { get; }
    public double Roughness { get; }
    public double Vibrato { get; }
    public double Smile { get; }
    public double LastVowel { get; }
    public double Loudness { get; }

    public Mood(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Name = words[0];
        var written = new Lettered($"The mood {Name}", words.Skip(1));
        Tune = written.TakeText('t') is { } tune ? Curve.Straight(tune) : new(0.0);
        Accent = written.Take('a', 4);
        Speed = written.Take('s', 1);
        Effort = written.Take('e', 0.4);
        Breath = written.Take('b', 0);
        Roughness = written.Take('r', 0);
        Vibrato = written.Take('v', 0);
        Smile = written.Take('m', 0);
        LastVowel = written.Take('h', 1.5);
        Loudness = -written.Take('-', 21);
        written.End();
    }
}
