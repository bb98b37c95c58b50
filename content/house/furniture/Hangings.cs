/*
 * Builds pictures, a mirror and window cloths as Piece values, each a name paired with a callback
 * that draws into the mesh builder m. Within a callback, m.Use selects the material for the shapes
 * drawn after it, so the order of calls decides what is gilt, wood or cloth. Frames sweep a
 * profile of pairs, distance outwards and depth from the wall, round an outline; Mirror uses one
 * outline from Arch for both glass and frame. Cloth comes from m.Sheet, which places its vertices
 * with a function of u and v, both running from 0 to 1.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What hangs on walls and in front of windows.</summary>
static class Hangings
{
    /// <summary>A painting in a gilded frame. Its centre is at y = 0.</summary>
    public static Piece Gilded(string name, Vector4 part, double width, double height) =>
        new(
            name,
            m =>
            {
                m.Use(Paintings.Material);
                m.Picture(0, 0, 0.014, width, height, part);
                var edge = Curve.Rectangle(-width / 2, -height / 2, width / 2, height / 2);
                m.Use(Metal, Gilt);
                // Both profiles are measured from the picture's edge. The gilt falls from 0.040 at
                // 0.056 to 0.012 at 0.062, so at 0.058 it is about 0.031 deep. The walnut starts
                // there at 0.030, just beneath it, and the two mouldings join without a gap.
                m.Frame(edge, [(0, 0.012), (0.008, 0.020), (0.022, 0.026), (0.040, 0.046), (0.056, 0.040), (0.062, 0.012)]);
                m.Use(Wood, DarkWalnut);
                m.Frame(edge, [(0.058, 0.030), (0.066, 0.040), (0.080, 0.034), (0.084, 0)]);
                m.Use(Metal, Gilt);
                m.Crest(0, height / 2 + 0.07, width * 0.34, 0.07, 0.03, 0.010);
            }
        )
        {
            Top = (0, 0, 0.03),
        };

    /// <summary>A print in a thin dark frame.</summary>
    public static Piece Framed(string name, Vector4 part, double width, double height, Color? wood = null) =>
        new(
            name,
            m =>
            {
                m.Use(Paintings.Material);
                m.Picture(0, 0, 0.012, width, height, part);
                // The parameter defaults to null because a colour can't be a constant default
                // value; null means dark walnut.
                m.Use(Wood, wood ?? DarkWalnut);
                m.Frame(
                    Curve.Rectangle(-width / 2, -height / 2, width / 2, height / 2),
                    [(0, 0.010), (0.006, 0.024), (0.024, 0.026), (0.030, 0.018), (0.032, 0)]
                );
            }
        )
        {
            Top = (0, 0, 0.02),
        };

    /// <summary>
    /// Picture and frame take the same width and height, so the moulding follows the oval's edge.
    /// Its profile starts at 0.012, the depth of the picture, and returns to the wall at 0.042; the
    /// crest at 0.036 therefore overlaps the moulding.
    /// </summary>
    public static Piece InOval(string name, Vector4 part, double width, double height) =>
        new(
            name,
            m =>
            {
                m.Use(Paintings.Material);
                m.OvalPicture(0, 0, 0.012, width, height, part);
                m.Use(Wood, DarkWalnut);
                m.Frame(Curve.Oval(0, 0, width, height), [(0, 0.012), (0.010, 0.026), (0.030, 0.028), (0.042, 0)], round: true);
                m.Use(Metal, Brass);
                m.Crest(0, height / 2 + 0.036, 0.12, 0.05, 0.014);
            }
        );

    /// <summary>Paper pinned to the wall, never quite straight.</summary>
    public static Piece Pinned(string name, Vector4 part, double width, double height) =>
        new(
            name,
            m =>
            {
                m.Use(Paintings.Material);
                m.Picture(0, 0, 0.004, width, height, part);
                m.Use(Gloss, Tomato);
                // The pin sits 0.012 below the paper's upper edge, so it still touches the paper
                // at any height passed in.
                m.Ball(0, height / 2 - 0.012, 0.008, 0.014, 2);
            }
        );

    /// <summary>A tall mirror that ends in a point; y = 0 is its lower edge.</summary>
    public static Piece Mirror(string name, double width, double height) =>
        new(
            name,
            m =>
            {
                var shape = Arch(width, height);
                // The class name is needed here, because plain Mirror would mean the method of
                // this class.
                m.Use(Surfaces.Mirror, "7C8894");
                m.Plate(shape, 0, 0.010, 0.002);
                m.Use(Metal, Gilt);
                // The profile starts 0.008 inside the outline, at the depth of the glass, so that
                // the frame covers the rim of the plate.
                m.Frame(shape, [(-0.008, 0.010), (0, 0.024), (0.018, 0.032), (0.036, 0.024), (0.044, 0)]);
                m.Lathe(0, height + 0.04, 0.016, [(0.010, 0), (0.020, 0.015), (0.008, 0.040), (0, 0.055)], 7);
            }
        );

    /// <summary>The outline of a mirror.</summary>
    public static (double X, double Y)[] Arch(double width, double height) =>
        [
            (-width / 2, 0),
            (width / 2, 0),
            (width / 2, height * 0.68),
            (width * 0.42, height * 0.80),
            (width * 0.24, height * 0.91),
            (0, height),
            (-width * 0.24, height * 0.91),
            (-width * 0.42, height * 0.80),
            (-width / 2, height * 0.68),
        ];

    /// <summary>
    /// Curtains on a pole, tied back; y = 0 is the floor and z = 0 the wall.
    /// <paramref name="window"/> is the width of the window between them.
    /// </summary>
    public static Piece Curtains(string name, double window, double top, double bottom, Color color, Color trim, bool isTorn = false) =>
        new(
            name,
            m =>
            {
                // The distance from the middle to a bracket. For a window of 1.2 it is 0.94, and
                // the pole runs on by 0.08 to 1.02, where the finials begin.
                var reach = window / 2 + 0.34;
                m.Use(Wood, DarkWalnut);
                m.Bar((-reach - 0.08, top + 0.05, 0.11), (reach + 0.08, top + 0.05, 0.11), 0.016, 8);
                m.Use(Metal, Brass);
                foreach (var side in BothSides)
                {
                    // A lathe shape grows upwards, so the roll lays it on its side, pointing away
                    // from the window at either end.
                    using (m.Tipped(side * (reach + 0.08), top + 0.05, 0.11, roll: -90 * side))
                        m.Lathe(0, 0, 0, [(0.014, 0), (0.032, 0.03), (0.026, 0.05), (0, 0.10)], 8);
                    m.Bar((side * reach, top + 0.05, 0), (side * reach, top + 0.05, 0.11), 0.010, 6);
                    // A torn pair keeps only the curtain on the positive side. The pole, both
                    // finials and both brackets are drawn all the same.
                    if (side > 0 || !isTorn)
                        Half(side);
                }

                void Half(double side)
                {
                    // The sheet has four columns to a fold, so the vertices fall exactly on the
                    // crests and troughs of the sine. With fewer columns the folds would flatten
                    // or vanish.
                    const int Folds = 6;
                    double tie = bottom + (top - bottom) * 0.42,
                        inner = window * 0.13;
                    m.Use(Drape, color);
                    m.Sheet(
                        Folds * 4,
                        12,
                        (u, v) =>
                        {
                            // v runs downwards, from just above the curtain's nominal top to its
                            // lower edge.
                            var y = top + 0.03 - v * (top + 0.03 - bottom);
                            // The curtains are narrow where they are tied back, and wide again below.
                            var near = Math.Exp(-Math.Pow((y - tie) / ((top - bottom) * (y > tie ? 0.30 : 0.22)), 2));
                            // The width is 0.34 of the full width at the tie, where near is 1.
                            // Above, it grows back to nearly all of it; below, the extra factor
                            // lets it reach only about 0.79 at the hem. That factor is 1 at the
                            // tie itself, so the two halves meet without a step.
                            double outer = reach + 0.02,
                                width = outer - inner,
                                pinched = width * (1 - 0.66 * near) * (y > tie ? 1 : 0.80 + 0.20 * near);
                            // The outer edge stays put and the inner edge does the moving, so the
                            // cloth is drawn aside from the window.
                            var across = outer - u * pinched;
                            // The folds get 35% shallower at the tie. The two waves together reach
                            // at most 0.042, so the cloth keeps at least 0.058 from the wall.
                            var depth = 0.10 + 0.030 * (1 - 0.35 * near) * Math.Sin(u * Folds * Math.Tau) + 0.012 * Math.Sin(v * 9 + u * 4);
                            return new((float)(side * across), (float)y, (float)depth);
                        },
                        1.4,
                        top - bottom,
                        flipped: side > 0
                    );
                    m.Use(Fabric, trim);
                    // The middle of the gathered cloth: it is 0.34 of the width there, so its
                    // centre lies 0.17 of the width in from the outer edge. The loop has a fixed
                    // half-width of 0.17, which spans the cloth for windows up to about 1.73; keep
                    // both in step with the 0.66 above.
                    var hold = reach + 0.02 - (reach + 0.02 - inner) * 0.17;
                    m.Tube(
                        Curve.Closed(
                            4,
                            (side * (hold - 0.17), tie, 0.10),
                            (side * hold, tie - 0.02, 0.155),
                            (side * (hold + 0.17), tie + 0.03, 0.09),
                            (side * hold, tie + 0.02, 0.045)
                        ),
                        0.014,
                        6,
                        closed: true
                    );
                    // The tassel is 0.17 tall and starts 0.20 below the tie, so it ends 0.03 under
                    // it, close to the band.
                    m.Lathe(
                        side * (hold + 0.10),
                        tie - 0.20,
                        0.13,
                        [(0.020, 0), (0.024, 0.02), (0.012, 0.12), (0.016, 0.15), (0, 0.17)],
                        7
                    );
                }
            }
        );

    /// <summary>A long curtain across a corner, with room for a child behind it.</summary>
    public static readonly Piece Niche = new(
        "Niche",
        m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Bar((-0.45, 2.52, 0.42), (0.50, 2.52, 0.42), 0.016, 8);
            m.Use(Drape, Plum);
            // The folds deepen from about 0.025 at the pole to 0.042 at the hem, which stops 0.03
            // above the floor. The rows run downwards, hence the flipped winding.
            m.Sheet(
                30,
                6,
                static (u, v) =>
                    new(
                        (float)(-0.42 + u * 0.86),
                        (float)(2.52 - v * 2.49),
                        (float)(0.42 + 0.035 * Math.Sin(u * 7 * Math.Tau) * (0.7 + 0.5 * v) + 0.01 * Math.Sin(v * 5))
                    ),
                1.6,
                2.5,
                flipped: true
            );
            m.Use(Fabric, Gold);
            // The pelmet reaches 0.045 to the front and back of the pole, enough to hide both the
            // pole and the shallow folds at the top.
            m.Box(0, 2.50, 0.42, 0.90, 0.05, 0.09, 0.01);
        }
    );

    /// <summary>A half-drawn net curtain over the lower part of a window.</summary>
    public static Piece Net(string name, double width, double height) =>
        new(
            name,
            m =>
            {
                m.Use(Metal, Brass);
                m.Bar((-width / 2, height, 0.03), (width / 2, height, 0.03), 0.006, 5);
                m.Use(Lace);
                // One row is enough, since the folds don't change with height. Multiplying by the
                // width keeps a fold about 0.15 wide on any window. Here v runs upwards, so the
                // sheet isn't flipped.
                m.Sheet(
                    28,
                    1,
                    (u, v) => new((float)((u - 0.5) * width), (float)(height * v), (float)(0.03 + 0.012 * Math.Sin(u * width * 42))),
                    width * 1.3,
                    height
                );
            }
        );

    /// <summary>Short checked curtains over a kitchen window.</summary>
    public static Piece Valance(string name, double window, double top) =>
        new(
            name,
            m =>
            {
                m.Use(Metal, Brass);
                m.Bar((-window / 2 - 0.15, top, 0.07), (window / 2 + 0.15, top, 0.07), 0.010, 6);
                m.Use(Gingham);
                // About ten folds are spread over any width, so a wider window gets wider folds.
                // They are 0.009 deep at the top and 0.031 at the hem, whose edge also rises and
                // falls by 0.02.
                m.Sheet(
                    44,
                    2,
                    (u, v) =>
                        new(
                            (float)((u - 0.5) * (window + 0.2)),
                            (float)(top + 0.03 - v * (0.30 + 0.02 * Math.Cos(u * 62))),
                            (float)(0.07 + 0.022 * Math.Sin(u * 62) * (0.4 + v))
                        ),
                    window * 1.3,
                    0.33,
                    flipped: true
                );
                // The side curtains start at the valance's outer edge and narrow from 0.30 at the
                // top to 0.20 at the hem, all on the inner side.
                foreach (var side in BothSides)
                    m.Sheet(
                        12,
                        3,
                        (u, v) =>
                            new(
                                (float)(side * (window / 2 + 0.10 - u * (0.30 - 0.10 * v))),
                                (float)(top - 0.02 - v * 1.10),
                                (float)(0.065 + 0.020 * Math.Sin(u * 18))
                            ),
                        0.5,
                        1.1,
                        flipped: side > 0
                    );
            }
        );

    /// <summary>A checked cloth whose corners hang lowest; y = 0 is the tabletop.</summary>
    public static Piece Tablecloth(string name, double width, double depth) =>
        new(
            name,
            m =>
            {
                m.Use(Gingham);
                const double Hang = 0.20;
                m.Sheet(
                    18,
                    14,
                    (u, v) =>
                    {
                        // On each side, three rows of the cloth's vertices hang down, and the fourth lies on the table's edge.
                        const double Inner = 12 / 18.0,
                            InnerZ = 8 / 14.0;
                        double x = (u - 0.5) * 2,
                            z = (v - 0.5) * 2;
                        // How far a vertex is past the table's edge, from 0 on the edge to 1 at
                        // the hem. The three hanging rows get 1/3, 2/3 and 1, provided that Inner
                        // and InnerZ match the 18 and 14 segments of the sheet.
                        double overX = Math.Max(0, Math.Abs(x) - Inner) / (1 - Inner),
                            overZ = Math.Max(0, Math.Abs(z) - InnerZ) / (1 - InnerZ);
                        // The middle of a side hangs 0.20. At a corner both values are 1, which
                        // gives 0.20 * 1.3 = 0.26.
                        var hang = Math.Max(overX, overZ) * Hang * (1 + 0.3 * Math.Min(overX, overZ));
                        var flare = 0.020 * Math.Sin((x * width + z * depth) * 9);
                        // The flat part is stretched so that its last row lands exactly on the
                        // table's edge, and what lies beyond only flares out a little. The cloth
                        // lies 0.004 above the tabletop so that the two surfaces don't coincide.
                        return new(
                            (float)(Math.Sign(x) * (Math.Min(Math.Abs(x), Inner) / Inner * width / 2 + overX * (0.012 + flare))),
                            (float)(0.004 - hang),
                            (float)(Math.Sign(z) * (Math.Min(Math.Abs(z), InnerZ) / InnerZ * depth / 2 + overZ * (0.012 + flare)))
                        );
                    },
                    width + 0.4,
                    depth + 0.4,
                    flipped: true
                );
            }
        );
}
