namespace Engine.Synthesis;

/// <summary>Somebody with an instrument.</summary>
/// <remarks>
/// <code>player bass string o41 x-.1 e.12 d2 h3.6</code>
/// Settings of every instrument: o the key around which it likes to play, x
/// its position from -1 (left) to 1 (right), e how much echo of the stage is heard.
/// </remarks>
public abstract class Musician
{
    public string Name { get; private init; } = "";
    public double Home { get; private init; }
    public double Side { get; private init; }
    public double Echo { get; private init; }

    public static Musician Parse(string line)
    {
        var words = line.Split(' ', 3);
        var layer = new Layer(words[2]);
        var dice = new Dice(words[1]);
        double home = layer.Value('o', 60, dice),
            side = layer.Value('x', 0, dice),
            echo = layer.Value('e', 0.3, dice);
        return layer.Kind switch
        {
            "string" or "bar" or "bell" => new Ringing(layer)
            {
                Name = words[1],
                Home = home,
                Side = side,
                Echo = echo,
            },
            "breath" => new Breathing(layer)
            {
                Name = words[1],
                Home = home,
                Side = side,
                Echo = echo,
            },
            _ => throw new FormatException($"The player {words[1]} has a \"{layer.Kind}\", which isn't an instrument"),
        };
    }

    /// <summary>Plays the notes into a track, which must be long enough.</summary>
    internal abstract void Play(IReadOnlyList<Note> notes, float[] track, Dice dice);
}
