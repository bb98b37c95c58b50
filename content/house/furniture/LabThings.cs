/*
 * Builds the models of a laboratory and paints the picture on its blackboard. Each Piece pairs a
 * name with a callback that draws on a builder, where Use sets the surface for later shapes and a
 * using block limits a shift or tilt to the shapes inside it. Several models only look right
 * because numbers in separate calls agree, such as a tube's end and a flask's mouth, so change
 * those together. Formula works differently from the rest: it returns the colour of one point, and
 * Slate turns it into a picture for Board.
 */
using Content.Pictures;
using static Content.Pictures.Lettering;
using static Content.Pictures.Palette;
using static Content.Pictures.Shape;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Her laboratory, and the results so far of her research into giggling.</summary>
static class LabThings
{
    /// <summary>A long bench with five slots for cards.</summary>
    public static readonly Piece Bench = new(
        "LabBench",
        m =>
        {
            m.Use(Satin, "8FA8A4");
            m.Box(0, 0, 0.34, 3.1, 0.84, 0.62, 0.010, Faces.Back | Faces.Bottom);
            // The body is 0.62 deep around z = 0.34, so its front is at 0.65, where the panels are
            // put.
            using (m.At(0, 0, 0.65))
                m.Panels(-1.5, 1.5, 0.08, 0.80);
            m.Use(Gloss, Ivory);
            m.Box(0, 0.84, 0.35, 3.2, 0.05, 0.72, 0.012, Faces.Back);
            m.Use(Satin, Iron);
            m.Box(0.55, 0.89, 0.12, 1.5, 0.22, 0.10, 0.010, Faces.Back);
            for (var i = 0; i < 5; i++)
            {
                m.Use(Matt, Soot);
                // The slots run from x = 0 to 1.10, centred on the rack at 0.55. The rack's front
                // is at z = 0.17, and half of each slot's 0.003 depth stands out of it.
                m.Box(0.0 + i * 0.275, 0.95, 0.17, 0.16, 0.020, 0.003, 0, Faces.Back);
                // The first two lamps are lime and the other three tomato. The colours are part of
                // the mesh, so they don't change with cards put in later.
                m.Use(Glow, i < 2 ? Lime : Tomato);
                m.Ball(0.0 + i * 0.275, 1.05, 0.172, 0.026, 2);
            }
            ReadOnlySpan<(double X, Color Color, double Size)> flasks =
            [
                (-1.35, Lime, 1),
                (-1.12, Pink, 0.75),
                (-0.90, SkyBlue, 1.15),
                (-0.62, Orange, 0.8),
            ];
            // Size scales the radii and nearly all the heights. The liquid ends at 0.13 * size,
            // just where the glass neck begins with the same radius, so the two parts join at
            // whatever size is given.
            foreach (var (x, color, size) in flasks)
            {
                m.Use(Glow, color.Towards(Ivory, 0.15f) * 0.82f);
                m.Lathe(
                    x,
                    0.89,
                    0.32,
                    [(0.05 * size, 0), (0.085 * size, 0.02), (0.080 * size, 0.07 * size), (0.050 * size, 0.13 * size)],
                    14
                );
                m.Use(Gloss, "D6E8EC");
                m.Lathe(
                    x,
                    0.89 + 0.13 * size,
                    0.32,
                    [(0.050 * size, 0), (0.020 * size, 0.06 * size), (0.020 * size, 0.13 * size), (0.028 * size, 0.14 * size)],
                    12
                );
            }
            m.Use(Gloss, "D6E8EC");
            // The tube joins the third flask to the fourth. Their mouths are at 0.89 + 0.27 *
            // size, about 1.20 for size 1.15 and 1.11 for size 0.8, so changing a size or position
            // in the list means moving the tube's ends too.
            m.Tube(
                Curve.Through(6, (-0.90, 1.20, 0.32), (-0.86, 1.36, 0.32), (-0.74, 1.30, 0.32), (-0.66, 1.40, 0.32), (-0.62, 1.12, 0.32)),
                0.010,
                6
            );
        }
    )
    {
        Solids = [new(3.2, 0.9, 0.72, 0.36)],
        Top = (1.3, 0.89, 0.45),
    };

    /// <summary>A cabinet with reels and lamps, and a small green screen.</summary>
    public static readonly Piece Computer = new(
        "LabComputer",
        m =>
        {
            m.Use(Satin, "FFC85A");
            m.Box(0, 0, 0.32, 1.25, 1.95, 0.58, 0.060, Faces.Back | Faces.Bottom);
            m.Use(Satin, DarkPlum);
            m.Box(0, 1.30, 0.61, 1.12, 0.54, 0.012, 0.006, Faces.Back);
            // The pitch of 90 points the lathe's axis out of the cabinet, so profile heights
            // become distances towards the viewer.
            foreach (var x in (ReadOnlySpan<double>)[-0.28, 0.28])
                using (m.Tipped(x, 1.57, 0.62, pitch: 90))
                {
                    m.Use(Metal, Steel);
                    m.Lathe(0, 0, 0, [(0.20, 0), (0.20, 0.014), (0.185, 0.018), (0.06, 0.018), (0.05, 0.030), (0, 0.030)], 18);
                    m.Use(Matt, Soot);
                    for (var i = 0; i < 3; i++)
                    {
                        var (s, c) = Math.SinCos(i * Math.Tau / 3);
                        // Three dark discs, a third of a turn apart, stand for holes. They start
                        // at 0.0185, just ahead of the reel's face at 0.018, or the reel would
                        // hide them.
                        m.Lathe(c * 0.12, 0.0185, s * 0.12, [(0.040, 0), (0, 0.001)], 10, exact: true);
                    }
                }
            m.Use(Satin, OldLace);
            m.Box(-0.20, 0.78, 0.62, 0.66, 0.46, 0.05, 0.020, Faces.Back);
            m.Use(Paintings.Lit);
            // Picture takes the height of its centre, but Box that of its underside: 0.78 plus
            // half of 0.46 gives the 1.01 used here. The frame's front is at 0.645, so the screen
            // lies 0.003 ahead.
            m.Picture(-0.20, 1.01, 0.648, 0.54, 0.34, Paintings.Screen);
            for (var i = 0; i < 12; i++)
            {
                m.Use(
                    Glow,
                    (i * 5 % 7) switch
                    {
                        0 or 3 => Tomato,
                        1 or 5 => Lime,
                        _ => Sun,
                    }
                );
                // The remainder picks one of three columns and the whole-number division one of
                // four rows. Writing 3.0 would break the rows into a slope.
                m.Box(0.28 + i % 3 * 0.11, 0.84 + i / 3 * 0.10, 0.612, 0.05, 0.035, 0.008, 0.002, Faces.Back);
            }
            m.Use(Satin, Terracotta);
            m.Box(0, 0.66, 0.72, 1.05, 0.05, 0.26, 0.010);
            m.Use(Gloss, Ivory);
            for (var row = 0; row < 3; row++)
            for (var i = 0; i < 11; i++)
                m.Box(-0.40 + i * 0.072, 0.71, 0.66 + row * 0.062, 0.055, 0.016, 0.046, 0.005, Faces.Bottom);
            m.Use(Matt, Soot);
            m.Box(0.46, 0.712, 0.74, 0.03, 0.004, 0.012, 0);
        }
    )
    {
        // The first box covers the cabinet, given as width, height, depth and centre along z. The
        // second uses the longer form, position before size, to cover the shelf that juts out with
        // the keys.
        Solids = [new(1.26, 1.95, 0.62, 0.31), new(0, 0.6, 0.72, 1.05, 0.12, 0.28)],
        Top = (0.42, 0.72, 0.74),
    };

    /// <summary>A card for one of the slots in the laboratory's bench.</summary>
    public static readonly Piece PunchedCard = new(
        "Punched card",
        m =>
        {
            m.Use(Matt, Sun);
            // The card reaches from z = -0.01 to 0.13, so it tilts about a point near its back
            // edge. The front edge rises by about 0.027.
            using (m.Tipped(0, 0, 0, pitch: -12))
                m.Box(0, 0, 0.06, 0.14, 0.004, 0.14, 0);
        }
    );

    /// <summary>The card that opens the laboratory: large and bright, because it lies in a dark place.</summary>
    public static readonly Piece KeyCard = new(
        "KeyCard",
        m =>
        {
            m.Use(Glow, Mustard * 0.8f);
            m.Box(0, 0.2, 0, 0.3, 0.19, 0.012, 0.005);
            m.Use(Glow, Plum);
            // The stripe is 0.002 wider and thicker than the card, so it shows on both faces and
            // at the edges. At equal sizes the surfaces would flicker.
            m.Box(0, 0.33, 0, 0.302, 0.035, 0.014, 0);
            m.Box(-0.08, 0.23, 0, 0.07, 0.07, 0.014, 0);
        }
    )
    {
        IsLoose = true,
    };

    public static readonly Piece CardReader = new(
        "CardReader",
        m =>
        {
            m.Use(Satin, Iron);
            m.Box(0, -0.13, 0.025, 0.18, 0.26, 0.05, 0.01, Faces.Back);
            m.Use(Glow, Sun);
            m.Box(0, -0.09, 0.05, 0.12, 0.075, 0.004, 0, Faces.Back);
            m.Use(Glow, Tomato);
            m.Ball(0, 0.06, 0.05, 0.05, 2);
        }
    );

    /// <summary>The card reader's green light, which covers the red one.</summary>
    public static readonly Piece ReaderLamp = new(
        "Reader lamp",
        m =>
        {
            m.Use(Glow, Lime);
            // The centre is the same as that of the red light in CardReader and the size is 0.06
            // against 0.05, so the green swallows the red. Both pieces need the same origin for
            // this, and moving one light means moving the other.
            m.Ball(0, 0.06, 0.05, 0.06, 2);
        }
    );

    public static readonly Piece FuseBox = new(
        "FuseBox",
        m =>
        {
            m.Use(Satin, Iron);
            m.Box(0, 0, 0.05, 0.46, 0.58, 0.10, 0.010, Faces.Back);
            m.Use(Satin, Mustard);
            // The sign starts at z = 0.09, inside the box whose front is at 0.10, and ends at
            // 0.104, where the dark mark is put.
            m.Plate([(-0.09, 0.36), (0.09, 0.36), (0, 0.52)], 0.09, 0.104, 0.002);
            m.Use(Matt, Soot);
            m.Box(0, 0.405, 0.104, 0.012, 0.06, 0.001, 0, Faces.Back);
            m.Use(Metal, Copper);
            m.Tube(Curve.Line((-0.14, 0.58, 0.05), (-0.14, 1.60, 0.05)), 0.018, 6);
            m.Use(Gloss, Tomato);
            m.Bar((0.12, 0.12, 0.10), (0.12, 0.24, 0.18), 0.014, 6);
            m.Ball(0.12, 0.25, 0.185, 0.05);
        }
    )
    {
        Top = (0, 0.3, 0.12),
    };

    /// <summary>
    /// Static fields are set in the order they are written, so keep this above Board, whose
    /// callback uses it. The picture is twice as wide as high, like the 2.2 by 1.1 board, so the
    /// writing isn't stretched.
    /// </summary>
    static readonly Material Slate = new("Slate") { Picture = Drawn.Single("formula", 768, 384, Formula), Roughness = 0.8f };

    public static readonly Piece Board = new(
        "Formula",
        m =>
        {
            m.Use(Slate);
            m.Picture(0, 0, 0.012, 2.2, 1.1, new(0, 0, 1, 1));
            m.Use(Wood, Oak);
            m.Frame(Curve.Rectangle(-1.1, -0.55, 1.1, 0.55), [(0, 0.01), (0, 0.03), (0.05, 0.03), (0.055, 0)]);
            m.Box(0, -0.62, 0.04, 2.2, 0.025, 0.08, 0.005);
        }
    );

    /// <summary>
    /// Gives the colour at one point, with u and v from 0 to 1 and v growing downwards. Paint is
    /// laid in layers, so a later call covers an earlier one.
    /// </summary>
    static Color Formula(double u, double v)
    {
        // Doubling u makes one unit equally long both ways, which keeps circles round. Positions
        // below therefore run from 0 to 2 across and 0 to 1 down.
        Spot p = (u * 2, v);
        var ink = new Ink("2F3F56");
        // The cloudy shading comes before the writing, so it darkens and lightens only the slate
        // and not the chalk.
        ink.Shade(0.9 + 0.25 * Noise.Cloud(u, v, 5, 4, 4, 2));
        Color chalk = "EFEBDD",
            yellow = "F5D66B",
            red = "F58C7A";
        Write(ref ink, p, "ANTI-GIGGLE POWDER", (1, 0.07), 0.105, yellow, weight: 0.09, centered: true);
        Write(ref ink, p, "3 x CABBAGE", (0.1, 0.31), 0.08, chalk);
        Write(ref ink, p, "+ 1 MONDAY", (0.1, 0.46), 0.08, chalk);
        Write(ref ink, p, "- ALL CAKE", (0.1, 0.61), 0.08, chalk);
        Write(ref ink, p, "= SILENCE!", (0.1, 0.80), 0.095, red, weight: 0.1);
        // A laughing face and a sad one: before and after taking her powder.
        foreach (var (x, mood) in (ReadOnlySpan<(double, double)>)[(1.22, 1), (1.74, -1)])
        {
            // The sad mouth's circle is centred 0.15 lower, because its upper arc is used and not
            // its lower one. Both mouths then lie between 0.05 and 0.10 below the middle of the
            // face.
            Spot face = p - (x, 0.56),
                mouth = face - (0, mood > 0 ? 0 : 0.15);
            // The second argument is a distance that is negative inside the shape: here a ring of
            // radius 0.17, drawn 0.008 to each side. The next line draws both eyes at once by
            // folding the face down its middle.
            ink.Coat(chalk, Math.Abs(face.Length - 0.17) - 0.008, 0.008);
            ink.Coat(chalk, (face.Folded - (0.06, -0.04)).Length - 0.016, 0.008);
            // The larger of two distances keeps only what lies in both shapes: a ring of radius
            // 0.1, and the part where mouth.Y * mood is above 0.05. Mood 1 keeps the lower arc, a
            // smile; mood -1 keeps the upper one, a frown.
            ink.Coat(mood > 0 ? yellow : red, Math.Max(Math.Abs(mouth.Length - 0.1) - 0.008, 0.05 - mouth.Y * mood), 0.008);
        }
        Write(ref ink, p, "NOW", (1.22, 0.81), 0.07, chalk, centered: true);
        Write(ref ink, p, "SOON", (1.74, 0.81), 0.07, chalk, centered: true);
        return ink;
    }

    /// <summary>A still: a cabbage is boiled at one end, and something pink drips out at the other.</summary>
    public static readonly Piece Still = new(
        "Still",
        m =>
        {
            m.Use(Metal, Iron);
            for (var i = 0; i < 3; i++)
                m.Bar(
                    (-0.45 + Math.Cos(i * 2.1) * 0.17, 0, Math.Sin(i * 2.1) * 0.17),
                    (-0.45 + Math.Cos(i * 2.1) * 0.11, 0.2, Math.Sin(i * 2.1) * 0.11),
                    0.01,
                    5
                );
            m.Use(Glow, SkyBlue);
            m.Lathe(-0.45, 0.02, 0, [(0.03, 0), (0.04, 0.04), (0, 0.14)], 8);
            m.Use(Metal, Copper);
            m.Lathe(-0.45, 0.16, 0, Curve.Soft(2, (0.08, 0), (0.2, 0.1), (0.19, 0.26), (0.06, 0.38), (0.03, 0.56)), 14);
            // The pipe leaves the boiler's neck just under its top at 0.72. Its 49 points, eight
            // to a turn, make six turns of radius 0.09 while the coil's axis sinks from 0.66 to
            // 0.468. The last point hangs 0.03 above the flask's mouth at 0.31. More points would
            // make the coil run past the two that follow it.
            m.Tube(
                [
                    new(-0.45f, 0.7f, 0),
                    .. Enumerable
                        .Range(0, 49)
                        .Select(i => new Vector3(
                            -0.32f + i * 0.012f,
                            0.66f - i * 0.004f + MathF.Cos(i * MathF.PI / 4) * 0.09f,
                            MathF.Sin(i * MathF.PI / 4) * 0.09f
                        )),
                    new(0.36f, 0.5f, 0),
                    new(0.38f, 0.34f, 0),
                ],
                0.014,
                5
            );
            m.Use(Glow, Pink);
            m.Lathe(0.38, 0, 0, [(0.13, 0), (0.135, 0.02), (0.08, 0.14)], 12);
            m.Use(Gloss, "D6E8EC");
            m.Lathe(0.38, 0.14, 0, [(0.08, 0), (0.03, 0.1), (0.035, 0.17)], 12);
            m.Use(Wood, Oak);
            m.Box(0.1, 0, 0.22, 0.36, 0.07, 0.07, 0.005);
            for (var i = 0; i < 5; i++)
            {
                // Palette.Toys needs at least five colours for this loop.
                m.Use(Glow, Palette.Toys[i] * 0.85f);
                m.Bar((-0.04 + i * 0.07, 0.02, 0.22), (-0.04 + i * 0.07, 0.2, 0.22), 0.016, 6);
            }
        }
    );

    /// <summary>A prize cabbage, kept alive in green broth.</summary>
    public static readonly Piece Tank = new(
        "Tank",
        m =>
        {
            m.Use(Metal, Copper);
            m.Lathe(0, 0, 0, [(0.46, 0), (0.46, 0.1), (0.4, 0.16), (0.4, 0.6), (0.44, 0.64), (0.44, 0.7), (0, 0.7)], 18, exact: true);
            m.Lathe(0, 1.75, 0, [(0, 0), (0.44, 0), (0.44, 0.08), (0.3, 0.24), (0.07, 0.32), (0.07, 1.25)], 18, exact: true);
            m.Use(Glow, "4E9A2E");
            // Drawing the wall from the inside leaves its near side unseen, so the cabbage shows
            // in front of the glowing far side. The wall fills the space between the foot, which
            // ends at 0.7, and the lid, which starts at 1.75.
            m.Lathe(0, 0.7, 0, [(0.38, 0), (0.38, 1.05)], 18, inside: true);
            m.Use(Satin, "BFE58A");
            m.Ball(0, 1.22, 0, 0.44, 4);
            for (var i = 0; i < 6; i++)
                using (m.Tipped(0, 1.04, 0, pitch: 32, yaw: i * 60))
                    m.Puff(0, 0.16, 0.08, 0.3, 0.36, 0.1, 2.2, 2);
            m.Use(Glow, "E4FBC8");
            // Each bubble is 2.4 radians further round and 0.075 higher than the last, so they
            // wind upwards without lining up in columns. At 0.29 from the axis they stay within
            // the wall at 0.38.
            for (var i = 0; i < 12; i++)
                m.Ball(Math.Cos(i * 2.4) * 0.29, 0.8 + i * 0.075, Math.Sin(i * 2.4) * 0.29, m.Between(0.03, 0.06), 2);
            m.Use(Metal, Brass);
            // The bars stand at 0.41, outside the wall, and end at 1.76 to reach 0.01 into the
            // lid.
            for (var i = 0; i < 4; i++)
                m.Bar(
                    (Math.Cos(i * Math.Tau / 4) * 0.41, 0.7, Math.Sin(i * Math.Tau / 4) * 0.41),
                    (Math.Cos(i * Math.Tau / 4) * 0.41, 1.76, Math.Sin(i * Math.Tau / 4) * 0.41),
                    0.018,
                    6
                );
        }
    )
    {
        Solids = [new(0.86, 2, 0.86)],
    };
}
