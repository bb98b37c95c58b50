namespace Engine.Synthesis;

/// <summary>Hiss in three colours: white like steam, pink like wind, brown like a distant waterfall.</summary>
public sealed class Noise(Dice dice)
{
    double slow,
        middle,
        fast,
        brown;

    public double White() => dice.Swing();

    public double Pink()
    {
        var white = dice.Swing();
        slow = 0.99765 * slow + white * 0.0990460;
        middle = 0.96300 * middle + white * 0.2965164;
        fast = 0.57000 * fast + white * 1.0526913;
        return (slow + middle + fast + white * 0.1848) * 0.32;
    }

    public double Brown() => brown = brown * 0.9985 + dice.Swing() * 0.055;
}

/// <summary>
/// A smooth random walk between -1 and 1 that picks a new goal at a steady rate. Nothing alive ever holds still, and neither does the wind.
/// </summary>
public sealed class Wander(Dice dice, double turnsPerSecond, double stepsPerSecond = AudioClip.Rate)
{
    readonly double step = turnsPerSecond / stepsPerSecond;
    double from = dice.Swing(),
        to = dice.Swing(),
        place = dice.Share();

    public double Next()
    {
        place += step;
        if (place >= 1)
        {
            place -= 1;
            from = to;
            to = dice.Swing();
        }
        return from + (to - from) * place * place * (3 - 2 * place);
    }
}
