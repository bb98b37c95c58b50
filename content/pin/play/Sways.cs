namespace PullTheString;

/// <summary>Keeps a picture alive: flames flicker, wings beat, portals spin.</summary>
sealed class Sways : Component
{
    /// <summary>How much taller the picture grows, as a fraction of its height, and how quickly it moves.</summary>
    public float Stretch,
        Pace;

    /// <summary>Degrees per second.</summary>
    public float Spin;

    /// <summary>How many degrees the picture tips to each side.</summary>
    public float Tips;

    Vector3 size;

    protected override void OnStart() => size = Object.LocalScale;

    protected override void OnFrame()
    {
        if (Spin != 0)
            Object.LocalAngles = new(0, 0, Time.Now * Spin);
        else if (Tips != 0)
            Object.LocalAngles = new(0, 0, Tips * MathF.Sin(Time.Now * Pace));
        else
            Object.LocalScale = size with { Y = size.Y * (1 - Stretch * (1 + MathF.Sin(Time.Now * Pace))) };
    }
}
