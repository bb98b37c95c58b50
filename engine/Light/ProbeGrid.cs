using System.Numerics;

namespace Engine;

/// <summary>An even grid of points in a room, called probes. Movable things get their light from the probes around them.</summary>
readonly record struct ProbeGrid(Vector3 First, Vector3 Step, int X, int Y, int Z)
{
    /// <summary>The directions from which a probe stores its light: east, west, above, below, north and south.</summary>
    public static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    public int Count => X * Y * Z;

    public Vector3 At(int index) => First + Step * new Vector3(index % X, index / X % Y, index / X / Y);

    public static ProbeGrid In(Box space, bool isIndoors)
    {
        var (wide, high, edge) = isIndoors ? (0.5f, 0.6f, 0.15f) : (1.5f, 1.2f, 0);
        var size = space.Size - new Vector3(edge * 2);
        int x = Count(size.X, wide),
            y = isIndoors ? Count(size.Y, high) : 3,
            z = Count(size.Z, wide);
        var step = isIndoors ? size / new Vector3(x - 1, y - 1, z - 1) : new(size.X / (x - 1), high, size.Z / (z - 1));
        return new(space.Min + new Vector3(edge), step, x, y, z);

        static int Count(float length, float step) => Math.Max(2, (int)MathF.Ceiling(length / step) + 1);
    }

    /// <summary>The part of this grid that encloses a box, with its probes at the same positions as here.</summary>
    public ProbeGrid Around(Box box)
    {
        var end = new Vector3(X - 1, Y - 1, Z - 1);
        Vector3 first = Vector3.Truncate(Vector3.Clamp((box.Min - First) / Step, Vector3.Zero, end)),
            last = Vector3.Min(Vector3.Truncate(Vector3.Clamp((box.Max - First) / Step, Vector3.Zero, end)) + Vector3.One, end);
        var size = last - first + Vector3.One;
        return new(First + Step * first, Step, (int)size.X, (int)size.Y, (int)size.Z);
    }

    /// <summary>Blends the values around a position; each probe has as many values as <paramref name="into"/>.</summary>
    public void Blend(Vector3[] values, Vector3 place, Span<Vector3> into)
    {
        var on = Vector3.Clamp((place - First) / Step, Vector3.Zero, new Vector3(X - 1, Y - 1, Z - 1) - new Vector3(0.001f));
        int x = (int)on.X,
            y = (int)on.Y,
            z = (int)on.Z;
        on -= new Vector3(x, y, z);
        into.Clear();
        for (var corner = 0; corner < 8; corner++)
        {
            int right = corner & 1,
                up = corner >> 1 & 1,
                far = corner >> 2;
            var share = (right == 0 ? 1 - on.X : on.X) * (up == 0 ? 1 - on.Y : on.Y) * (far == 0 ? 1 - on.Z : on.Z);
            if (share <= 0)
                continue;
            var start = ((z + far) * Y * X + (y + up) * X + x + right) * into.Length;
            for (var i = 0; i < into.Length; i++)
                into[i] += values[start + i] * share;
        }
    }
}
