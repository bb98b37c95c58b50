/*
 * Builds the snow shapes of a winter scene, with a toy chest and a tree stump. Plain solids are
 * made uneven by small sine waves, either as a factor on a lathe's radius or as a function that
 * moves the points of a puff. Garland is shared: Overhang hangs it along the roof edge and
 * SnowBody winds it into a scarf.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class StonesThrow
{
    /// <summary>This snow glows a little, so that it stays white in the shade of the house.</summary>
    static readonly Material packed = new("Packed snow") { Roughness = 0.9f, Glow = 0.2f };

    static readonly Material fresh = new("Fresh snow") { Roughness = 0.9f, Glow = 0.06f };

    static void Chest(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.Bottle);
        m.Box(0, 0, 0, 0.9, 0.45, 0.55, 0.02);
        using (m.Tipped(0, 0.45, -0.28, pitch: -10))
            m.Box(0, 0, 0, 0.9, 0.52, 0.08, 0.02);
        for (var i = 0; i < 7; i++)
        {
            m.Use(Surfaces.Fabric, Palette.Toys[i % Palette.Toys.Length]);
            m.Puff(-0.32 + i * 0.105, 0.46, m.Between(-0.1, 0.14), 0.22, 0.16, 0.24, 2.5, 3);
        }
    }

    static void Stump(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Bark);
        // Bark is the height where the bark stops. The pale cap starts there and rises 0.05, so
        // the stump's top is exactly StumpHeight, whatever that is set to.
        const double Radius = StumpWidth / 2,
            Bark = StumpHeight - 0.05;
        m.Lathe(0, 0, 0, [(Radius + 0.14, 0), (Radius + 0.03, 0.14), (Radius, Bark)], 20, angle => 1 + 0.05 * Math.Sin(angle * 5));
        m.Use(Surfaces.RawWood, Palette.Pine);
        m.Lathe(0, Bark, 0, [(Radius + 0.01, 0), (Radius - 0.01, 0.04), (0, 0.05)], 20);
    }

    static void Drift(MeshBuilder m)
    {
        m.Use(packed, "FFFAF2");
        using (m.Stretched(1, 1, 0.62))
            m.Lathe(
                0,
                0,
                -0.2,
                Curve.Soft(3, (1.7, 0), (1.25, 0.35), (0.95, 1), (0.6, 1.55), (0, 1.75)),
                28,
                angle => 1 + 0.06 * Math.Sin(angle * 7)
            );
    }

    static void Overhang(MeshBuilder m)
    {
        m.Use(packed, "FFFAF2");
        // The last argument bends the puff into a gable. The square root falls away to both sides
        // like the absolute value of X, and the 0.05 inside it rounds the ridge. At X 0 a point
        // rises by about 0.11, and at X 1.5 it sinks by about 0.96.
        m.Puff(
            0,
            0.6,
            0,
            3,
            0.8,
            1.1,
            2.4,
            12,
            static p => p with { Y = p.Y + 0.3f - 0.85f * MathF.Sqrt(p.X * p.X + 0.05f) + 0.04f * MathF.Sin(p.X * 9) }
        );
        Garland(m, [.. Enumerable.Range(-12, 25).Select(i => On(i * 0.1, 0.74 - Math.Abs(i) * 0.08, 0.52).At)]);
        m.Use(Surfaces.Gloss, "BFE6FA");
        // The expression i % 2 * i % 2 is read from left to right and gives 1 for odd i, also for
        // negative i, where i % 2 alone would be -1. Icicles are thus 0.25 long at even i and 0.41
        // at odd i.
        for (var i = -5; i <= 5; i++)
            m.Lathe(i * 0.21, 0.5 - Math.Abs(i) * 0.16, 0.36, [(0, -0.25 - i % 2 * i % 2 * 0.16), (0.045, 0)], 6, exact: true);
    }

    static void SnowBody(MeshBuilder m)
    {
        m.Use(fresh, "F4F8FF");
        m.Puff(0, 0, 0, 1.9, 0.36, 1.5, 2, 12, Patted);
        m.Puff(0, 0.46, 0, 1.2, 1.05, 1.15, 2, 18, Patted);
        m.Puff(0, 1.14, 0, 0.78, 0.68, 0.74, 2, 16, Patted);
        // The garland from the porch has become the snowman's scarf.
        using (m.At(0, 1.47, 0))
        {
            // Sixteen steps of 22.5 degrees make a full circle, so the seventeenth point falls on
            // the first and closes the scarf.
            Garland(m, [.. Enumerable.Range(0, 17).Select(i => On(0, 0, 0, i * 22.5).Ahead(0.2).At)]);
            Garland(m, Curve.Through(6, (0.06, 0, 0.2), (0.13, -0.14, 0.33), (0.17, -0.34, 0.37)));
            Garland(m, Curve.Through(6, (-0.02, 0, 0.2), (-0.09, -0.12, 0.33), (-0.12, -0.24, 0.37)));
        }
        m.Use(Surfaces.Satin, Palette.Ink);
        // Each z follows the curve of the snowball at that height, so a change to the balls' sizes
        // means new values here.
        foreach (var (y, z) in (ReadOnlySpan<(double, double)>)[(1.28, 0.335), (1.08, 0.365), (0.76, 0.475), (0.54, 0.57)])
            m.Ball(0, y, z, 0.08);

        // Moves a point in or out by at most 2 percent, depending only on where it is.
        static Vector3 Patted(Vector3 p) => p * (1 + 0.02f * MathF.Sin(p.X * 13 + p.Y * 7) * MathF.Cos(p.Y * 15 - p.Z * 5));
    }

    /// <summary>A garland of fir, with red berries.</summary>
    static void Garland(MeshBuilder m, Vector3[] line)
    {
        m.Use(Surfaces.Matt, "2F7A3A");
        foreach (var at in line)
            m.Puff(at.X, at.Y, at.Z, m.Between(0.11, 0.14), 0.1, m.Between(0.1, 0.13), 1.4, 4);
        m.Use(Surfaces.Gloss, "E8302E");
        for (var i = 0; i < line.Length; i += 3)
            m.Ball(line[i].X * 1.2, line[i].Y + 0.015, line[i].Z + 0.055, 0.055);
    }
}
