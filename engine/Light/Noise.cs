using System.Numerics;

namespace Engine;

/// <summary>Random numbers that are evenly spread, repeatable, and safe for many threads at once.</summary>
static class Noise
{
    /// <summary>A number from 0 up to 1, always the same for the same seed.</summary>
    public static float Of(uint seed)
    {
        seed ^= seed >> 16;
        seed *= 0x7feb352d;
        seed ^= seed >> 15;
        seed *= 0x846ca68b;
        seed ^= seed >> 16;
        return (seed >> 8) * (1f / (1 << 24));
    }

    /// <summary>Returns two directions at right angles to this one and to each other.</summary>
    public static (Vector3, Vector3) Beside(Vector3 normal)
    {
        var first = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
        return (first, Vector3.Cross(normal, first));
    }
}
