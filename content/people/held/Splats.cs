using Content.Pictures;

namespace Content.People;

/// <summary>Cake that sticks to her: thick cream, which leaves eyes and mouth free to act.</summary>
static class Splats
{
    static readonly Color cream = "ff5fae",
        icing = "f59ab2";

    public static void OnFace(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, cream);
        m.Puff(0, 0.15, -0.06, 0.24, 0.08, 0.13, 2, 3);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            m.Puff(side * 0.115, 0.07 + side * 0.015, -0.065, 0.05, 0.17 - side * 0.04, 0.06, 2, 3);
            m.Puff(side * 0.08, -0.065, -0.02, 0.06, 0.055 + side * 0.01, 0.045, 2, 3);
        }
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Puff(0, -0.012, 0.07, 0.06, 0.045, 0.07, 2, 3);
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
}
