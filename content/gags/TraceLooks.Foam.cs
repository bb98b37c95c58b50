using Content.Pictures;

namespace Content.Gags;

/// <summary>Foam, wherever it lies.</summary>
static partial class TraceLooks
{
    const float FoamGlow = 0.06f;

    /// <summary>Soft and smooth: light goes a little way into it. Not quite white, or a bright room would burn its shape out.</summary>
    static readonly Material froth = new("Froth")
    {
        Roughness = 0.6f,
        Shine = 0.05f,
        Glow = FoamGlow,
    };

    /// <summary>Foam where light reaches it, and in its creases.</summary>
    public static Color Froth(double shade)
    {
        var dark = (float)Math.Clamp(shade, 0, 1);
        return new(0.9f - 0.34f * dark, 0.92f - 0.26f * dark, 0.96f - 0.14f * dark);
    }

    /// <summary>Half a metre across; stretch it for a tub. Lobes of whipped foam that melt into each other, and a few bubbles on them.</summary>
    static void FoamHeap(MeshBuilder m) =>
        Whipped(
            m,
            [
                (new(0, 0.02f, 0), 0.2),
                .. Ring(9, 0.155f, i => 0.085 + i % 3 * 0.022, -0.12f),
                (new(0.09f, 0.13f, 0.05f), 0.105),
                (new(-0.1f, 0.11f, 0.07f), 0.09),
                (new(0.01f, 0.13f, -0.1f), 0.1),
                (new(-0.02f, 0.215f, 0.01f), 0.075),
            ],
            bubbles: 13
        );

    /// <summary>What was hit by foam, on the ground or, tipped, on a wall: nearly a metre of it, thickest in the middle.</summary>
    public static void FoamSplat(MeshBuilder m)
    {
        using (m.Stretched(1, 0.7, 1))
            Whipped(
                m,
                [
                    (default, 0.24),
                    .. Ring(9, 0.22f, i => 0.11 + i % 3 * 0.025, 0),
                    (new(0.07f, 0.13f, 0.05f), 0.15),
                    (new(-0.11f, 0.12f, -0.04f), 0.13),
                    (new(0, 0.2f, -0.03f), 0.09),
                ],
                bubbles: 7,
                isHalf: true
            );
    }

    static IEnumerable<(Vector3, double)> Ring(int count, float away, Func<int, double> radius, float up) =>
        Enumerable.Range(0, count).Select(i => (new Vector3(MathF.Sin(i * 2.4f) * away, up * away, MathF.Cos(i * 2.4f) * away), radius(i)));

    /// <param name="isHalf">Nothing below the ground.</param>
    static void Whipped(MeshBuilder m, (Vector3 At, double Radius)[] lobes, int bubbles, bool isHalf = false)
    {
        const double Soft = 0.018;
        var reaches = isHalf ? 0.5 : 1;
        m.Use(froth);
        m.Sheet(
            56,
            isHalf ? 20 : 36,
            (u, v) => Way(u, v) * (float)Reach(Way(u, v)),
            flipped: true,
            closed: true,
            paint: (u, v) => Froth(Crease(Way(u, v)) * 0.9 + Math.Max(0, -Way(u, v).Y) * 0.5)
        );
        m.Use(Surfaces.Gloss, "DDF4FF");
        for (var i = 0; i < bubbles; i++)
        {
            var (sin, cos) = Math.SinCos(i * 1.9 + 0.4);
            var way = Vector3.Normalize(new((float)sin, 0.35f + i % 3 * 0.4f, (float)cos));
            var at = way * (float)Reach(way);
            m.Ball(at.X, at.Y, at.Z, 0.03 + i % 3 * 0.014, 3);
        }

        Vector3 Way(double round, double down)
        {
            var (sin, cos) = Math.SinCos(round * Math.Tau);
            var (around, up) = Math.SinCos(down * reaches * Math.PI);
            return new((float)(sin * around), (float)up, (float)(cos * around));
        }

        // How far out the outermost lobe is that way; where two meet, the crease is rounded.
        double Reach(Vector3 way) => Soft * Math.Log(Lobes(way).Sum);

        // 0 on a lobe, and most where several meet.
        double Crease(Vector3 way) => Lobes(way) is var (sum, highest) ? Math.Log(sum / highest) : 0;

        (double Sum, double Highest) Lobes(Vector3 way)
        {
            double sum = 0,
                highest = 0;
            foreach (var (at, radius) in lobes)
            {
                double along = Vector3.Dot(at, way),
                    aside = radius * radius - at.LengthSquared() + along * along;
                if (aside <= 0)
                    continue;
                var lobe = Math.Exp((along + Math.Sqrt(aside)) / Soft);
                sum += lobe;
                highest = Math.Max(highest, lobe);
            }
            return (sum, highest);
        }
    }
}
