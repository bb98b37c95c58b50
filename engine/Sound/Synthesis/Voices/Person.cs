using System.Globalization;

namespace Engine.Synthesis;

/// <summary>Whose voice it is, and the syllables of her or his invented language.</summary>
/// <remarks>
/// <code>aunt f205 t.97 b.2 r.05 n.16 s1 v.25 x1 : tra vo kri bel | vrOmbala tsAk</code>
/// f pitch in Hz, t how short the throat is (a woman's is 1), b breath, r roughness, n nose, s speed, v vibrato, x shine. A capital vowel is stressed; behind the bar stand favourite words.
/// </remarks>
public sealed class Person
{
    public string Name { get; }
    public double Pitch { get; } = 210;
    public double Throat { get; } = 1;
    public double Breath { get; } = 0.25;
    public double Roughness { get; } = 0.1;
    public double Nose { get; } = 0.1;
    public double Speed { get; } = 1;
    public double Vibrato { get; } = 0.3;
    public double Shine { get; } = 1;
    public string[] Syllables { get; }
    public string[] Favourites { get; }

    public Person(string line)
    {
        var colon = line.IndexOf(':');
        var words = line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Name = words[0];
        foreach (var word in words.Skip(1))
        {
            var value = double.Parse(word[1..], CultureInfo.InvariantCulture);
            switch (word[0])
            {
                case 'f':
                    Pitch = value;
                    break;
                case 't':
                    Throat = value;
                    break;
                case 'b':
                    Breath = value;
                    break;
                case 'r':
                    Roughness = value;
                    break;
                case 'n':
                    Nose = value;
                    break;
                case 's':
                    Speed = value;
                    break;
                case 'v':
                    Vibrato = value;
                    break;
                case 'x':
                    Shine = value;
                    break;
                default:
                    throw new FormatException($"The voice of {Name} says \"{word}\", which means nothing");
            }
        }
        var language = line[(colon + 1)..].Split('|');
        Syllables = language[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Favourites = language.Length < 2 ? [] : language[1].Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }
}
