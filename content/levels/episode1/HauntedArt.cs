using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>Two paintings before and after, and a china clown: whole, in pieces, and risen.</summary>
static class HauntedArt
{
    // -- the paintings

    public static void General(MeshBuilder m) => Painting(m, Paintings.General, Color.White, Gilt);

    public static void Aunt(MeshBuilder m) => Painting(m, Paintings.Aunt, Color.White, Gilt);

    public static void DeadGeneral(MeshBuilder m) => Haunted(m, Paintings.General);

    public static void DeadAunt(MeshBuilder m) => Haunted(m, Paintings.Aunt);

    static void Painting(MeshBuilder m, Vector4 part, Color tint, Color frame)
    {
        m.Use(Paintings.Material, tint);
        m.Picture(0, 0, 0.014, 0.72, 0.9, part);
        m.Use(Satin, frame);
        m.Frame(Curve.Rectangle(-0.36, -0.45, 0.36, 0.45), [(0, 0.012), (0.02, 0.03), (0.05, 0.046), (0.075, 0.034), (0.08, 0)]);
    }

    static void Haunted(MeshBuilder m, Vector4 part)
    {
        Painting(m, part, "70FF9A", DarkPlum);
        m.Use(Matt, Palette.Soot);
        m.Puff(0, -0.12, 0.016, 0.15, 0.09, 0.012, 2, 3);
        m.Use(Gloss, Ivory);
        foreach (var side in BothSides)
            m.Lathe(side * 0.04, -0.17, 0.03, [(0, 0), (0.018, 0.085)], 6);
        m.Use(Matt, Ivory);
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.PI / 6);
            m.Bar((0.4, 0.49, 0.05), (0.4 - cos * 0.3, 0.49 - sin * 0.3, 0.05), 0.003, 4);
            if (i > 0)
                m.Bar((0.4 - i * 0.085, 0.49, 0.05), (0.4, 0.49 - i * 0.085, 0.05), 0.003, 4);
        }
    }

    public static void Eyeball(MeshBuilder m)
    {
        m.Use(Glow, "FFF6C8");
        m.Ball(0, 0, 0, 0.145, 4);
        m.Use(Gloss, Palette.Soot);
        m.Puff(0, 0, 0.062, 0.062, 0.062, 0.03, 2, 3);
    }

    // -- the clown, a metre tall

    public static void Clown(MeshBuilder m)
    {
        Suit(m);
        using (m.At(0, 0.72, 0))
            Head(m, isRisen: false);
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.12, 0.55, 0, roll: side * -80))
                Arm(m, side);
    }

    public static void Fiend(MeshBuilder m)
    {
        Suit(m);
        using (m.Tipped(0, 0.73, 0.04, pitch: 10, roll: -8))
        using (m.At(0, 0, 0, scale: 1.2))
            Head(m, isRisen: true);
        m.Use(Glow, "9CFF5A");
        m.Tube(Curve.Line((0.02, 0.54, 0.125), (-0.05, 0.46, 0.165), (0.04, 0.39, 0.195), (-0.04, 0.3, 0.215), (0.03, 0.2, 0.2)), 0.007, 4);
    }

    /// <summary>The same one, pricked by her hair.</summary>
    public static void Pricked(MeshBuilder m)
    {
        Suit(m);
        using (m.Tipped(0, 0.71, 0.02, pitch: -6, roll: 6))
        using (m.At(0, 0, 0, scale: 1.25))
        {
            Skull(m);
            foreach (var side in BothSides)
            {
                m.Use(Matt, Plum);
                m.Puff(side * 0.056, 0.06, 0.088, 0.118, 0.138, 0.06, 2, 4);
                m.Use(Glow, "FFF6C8");
                m.Puff(side * 0.056, 0.06, 0.098, 0.1, 0.12, 0.062, 2, 4);
                m.Use(Gloss, Palette.Soot);
                m.Ball(side * 0.056 + 0.012, 0.062, 0.13, 0.026, 2);
                m.Bar((side * 0.02, 0.142, 0.1), (side * 0.095, 0.112, 0.092), 0.011, 5);
            }
            m.Use(Matt, "7A1F38");
            m.Puff(0, -0.075, 0.092, 0.15, 0.085, 0.06, 2.4, 4);
            m.Use(Gloss, Ivory);
            for (var i = -2; i <= 2; i++)
                foreach (var up in BothSides)
                    m.Puff(i * 0.025, -0.075 + up * 0.019, 0.121 - i * i * 0.003, 0.022, 0.03, 0.014, 3, 3);
        }
        foreach (var side in BothSides)
        {
            m.Use(Gloss, SkyBlue);
            m.Tube(Curve.Through(5, (side * 0.11, 0.52, 0), (side * 0.3, 0.44, 0.08), (side * 0.215, 0.55, 0.1)), 0.04);
            m.Use(Gloss, Porcelain);
            m.Ball(side * 0.2, 0.6, 0.12, 0.1);
            for (var i = 0; i < 4; i++)
                m.Tube(
                    Curve.Through(
                        3,
                        (side * 0.2, 0.61, 0.13),
                        (side * (0.235 - i * 0.022), 0.68, 0.125),
                        (side * (0.23 - i * 0.024), 0.73, 0.115)
                    ),
                    0.016,
                    6
                );
        }
    }

    public static void LeftClaw(MeshBuilder m) => Arm(m, -1);

    public static void RightClaw(MeshBuilder m) => Arm(m, 1);

    public static void ClownHead(MeshBuilder m) => Head(m, isRisen: false);

    static void Suit(MeshBuilder m)
    {
        m.Use(Gloss, SkyBlue);
        m.Lathe(0, 0.06, 0, [(0.09, 0), (0.18, 0.08), (0.215, 0.2), (0.19, 0.34), (0.12, 0.48), (0.05, 0.54)], 20);
        m.Use(Gloss, Sun);
        for (var i = 0; i < 16; i++)
            using (m.At(0, 0, 0, i * 45 + (i < 8 ? 45 : 22.5)))
                m.Puff(0, i < 8 ? 0.23 : 0.38, i < 8 ? 0.205 : 0.188, 0.07, 0.07, 0.02, 2, 2);
        using (m.At(0, 0.55, 0))
            Ruff(m);
        m.Use(Gloss, Tomato);
        foreach (var side in BothSides)
            using (m.At(side * 0.07, 0, 0, side * 28))
                m.Puff(0, 0.045, 0.1, 0.13, 0.09, 0.3, 2.3, 4);
    }

    static void Arm(MeshBuilder m, double side)
    {
        m.Use(Gloss, SkyBlue);
        m.Tube(Curve.Through(4, (0, -0.02, 0), (side * 0.15, 0.01, 0.02), (side * 0.22, 0.13, 0.07)), 0.04);
        m.Use(Gloss, Porcelain);
        m.Ball(side * 0.23, 0.17, 0.08, 0.095);
        for (var i = -1.5; i < 2; i++)
            m.Tube(
                Curve.Through(3, (side * 0.23, 0.18, 0.08), (side * 0.23 + i * 0.034, 0.255, 0.095), (side * 0.23 + i * 0.045, 0.26, 0.15)),
                0.014,
                6
            );
    }

    static void Head(MeshBuilder m, bool isRisen)
    {
        Skull(m);
        m.Use(Gloss, Tomato);
        m.Tube(
            Curve.Through(
                4,
                (-0.09, -0.015, 0.093),
                (-0.06, -0.07, 0.095),
                (0, -0.095, 0.095),
                (0.06, -0.07, 0.095),
                (0.09, -0.015, 0.093)
            ),
            0.013
        );
        foreach (var side in BothSides)
        {
            m.Use(isRisen ? Glow : Gloss, isRisen ? "C8FF3A" : SkyBlue);
            m.Puff(side * 0.05, 0.045, 0.108, 0.062, 0.066, 0.03, 2, 3);
            m.Use(Gloss, Palette.Soot);
            m.Ball(side * 0.047, 0.04, 0.12, 0.022, 2);
            m.Bar((side * 0.014, isRisen ? 0.055 : 0.095, isRisen ? 0.125 : 0.09), (side * 0.085, isRisen ? 0.092 : 0.08, 0.085), 0.009, 5);
        }
        if (!isRisen)
            return;
        m.Puff(0, -0.055, 0.092, 0.15, 0.07, 0.06, 2, 3);
        m.Use(Gloss, Ivory);
        for (var i = -2; i <= 2; i++)
            m.Lathe(i * 0.025, -0.07, 0.125 - i * i * 0.004, [(0, 0), (0.012, 0.036)], 5);
    }

    /// <summary>With hat, hair and nose, but no face yet.</summary>
    static void Skull(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        m.Ball(0, 0, 0, 0.26, 6);
        using (m.At(0, 0, 0.14))
            Nose(m);
        using (m.At(0, 0.11, 0))
            Hat(m);
        m.Use(Matt, Orange);
        foreach (var side in BothSides)
            for (var i = 0; i < 3; i++)
                m.Ball(side * (0.12 + i % 2 * 0.04), 0.09 - i * 0.05, -0.02, 0.1);
    }

    public static void Nose(MeshBuilder m)
    {
        m.Use(Gloss, Tomato);
        m.Ball(0, 0, 0, 0.07, 4);
    }

    public static void Hat(MeshBuilder m)
    {
        m.Use(Gloss, Plum);
        m.Lathe(0, 0, 0, [(0.075, 0), (0.008, 0.13)], 12);
        m.Use(Gloss, Sun);
        m.Ball(0, 0.135, 0, 0.04);
    }

    public static void Ruff(MeshBuilder m)
    {
        m.Use(Gloss, Porcelain);
        m.Lathe(0, 0, 0, [(0.06, 0), (0.18, 0.015), (0.18, 0.04), (0.05, 0.07)], 48, Frill, exact: true);
        for (var i = 0; i < 48; i++)
        {
            var (sin, cos) = Math.SinCos(Math.Tau * i / 48);
            var edge = 0.18 * Frill(Math.Tau * i / 48);
            m.Use(Gloss, Tomato);
            m.Ball(cos * edge, 0.03, sin * edge, 0.03, 2);
            m.Use(Matt, "D8B8D0");
            if (i % 4 == 3)
                m.Bar((cos * 0.06, 0.066, sin * 0.06), (cos * edge, 0.041, sin * edge), 0.003, 4);
        }

        static double Frill(double angle) => 1 + 0.12 * Math.Sin(angle * 12);
    }

    public static void Shard(MeshBuilder m)
    {
        using (m.Tipped(0, 0, 0, pitch: -90))
        {
            m.Use(Gloss, SkyBlue);
            m.Plate([(-0.12, -0.08), (0.13, -0.1), (0.06, 0.01), (0.09, 0.12), (-0.07, 0.07)], -0.015, 0.015, 0.004, hasBack: true);
            m.Use(Gloss, Sun);
            m.Puff(-0.01, -0.01, 0, 0.07, 0.07, 0.04, 2, 2);
        }
    }

    public static void Heap(MeshBuilder m)
    {
        for (var i = 0; i < 9; i++)
            using (m.At(0, 0, 0, i * 83))
            using (m.Tipped(0, 0.05, 0.15 + i * 0.025, pitch: 22, roll: i * 5 - 20))
                Shard(m);
        using (m.Tipped(0, 0.17, 0, pitch: -18, roll: 30))
            ClownHead(m);
    }

    // -- what is left of her

    public static void HairOnEnd(MeshBuilder m)
    {
        // A full mop of round locks that taper, and bend a little at their tips.
        m.Use(Matt, "F4EEF8");
        m.Puff(0, 0.03, 0, 0.26, 0.2, 0.26, 2, 4);
        for (var i = 0; i < 46; i++)
        {
            m.Use(
                Matt,
                i % 4 == 0 ? "D6CCE4"
                    : i % 7 == 0 ? "8A5C86"
                    : "FFFDFF"
            );
            using (m.At(0, 0, 0, i * 137.5))
            using (m.Tipped(0, 0, 0.015 + i * 0.0018, pitch: i * 1.05))
            {
                var length = 0.58 - i * 0.004 + i % 3 * 0.03;
                m.Tube(
                    Curve.Through(3, (0, 0, 0), (0.012, length * 0.4, 0.01), (-0.012, length * 0.75, 0), (0.02, length, -0.015)),
                    0.03,
                    7,
                    swell: static along => 0.9 + 0.35 * Math.Sin(along * Math.PI * 0.8) - along * 0.95
                );
            }
        }
    }

    public static void JackInTheShoe(MeshBuilder m)
    {
        m.Use(Metal, Steel);
        m.Tube(
            [
                .. Enumerable
                    .Range(0, 50)
                    .Select(static i => new Vector3(MathF.Sin(i * 0.7f) * 0.08f, i * 0.011f, MathF.Cos(i * 0.7f) * 0.08f)),
            ],
            0.014,
            5
        );
        using (m.At(0, 0.72, 0, scale: 1.8))
            Head(m, isRisen: true);
    }
}
