using System.Numerics;

namespace Engine;

/// <summary>Sparks, smoke, bubbles, stars: many small pictures that fly for a while.</summary>
public sealed class Particles : Component
{
    public Picture? Picture;
    public SurfaceKind Kind = SurfaceKind.Clear;
    public float Rate = 20, Life = 1, Size = 0.1f, EndSize = 0.1f, Speed = 0.5f, Spread = 25, Gravity;
    public int Burst;
    public Color Color = Color.White, EndColor = Color.Clear;
    public Vector3 Area;
    public bool Loops = true, PlaysOnWake = true;

    public bool IsPlaying => false;
    public void Play() => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
}
