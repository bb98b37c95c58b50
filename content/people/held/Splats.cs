using Content.Pictures;

namespace Content.People;

/// <summary>Cake that sticks to her: thick cream on her brow, which leaves her face free to act.</summary>
static class Splats
{
    static readonly Color cream = "ff8cc0",
        icing = "f59ab2";

    /// <summary>The cake on her face. Her hair must stay visible; otherwise the cake would look like a wig.</summary>
    public static void OnFace(MeshBuilder m)
    {
        // One thick blob on her brow, which runs down in tongues of different lengths.
        m.Use(Surfaces.Icing, cream);
        m.Tube(
            Curve.Through(7, (-0.088, 0.122, -0.03), (-0.045, 0.15, -0.01), (0.012, 0.158, -0.004), (0.062, 0.146, -0.014)),
            0.034,
            10,
            swell: t => 0.6 + 0.55 * Math.Sin(t * Math.PI) + 0.1 * Math.Sin(t * 14)
        );
        Tongue(m, (-0.085, 0.125, -0.024), 0.04, 0.024);
        Tongue(m, (-0.012, 0.14, 0.006), 0.06, 0.021);
        Tongue(m, (0.058, 0.135, -0.008), 0.03, 0.02);
    }

    /// <summary>A tongue of icing that runs down and gathers in a drop at its end.</summary>
    static void Tongue(MeshBuilder m, (double X, double Y, double Z) from, double length, double wide)
    {
        m.Tube(
            Curve.Through(5, from, (from.X * 1.04, from.Y - length * 0.5, from.Z + 0.01), (from.X * 1.02, from.Y - length, from.Z + 0.012)),
            wide,
            9,
            swell: t => 0.95 - 0.45 * Math.Sin(t * Math.PI * 0.8) + 0.2 * t
        );
        m.Puff(from.X * 1.02, from.Y - length, from.Z + 0.012, wide * 1.9, wide * 2.3, wide * 1.9, 2, 4);
    }

    public static void OnBody(MeshBuilder m)
    {
        m.Use(Surfaces.Icing, cream);
        for (var i = 0; i < 13; i++)
        {
            var (s, c) = Math.SinCos(i * 2.4);
            var away = 0.022 * Math.Sqrt(i) * 1.5;
            m.Puff(c * away, s * away, 0.115 - away * away * 2.4, 0.09, 0.085, 0.05, 2, 2);
        }
        for (var i = 0; i < 4; i++)
            m.Puff(-0.08 + i * 0.052, -0.13 - i % 2 * 0.04, 0.095, 0.034, 0.11, 0.03, 2, 2);
        m.Use(Surfaces.Icing, icing);
        m.Puff(0.04, 0.05, 0.13, 0.08, 0.035, 0.04, 2, 2);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Ball(-0.03, 0.01, 0.145, 0.045, 3);
    }
}
