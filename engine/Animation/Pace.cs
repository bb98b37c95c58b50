namespace Engine;

/// <summary>How a clip comes into a key: evenly, speeding up, slowing down, both, past it and back, at once, or swinging.</summary>
public enum Pace { io, lin, @in, @out, back, snap, spring }

static class Paces
{
    public static float At(Pace pace, float t) => pace switch
    {
        Pace.lin => t,
        Pace.@in => t * t * t,
        Pace.@out => 1 - (1 - t) * (1 - t) * (1 - t),
        Pace.back => 1 + 2.2f * (t - 1) * (t - 1) * (t - 1) + 1.2f * (t - 1) * (t - 1),
        Pace.snap => t < 1 ? 0 : 1,
        Pace.spring => 1 - MathF.Exp(-6 * t) * MathF.Cos(11 * t) * (1 - t),
        _ => t * t * (3 - 2 * t),
    };

    public static bool Read(string word, out Pace pace)
    {
        pace = default;
        return char.IsLetter(word[0]) && Enum.TryParse(word, out pace);
    }
}
