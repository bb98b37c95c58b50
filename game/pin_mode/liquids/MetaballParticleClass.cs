namespace PullTheString;

/// <summary>
/// What every drop of a liquid does: it keeps within its speed limits, shrinks, ages, and takes on the colour of its neighbours.
/// </summary>
public class MetaballParticleClass : Component
{
    public SceneObject? MObject;

    /// <summary>How long the drop lives, in seconds. Below 0 it lives for ever.</summary>
    public float LifeTime = -1;

    /// <summary>The lowest and the highest speed along each axis.</summary>
    public Vector2 Velocity_Limiter_X = new(-6, 6),
        Velocity_Limiter_Y = new(-8, 4);
    public bool ScaleDown;
    public float endSize;
    public bool BlendingColor;
    public int breathFrames = 6;

    readonly Drop[] neighbours = new Drop[4];
    Drop drop = null!;
    bool active = true;
    float delta;
    int framesCount;

    /// <summary>An inactive drop still flows, but does nothing else.</summary>
    public bool Active
    {
        get => active;
        set
        {
            active = value;
            delta = 0;
            if (!value)
            {
                drop.Velocity = default;
                return;
            }
            MObject.Switch(true);
            Get<Ribbon>()?.Points.Clear();
        }
    }

    protected override void OnWake() => drop = Get<Drop>()!;

    protected override void OnFrame()
    {
        if (!active)
            return;
        if (ScaleDown)
            ScaleItDown();
        drop.Velocity = new(
            Math.Clamp(drop.Velocity.X, Velocity_Limiter_X.X, Velocity_Limiter_X.Y),
            Math.Clamp(drop.Velocity.Y, Velocity_Limiter_Y.X, Velocity_Limiter_Y.Y)
        );
        if (BlendingColor && framesCount++ >= breathFrames)
            Blend();
        if (LifeTime < 0)
            return;
        if (delta > LifeTime)
            Active = false;
        else
            delta += Time.Delta;
    }

    public void ScaleItDown()
    {
        var share = LifeTime > 0 ? Math.Clamp(delta / LifeTime * Time.Delta * 0.8f, 0, 1) : 0;
        Object.LocalScale = new(Vector2.Lerp(Object.LocalScale.AsVector2(), new(endSize), share), 0);
    }

    void Blend()
    {
        framesCount = 0;
        if (drop.Velocity.LengthSquared() < 1e-6f)
            return;
        foreach (var other in neighbours.AsSpan(0, Drops.Near(Position, 0.3f * drop.Reach, neighbours, 1 << Object.Layer)))
        {
            if (other == drop || other.Tag != PinTags.Paint)
                continue;
            if (Vector4.DistanceSquared(Channels(other.Color), Channels(drop.Color)) < 1e-10f)
                return;
            drop.Color = drop.Color.Towards(other.Color, 0.025f);
        }
    }

    static Vector4 Channels(Color color) => new(color.R, color.G, color.B, color.A);
}
