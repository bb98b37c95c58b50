using Content.Pictures;

namespace Content.Gags;

/// <summary>A block of ice in which somebody is frozen.</summary>
static class ClearIce
{
    static readonly Material clear =
            new("Block of ice")
            {
                Kind = SurfaceKind.Clear,
                Roughness = 0.05f,
                Shine = 0.3f,
                Glow = 0.5f,
            },
        heart = new("Heart of the ice") { Roughness = 0.3f, Glow = 0.45f };

    /// <summary>1.2 high, and so clear that whoever is in it is seen down to the feet. Its edges are thick and bright, and snow lies on top.</summary>
    public static void Block(MeshBuilder m)
    {
        const double Low = 0.04,
            High = 1.2;
        // The light that it gathers shines behind her, and hides water and cracks.
        m.Use(heart);
        m.Sheet(
            48,
            8,
            (u, v) => Wall(50 + u * 260, v, 0.97),
            flipped: true,
            paint: (u, v) => Lit(Math.Sin(u * Math.PI) * (0.35 + 0.65 * v))
        );
        m.Use(heart, "A4E0FA");
        m.Puff(0, 0.08, 0, 1.16, 0.2, 0.86, 5, 10);
        m.Use(heart, Color.White);
        for (var i = 0; i < 16; i++)
            m.Ball((i % 2 * 2 - 1) * m.Between(0.36, 0.52), m.Between(0.12, 0.95), m.Between(-0.1, 0.25), m.Between(0.018, 0.05), 3);
        m.Use(clear);
        m.Sheet(72, 14, (u, v) => Wall(-130 + u * 260, v, 1), paint: (u, v) => Front(-130 + u * 260, v));
        // Its front edges catch the light.
        m.Use(heart, Color.White);
        foreach (var (degrees, from, to) in (ReadOnlySpan<(double, double, double)>)[(-45, 0.1, 0.8), (45, 0.2, 0.86)])
            m.Tube(
                [.. Enumerable.Range(0, 13).Select(i => Wall(degrees, from + (to - from) * i / 12, 1.004))],
                0.012,
                8,
                swell: along => 0.2 + 0.8 * Math.Sin(along * Math.PI)
            );
        m.Use(Surfaces.Satin, "E2F2FF");
        // One cap of snow, which hangs over the edge in a few places.
        m.Puff(0, High, 0, 1.3, 0.17, 1, 3.4, 12, at => at with { Y = at.Y + 0.018f * MathF.Sin(at.X * 11) * MathF.Cos(at.Z * 9) });
        foreach (
            var (x, wide, deep) in (ReadOnlySpan<(double, double, double)>)[(-0.47, 0.3, 0.26), (-0.2, 0.26, 0.15), (0.42, 0.34, 0.21)]
        )
            m.Puff(x, High - deep * 0.3, 0.44, wide, deep, 0.13, 2.2, 8);
        m.Use(Surfaces.Gloss, "E6F8FF");
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(-0.52, 0.26), (-0.4, 0.16), (0.48, 0.22)])
            using (m.Tipped(x, High - 0.1, 0.47, pitch: 180))
                m.Lathe(0, 0, 0, Curve.Soft(3, (0.034, 0), (0.022, length * 0.45), (0, length)), 12);

        // A rounded block, hewn by nobody: its walls swell and narrow a little.
        static Vector3 Wall(double degrees, double up, double size)
        {
            var (sin, cos) = Math.SinCos(degrees * Math.PI / 180);
            var away = size * (1 - 0.05 * Math.Pow(2 * up - 1, 4) + 0.012 * Math.Sin(up * 9 + degrees * 0.05));
            return new((float)(Squared(sin) * 0.63 * away), (float)(Low + (High - Low) * up), (float)(Squared(cos) * 0.48 * away));
        }

        static double Squared(double round) => Math.Sign(round) * Math.Pow(Math.Abs(round), 0.42);

        static Color Lit(double share) => ((Color)"4CB4EC").Towards("DDF6FF", (float)share);

        // Nothing but a breath of blue before her, and more and more of it where one looks through the edges.
        static Color Front(double degrees, double up)
        {
            var edge = Math.Max(Math.Pow(Math.Min(1, Math.Abs(Wall(degrees, 0.5, 1).X) / 0.63), 9), Math.Pow(Math.Abs(2 * up - 1), 10));
            return ((Color)"7CD0FA").Towards("F0FCFF", (float)edge).WithAlpha((float)(0.1 + 0.62 * edge));
        }
    }
}
