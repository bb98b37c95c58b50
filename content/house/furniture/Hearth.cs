/*
 * Models a fireplace and its fire as two pieces that are drawn round the same origin, with x = 0
 * in the middle and z = 0 at the wall. Fireplace builds the brick niche, the wooden surround,
 * tiles, fender, logs and embers from a few shared measurements. Flames holds just the glowing
 * shapes and must be placed where the fireplace is for them to rise from the logs.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The fireplace of the study. Its flames are a separate part, so that they can be put out.</summary>
static class Hearth
{
    /// <summary>
    /// The first solid blocks the whole surround, mouth included, and the second, only 0.24 high,
    /// the fender in front. Top lies among the logs, not on the mantelpiece.
    /// </summary>
    public static readonly Piece Fireplace = new(
        "Fireplace",
        m =>
        {
            const double Width = 1.70,
                Depth = 0.34,
                Mantel = 1.22,
                Mouth = 0.78,
                MouthTop = 0.80;
            m.Use(Brick, "C98A78");
            // The fire burns in a niche of brick. The rest of the chimney is behind the wallpaper.
            foreach (var (x, yaw) in (ReadOnlySpan<(double, double)>)[(-Mouth / 2, 90), (Mouth / 2, 270)])
                using (m.At(x, 0, 0, yaw))
                    m.Wall(yaw == 90 ? -Depth : 0.01, yaw == 90 ? -0.01 : Depth, 0, MouthTop, []);
            // The back stands slightly in front of the room's wall, so that the two don't share a
            // plane.
            using (m.At(0, 0, 0.012))
                m.Wall(-Mouth / 2, Mouth / 2, 0, MouthTop, []);
            m.Use(Matt, Soot);
            m.Floor(-Mouth / 2, 0, Mouth / 2, Depth, MouthTop, down: true);
            m.Floor(-Mouth / 2, 0, Mouth / 2, Depth, 0.025);

            m.Use(Wood, DarkWalnut);
            foreach (var side in BothSides)
            {
                // The faces named in these calls are those hidden by the wall, the floor or a
                // neighbour.
                m.Box(side * (Width / 2 - 0.13), 0, Depth / 2, 0.26, Mantel - 0.05, Depth, 0.010, Faces.Back | Faces.Bottom);
                using (m.At(side * (Width / 2 - 0.13), 0, Depth))
                    m.Panel(-0.10, 0.16, 0.10, 0.98);
                m.Box(side * (Width / 2 - 0.13), 0, Depth / 2 + 0.01, 0.29, 0.12, Depth + 0.02, 0.010, Faces.Back | Faces.Bottom);
            }
            // The lintel fills the gap of 1.18 between the two pillars, 0.26 wide each, and ends
            // at 1.17 under the mantelpiece, level with them.
            m.Box(0, 0.98, Depth / 2, Width - 0.52, Mantel - 1.03, Depth, 0.008, Faces.Back | Faces.Ends);
            for (var i = -2; i <= 2; i++)
                m.Crest(i * 0.20, 1.02, 0.17, 0.10, 0.014, Depth);
            m.Box(0, Mantel - 0.05, Depth / 2 + 0.05, Width + 0.16, 0.055, Depth + 0.12, 0.014, Faces.Back);
            // Tiles round the mouth of the fireplace, alternately plum and cream.
            for (var i = 0; i < 5; i++)
                foreach (var side in BothSides)
                {
                    m.Use(Gloss, i % 2 == 0 ? Plum : Cream);
                    m.Box(side * (Mouth / 2 + 0.095), i * 0.16, Depth - 0.03, 0.185, 0.157, 0.03, 0.004, Faces.Back);
                }
            for (var i = 0; i < 7; i++)
            {
                // The colours start the other way round here: the uppermost side tiles are plum,
                // so the corner tiles must be cream. Seven tiles at 0.1655 end at ±0.5775, flush
                // with the outer edges of the side tiles.
                m.Use(Gloss, i % 2 == 0 ? Cream : Plum);
                m.Box((i - 3) * 0.1655, MouthTop, Depth - 0.03, 0.162, 0.178, 0.03, 0.004, Faces.Back);
            }
            m.Use(Matt, "8C7F8C");
            m.Box(0, 0, Depth + 0.20, Width + 0.06, 0.035, 0.42, 0.010, Faces.Back | Faces.Bottom);

            m.Use(Metal, Brass);
            m.Tube(
                Curve.Line((-0.74, 0.24, Depth), (-0.74, 0.24, Depth + 0.36), (0.74, 0.24, Depth + 0.36), (0.74, 0.24, Depth)),
                0.014,
                6
            );
            // Nine bars at a spacing of 0.185 run from -0.74 to 0.74, so the outer two stand under
            // the corners of the rail.
            for (var i = 0; i < 9; i++)
                m.Bar((-0.74 + i * 0.185, 0.03, Depth + 0.36), (-0.74 + i * 0.185, 0.24, Depth + 0.36), 0.008, 5);
            m.Use(RawWood, Bark);
            // Rolls near 90 lay the logs down. The first and third point right and the second
            // left, so they cross, with the third on top.
            using (m.Tipped(-0.20, 0.09, 0.17, roll: -90, yaw: 14))
                m.Lathe(0, 0, 0, [(0.045, 0), (0.050, 0.02), (0.048, 0.42), (0, 0.42)], 8);
            using (m.Tipped(0.22, 0.10, 0.22, roll: 86, yaw: -20))
                m.Lathe(0, 0, 0, [(0.040, 0), (0.044, 0.02), (0.042, 0.40), (0, 0.40)], 8);
            using (m.Tipped(-0.16, 0.16, 0.19, roll: -80, yaw: -8))
                m.Lathe(0, 0, 0, [(0.036, 0), (0.040, 0.02), (0.036, 0.36), (0, 0.36)], 8);
            m.Use(Glow, "8E3A14");
            for (var i = 0; i < 8; i++)
                m.Ball(-0.22 + i * 0.062, 0.045, 0.15 + i % 3 * 0.05, 0.045, 1);
        }
    )
    {
        Solids = [new(1.72, 1.25, 0.40, 0.20), new(0, 0, 0.55, 1.72, 0.24, 0.36)],
        Top = (0, 0.12, 0.2),
    };

    /// <summary>
    /// Nine flames in a row, tallest near the middle.
    /// </summary>
    public static readonly Piece Flames = new(
        "Flames",
        m =>
        {
            for (var i = 0; i < 9; i++)
            {
                // A bell curve centred on 4.2 plus a step that repeats every three flames keeps
                // the outline uneven: flame 0 is about 0.21 high, flame 5 about 0.45 and flame 8
                // about 0.29.
                double x = (i - 4) * 0.070,
                    height = 0.20 + 0.20 * Math.Exp(-Math.Pow((i - 4.2) / 2.4, 2)) + i % 3 * 0.035,
                    z = 0.15 + i % 3 * 0.045;
                foreach (var (size, color) in (ReadOnlySpan<(double, string)>)[(1, "A8481A"), (0.66, "B87A24"), (0.36, "C8B070")])
                {
                    m.Use(Glow, color);
                    // The smaller, paler layers move forward so that they show through the larger
                    // one. At its widest the middle layer reaches 0.034 + 0.034 = 0.068 to the
                    // front, past the outer layer's 0.052.
                    m.Lathe(
                        x,
                        0.07,
                        z + (1 - size) * 0.10,
                        [
                            (0.022 * size, 0),
                            (0.052 * size, height * 0.24 * size),
                            (0.036 * size, height * 0.52 * size),
                            (0.012 * size, height * 0.82 * size),
                            (0, height * size),
                        ],
                        7,
                        exact: true
                    );
                }
            }
        }
    );
}
