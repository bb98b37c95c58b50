namespace Content.Teaser;

/// <summary>Makes a thing run in a figure of eight on its parent, head first.</summary>
sealed class Scuttles : Component
{
    public Vector2 reach;
    public float phase;

    protected override void OnFrame()
    {
        var at = Time.Now * 2.6f + phase;
        Object.LocalPosition = new(MathF.Sin(at) * reach.X, MathF.Sin(at * 2) * reach.Y, 0);
        var heading = MathF.Atan2(-MathF.Cos(at) * reach.X, 2 * MathF.Cos(at * 2) * reach.Y);
        Object.LocalAngles = new(0, 0, float.RadiansToDegrees(heading) + 8 * MathF.Sin(Time.Now * 40 + phase));
    }
}
