namespace Engine.Synthesis;

/// <summary>A person's voice, and the syllables of their invented language.</summary>
/// <remarks>
/// <code>aunt f205 t.97 b.2 r.05 n.16 s1 v.25 x1 : tra vo kri bel | vrOmbala tsAk</code>
/// Settings: f pitch in Hz, t how short the throat is (an average woman's is 1), b breath, r roughness, n nasality,
/// s speed, v vibrato, x brilliance. A capital vowel is stressed. Favourite words follow the vertical bar.
/// </remarks>
public sealed class Person
{
    public string Name { get; }
    public double Pitch { get; }
    public double Throat { get; }
    public double Breath { get; }
    public double Roughness { get; }
    public double Nose { get; }
    public double Speed { get; }
    public double Vibrato { get; }
    public double Shine { get; }
    public string[] Syllables { get; }
    public string[] Favourites { get; }

    public Person(string line)
    {
        var colon = line.IndexOf(':');
        var words = line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Name = words[0];
        var written = new Lettered($"The voice of {Name}", words.Skip(1));
        Pitch = written.Take('f', 210);
        Throat = written.Take('t', 1);
        Breath = written.Take('b', 0.25);
        Roughness = written.Take('r', 0.1);
        Nose = written.Take('n', 0.1);
        Speed = written.Take('s', 1);
        Vibrato = written.Take('v', 0.3);
        Shine = written.Take('x', 1);
        written.End();
        var language = line[(colon + 1)..].Split('|');
        Syllables = language[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Favourites = language.Length < 2 ? [] : language[1].Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }
}
