using Content.Pictures;

namespace Content.People;

/// <summary>Cake that sticks to her: thick cream, out of which only her eyes look.</summary>
static class Splats
{
    static readonly Color cream = "ff8cc0",
        icing = "f59ab2";

    public static void OnFace(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, cream);
        Each(
            -1,
            1,
            side =>
            {
                for (var i = 0; i < 11; i++)
                {
                    var (s, c) = Math.SinCos(i * Math.Tau / 11);
                    m.Puff(
                        side * 0.054 + c * 0.058,
                        0.014 + s * 0.058,
                        -0.012 - Math.Abs(side * 0.054 + c * 0.058) * 0.45,
                        0.05,
                        0.046,
                        0.05,
                        2,
                        2
                    );
                }
                m.Puff(side * 0.06, -0.085, -0.015, 0.1, 0.09, 0.08, 2, 3);
                m.Puff(side * 0.05, 0.125, -0.045, 0.13, 0.1, 0.07, 2, 3);
            }
        );
        m.Puff(0, -0.02, 0.055, 0.06, 0.065, 0.08, 2, 3);
        // It runs down from the chin.
        for (var i = 0; i < 4; i++)
            m.Puff(-0.055 + i * 0.036, -0.15 - i % 2 * 0.03, -0.03, 0.034, 0.09 + i % 2 * 0.05, 0.04, 2, 2);
        m.Use(Surfaces.Satin, icing);
        m.Puff(0.07, 0.15, -0.01, 0.09, 0.04, 0.06, 2, 2);
        m.Puff(-0.09, -0.07, 0.025, 0.06, 0.035, 0.04, 2, 2);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Ball(0, 0, 0.105, 0.042, 3);
    }

    public static void OnBody(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, cream);
        for (var i = 0; i < 13; i++)
        {
            var (s, c) = Math.SinCos(i * 2.4);
            var away = 0.022 * Math.Sqrt(i) * 1.5;
            m.Puff(c * away, s * away, 0.115 - away * away * 2.4, 0.09, 0.085, 0.05, 2, 2);
        }
        for (var i = 0; i < 4; i++)
            m.Puff(-0.08 + i * 0.052, -0.13 - i % 2 * 0.04, 0.095, 0.034, 0.11, 0.03, 2, 2);
        m.Use(Surfaces.Satin, icing);
        m.Puff(0.04, 0.05, 0.13, 0.08, 0.035, 0.04, 2, 2);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Ball(-0.03, 0.01, 0.145, 0.045, 3);
    }

    static void Each(double first, double second, Action<double> make)
    {
        make(first);
        make(second);
    }
}
