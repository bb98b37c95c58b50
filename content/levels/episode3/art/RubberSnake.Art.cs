/*
 * Builds the meshes of a striped toy snake in several poses, with its head, tongue, tag, plug and
 * a blanket. Each method draws into the MeshBuilder it is given, where a call to m.Use sets the
 * material for the shapes that follow it, so the order of calls decides the colours. The body
 * poses hand a curve to Striped, which does the banding and the taper. SpentHead and Label first
 * run Head and Tag and then add to them.
 */
using Content.Pictures;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// Models unique to this level.
static partial class RubberSnake
{
    /// <param name="tip">How many of the line's first points make up the tapering tail.</param>
    static void Striped(MeshBuilder m, double radius, Vector3[] line, double tip = 0)
    {
        // The 1 added above and below the line keeps the first point from shrinking to nothing,
        // and avoids a division by zero when tip is 0. With tip 7, point 0 gives 1/8, point 3
        // gives 1/2, and point 7 and later give 1.
        double Thickness(double point) => Math.Min(1, (point + 1) / (tip + 1));
        for (var i = 0; i + 1 < line.Length; i += 2)
        {
            // i rises in twos, so this picks one piece in three: 0, 6, 12 and so on.
            m.Use(Surfaces.Gloss, i % 6 == 0 ? Palette.Sun : (Color)"4CC23A");
            // A piece has three points and shares its last with the start of the next, so that the
            // bands meet. If the line has an even number of points, the final piece has only two,
            // hence the Math.Min.
            var piece = line[i..Math.Min(i + 3, line.Length)];
            var first = i;
            m.Tube(piece, radius, 10, swell: along => Thickness(first + along * 2));
            m.Ball(piece[0].X, piece[0].Y, piece[0].Z, radius * 2 * Thickness(i));
        }
    }

    static void Tail(MeshBuilder m) =>
        Striped(
            m,
            0.035,
            Curve.Through(4, (0, 0.05, 0.2), (-0.03, 0.04, 0.36), (0.06, -0.1, 0.42), (-0.04, -0.24, 0.42), (0.05, -0.34, 0.44))
        );

    static void SpentHead(MeshBuilder m)
    {
        Head(m);
        // The snake is out of breath: it has heavy lids, and its eyes point in different directions.
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, "3AA62C");
            m.Puff(side * 0.065, 0.128, -0.026, 0.122, 0.112, 0.086, 2, 5);
            m.Use(Surfaces.Gloss, Palette.Ink);
            // Only part of the offset follows side. For sides 1 and -1, x is 0.062 and -0.038, a
            // shift the same way for both, while z is 0.036 and 0.012, so one pupil sits further
            // forward.
            m.Ball(side * 0.05 + 0.012, 0.168, 0.024 + side * 0.012, 0.04);
        }
    }

    /// <summary>A tongue that hangs out, for the snake and for her.</summary>
    static void Tongue(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        m.Puff(0, -0.05, 0, 0.06, 0.14, 0.02, 3, 4);
    }

    static readonly Material toy = Lettered("TOY", Palette.Ink);

    static void Label(MeshBuilder m)
    {
        Tag(m);
        m.Use(toy, Color.White);
        m.Picture(0, 0, 0.006, 0.52, 0.175, new(0, 0, 1, 1));
    }

    /// <summary>The shop's tag on the snake's neck. Nobody reads it in time.</summary>
    static void Tag(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Box(0, -0.09, 0, 0.4, 0.18, 0.008, 0.003);
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Box(0, -0.1, -0.004, 0.42, 0.2, 0.006, 0.003);
    }

    static void Plug(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "EBC48A");
        m.Lathe(0, 0, 0, [(0.028, -0.04), (0.034, 0.02), (0.044, 0.07), (0.04, 0.078), (0, 0.08)], 20);
        m.Use(Surfaces.Matt, "B07A44");
        // The remainder i * 9 % 7 runs 0, 2, 4, 6, 1, 3, 5, which scatters the seven specks in
        // height while yaw takes them once round. The same remainder moves them outwards, because
        // the plug widens towards the top: at remainder 6 a speck is at height 0.06 and 0.0412
        // out, where the cork's radius is 0.042.
        for (var i = 0; i < 7; i++)
            using (m.At(0, 0.012 + i * 9 % 7 * 0.008, 0, yaw: i * 52))
                m.Ball(0, 0, 0.034 + i * 9 % 7 * 0.0012, 0.011, 2);
    }

    static void Length(MeshBuilder m) =>
        Striped(
            m,
            0.045,
            Curve.Through(
                4,
                (0.42, 0.1, 0.2),
                (0.26, 0.2, 0.12),
                (0.27, 0.47, 0.08),
                (0.13, 0.68, 0.04),
                (-0.01, 0.77, 0.01),
                (-0.07, 0.67, 0),
                (-0.03, 0.42, 0),
                (0.04, 0.2, 0),
                (0, 0, 0)
            ),
            tip: 7
        );

    /// <summary>The snake without its air, hanging round her neck.</summary>
    static void Limp(MeshBuilder m) =>
        Striped(
            m,
            0.034,
            Curve.Through(
                4,
                (-0.26, -0.52, 0.3),
                (-0.19, -0.28, 0.23),
                (-0.17, 0, 0.19),
                (-0.13, 0.2, 0.1),
                (-0.05, 0.26, -0.07),
                (0.05, 0.26, -0.07),
                (0.17, 0.26, 0.06),
                (0.33, 0.38, 0.15)
            ),
            tip: 6
        );

    static void Neck(MeshBuilder m) =>
        Striped(
            m,
            0.06,
            Curve.Through(4, (0.3, 0.04, -0.1), (0.2, 0.06, 0.1), (0, 0.2, 0.07), (0, 0.42, -0.14), (0, 0.66, -0.18), (0, 0.8, -0.06))
        );

    /// <summary>The snake, wound round her four times, with one end in her right fist.</summary>
    static void Coils(MeshBuilder m)
    {
        // Six points make a turn, so 25 points give four full turns with both ends included. The
        // radius narrows from 0.2 to 0.152 on the way up. Each turn climbs 0.15, more than the
        // 0.112 width of the tube, which leaves a gap between the coils.
        var turns = Enumerable
            .Range(0, 25)
            .Select(i =>
                (Math.Sin(i * Math.Tau / 6) * (0.2 - i * 0.002), -0.42 + i * 0.025, Math.Cos(i * Math.Tau / 6) * (0.19 - i * 0.002))
            );
        Striped(
            m,
            0.056,
            Curve.Through(
                3,
                [
                    (-0.74, 0.56, 0.2),
                    (-0.6, 0.3, 0.22),
                    (-0.56, -0.15, 0.2),
                    (-0.3, -0.46, 0.24),
                    .. turns,
                    (0.3, 0.05, 0.26),
                    (0.6, 0.14, 0.3),
                    (0.66, 0.42, 0.3),
                    (0.62, 0.6, 0.3),
                ]
            ),
            tip: 6
        );
    }

    static void Head(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "4CC23A");
        using (m.Tipped(0, 0.03, -0.05, pitch: -18))
            m.Puff(0, 0, 0.1, 0.22, 0.11, 0.3, 2.4, 5);
        using (m.Tipped(0, -0.02, -0.05, pitch: 22))
            m.Puff(0, 0, 0.09, 0.18, 0.07, 0.26, 2.4, 5);
        m.Use(Surfaces.Satin, Palette.Pink);
        m.Puff(0, 0, 0.03, 0.15, 0.09, 0.16, 2, 3);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Satin, Palette.Pink);
            // Both passes share the first two points and part only at the third, at heights 0.01
            // and -0.05, which gives the tongue its fork.
            m.Tube(Curve.Through(3, (0, -0.01, 0.08), (0, -0.02, 0.2), (0, side * 0.03 - 0.02, 0.28)), 0.009);
            m.Use(Surfaces.Gloss, Color.White);
            m.Ball(side * 0.065, 0.12, 0, 0.11, 4);
            m.Lathe(side * 0.055, 0.06, 0.14, [(0, -0.08), (0.016, 0)], 6, exact: true);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.1, 0.125, 0.022, 0.045);
        }
    }

    static void FlatBlanket(MeshBuilder m) => Blanket(m, 0);

    static void LumpyBlanket(MeshBuilder m) => Blanket(m, 0.15);

    static void Blanket(MeshBuilder m, double lump)
    {
        const int Stripes = 7;
        for (var i = 0; i < Stripes; i++)
        {
            var from = (double)i / Stripes;
            m.Use(Surfaces.Drape, i % 2 == 0 ? Palette.SkyBlue : Color.White);
            m.Sheet(
                3,
                14,
                (u, v) =>
                {
                    double x = (from + u / Stripes - 0.5) * 0.62,
                        z = (v - 0.45) * 0.66;
                    // The fourth power of the distance gives the lump a broad top and steep sides.
                    // With lump 0.15 the middle is 0.17 high, and where x * x + z * z is 0.05 the
                    // rise has dropped to about 0.055. Past v 0.9 the edge hangs down, by 0.06 at
                    // v 1.
                    return new(
                        (float)x,
                        (float)(0.02 + lump * Math.Exp(-Math.Pow((x * x + z * z) / 0.05, 2)) - Math.Max(0, v - 0.9) * 0.6),
                        (float)z
                    );
                }
            );
        }
    }
}
