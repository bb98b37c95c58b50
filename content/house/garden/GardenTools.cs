/*
 * Describes the props of the garden, the shed and the sauna as pieces, each with a name and a
 * function that draws its mesh with the builder it is given. They are static fields made once,
 * except Gnome, which makes a new piece for each call. Inside a function the order of calls
 * matters: Use sets the material for the shapes after it, while At, Tipped and Stretched change
 * the frame until their using ends. Measures are in the piece's own space, with the ground at y 0
 * and the front towards positive z. Solids are boxes written by hand beside the mesh, so a change
 * of shape needs a matching change there.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Things that lean in sheds and stand on lawns.</summary>
static class GardenTools
{
    /// <summary>Spade, rake and broom on hooks.</summary>
    public static readonly Piece Rack = new(
        "Tools",
        m =>
        {
            m.Use(RawWood, Pine);
            // The board is 0.03 deep and centred at z 0.015, so its back lies in the plane z 0,
            // against the wall. That hidden face is left out.
            m.Box(0, 1.50, 0.015, 1.5, 0.09, 0.03, 0.006, Faces.Back);
            for (var i = 0; i < 3; i++)
            {
                var x = -0.5 + i * 0.5;
                m.Use(Wood, Oak);
                m.Bar((x, 0.30, 0.07), (x, 1.62, 0.06), 0.016, 7);
                // Steel serves both the spade and the rake. The broom sets its own material in the
                // last branch.
                m.Use(Metal, Steel);
                if (i == 0)
                    m.Plate(
                        [(x - 0.10, 0.30), (x - 0.09, 0.06), (x, 0.0), (x + 0.09, 0.06), (x + 0.10, 0.30)],
                        0.055,
                        0.067,
                        0.004,
                        hasBack: true
                    );
                else if (i == 1)
                {
                    m.Box(x, 0.27, 0.07, 0.36, 0.03, 0.03, 0.006);
                    // Nine teeth, 0.04 apart, run from x - 0.16 to x + 0.16, just inside the ends
                    // of the bar, which is 0.36 wide.
                    for (var tooth = 0; tooth < 9; tooth++)
                        m.Bar((x - 0.16 + tooth * 0.04, 0.28, 0.07), (x - 0.16 + tooth * 0.04, 0.17, 0.10), 0.005, 4);
                }
                else
                {
                    m.Use(Matt, Mustard);
                    m.Lathe(x, 0.02, 0.07, [(0.12, 0), (0.10, 0.10), (0.03, 0.32)], 9, static a => 1 + 0.10 * Math.Cos(a * 9));
                }
            }
        }
    );

    /// <summary>
    /// Three tins stand 0.22 apart with the middle one at the origin. Top is not on a lid: at x
    /// 0.42 and y 0 it lies beside the last tin, which ends near x 0.30.
    /// </summary>
    public static readonly Piece Tins = new(
        "Tins",
        m =>
        {
            ReadOnlySpan<string> colors = ["8A5A8C", "C9A44A", "7A8C86"];
            for (var i = 0; i < 3; i++)
            {
                m.Use(Metal, Steel);
                m.Lathe(i * 0.22 - 0.22, 0, 0, [(0.080, 0), (0.080, 0.17), (0.084, 0.175), (0.070, 0.178), (0, 0.17)], 12);
                m.Use(Satin, colors[i]);
                // The coloured band has a radius of 0.0815 against 0.080 for the tin. At the same
                // radius the two surfaces would coincide.
                m.Lathe(i * 0.22 - 0.22, 0.03, 0, [(0.0815, 0), (0.0815, 0.11)], 12, exact: true);
            }
        }
    )
    {
        Top = (0.42, 0, 0),
    };

    /// <summary>
    /// The iron box fills z 0.09 to 0.59, and the wooden guard around it z 0 to about 0.72. The
    /// solid box follows the guard, with a depth of 0.74 centred at z 0.37, and leaves out the
    /// pipe, which rises to 2.44.
    /// </summary>
    public static readonly Piece SaunaStove = new(
        "SaunaStove",
        m =>
        {
            m.Use(Metal, Iron);
            m.Box(0, 0.10, 0.34, 0.62, 0.60, 0.50, 0.02);
            m.Tube(Curve.Through(3, (0, 0.70, 0.20), (0, 1.5, 0.16), (0, 2.44, 0.14)), 0.06, 9);
            m.Use(Glow, "F0761E");
            m.Box(0, 0.30, 0.59, 0.26, 0.10, 0.004, 0, Faces.Back);
            for (var i = 0; i < 16; i++)
            {
                m.Use(Matt, i % 2 == 0 ? "8C8488" : "74707A");
                // The stones form a grid of four by four: i % 4 picks the column, i / 4 the row,
                // and i % 3 lifts some of them a little. Stone 6 lies at x 0.07, y 0.73 and z
                // 0.29. Each is larger than the spacing, so no gaps open, and its underside sinks
                // into the stove top at 0.70.
                m.Puff(i % 4 * 0.14 - 0.21, 0.73 + i % 3 * 0.03, 0.18 + i / 4 * 0.11, 0.15, 0.11, 0.13, 2.6, 2);
            }
            m.Use(RawWood, Honey);
            foreach (var x in (ReadOnlySpan<double>)[-0.44, 0.44])
                m.Box(x, 0, 0.36, 0.05, 0.72, 0.72, 0.008);
            m.Box(0, 0.62, 0.70, 0.88, 0.06, 0.05, 0.008);
        }
    )
    {
        Solids = [new(0.95, 0.8, 0.74, 0.37)],
    };

    public static readonly Piece Bucket = new(
        "Bucket",
        m =>
        {
            m.Use(RawWood, Honey);
            // The profile climbs the outside, crosses the rim and comes down inside to a floor at
            // 0.04, so the bucket is really hollow.
            m.Lathe(0, 0, 0, [(0.12, 0), (0.15, 0.24), (0.14, 0.24), (0.115, 0.04), (0, 0.04)], 14);
            m.Use(Metal, Brass);
            // The wall widens by 0.03 over a height of 0.24, and the 0.12 * y makes the hoops
            // follow it. At y 0.17 the wall has a radius of 0.141 and the hoop 0.144.
            foreach (var y in (ReadOnlySpan<double>)[0.05, 0.17])
                m.Lathe(0, y, 0, [(0.124 + y * 0.12, 0), (0.128 + y * 0.12, 0.02)], 14, exact: true);
            m.Use(Gloss, "A9D8E4");
            // At this height the inner wall has a radius of about 0.134, so the edge of the water
            // ends hidden within the wood.
            m.Lathe(0, 0.19, 0, [(0.135, 0), (0, 0.001)], 12);
            m.Use(Wood, Oak);
            m.Bar((0.02, 0.16, 0), (0.24, 0.40, 0.05), 0.012, 6);
        }
    );

    /// <summary>A push mower with a red reel, tired of the lawn.</summary>
    public static readonly Piece Mower = new(
        "Mower",
        m =>
        {
            m.Use(Satin, Plum);
            m.Box(0, 0.18, -0.02, 0.44, 0.16, 0.40, 0.04);
            m.Use(Metal, Steel);
            m.Lathe(0, 0.34, -0.02, [(0.11, 0), (0.11, 0.05), (0.05, 0.12), (0, 0.13)], 12);
            foreach (var x in BothSides)
            {
                // The roll lays each wheel on its side, so that its axis points away from the body
                // and the hub is on the outside. The centre is at y 0.10, the same as the radius,
                // so the wheels touch the ground.
                foreach (var z in (ReadOnlySpan<double>)[-0.20, 0.18])
                    using (m.Tipped(x * 0.23, 0.10, z, roll: x * -90))
                    {
                        m.Use(Matt, Soot);
                        m.Lathe(0, 0, 0, [(0.10, 0), (0.10, 0.05), (0.07, 0.06), (0, 0.06)], 14);
                        m.Use(Satin, Mustard);
                        m.Lathe(0, 0.058, 0, [(0.045, 0), (0, 0.010)], 9);
                    }
                // The hubs were drawn last, in another material, so the handle tubes need steel
                // again.
                m.Use(Metal, Steel);
                m.Tube(Curve.Through(3, (x * 0.18, 0.26, -0.18), (x * 0.20, 0.62, -0.55), (x * 0.20, 0.98, -0.92)), 0.015, 6);
            }
            m.Use(Matt, Soot);
            m.Bar((-0.21, 0.98, -0.92), (0.21, 0.98, -0.92), 0.020, 7);
            m.Use(Fabric, Bottle);
            m.Puff(0, 0.34, -0.42, 0.40, 0.28, 0.34, 4, 3);
        }
    )
    {
        // The solid box spans z -0.525 to 0.325. It covers the body and leaves out the far end of
        // the handles at z -0.92. Top lies just above the engine cover, which ends at 0.47.
        Solids = [new(0.5, 0.45, 0.85, -0.1)],
        Top = (0, 0.48, 0),
    };

    public static readonly Piece Kennel = new(
        "Kennel",
        m =>
        {
            m.Use(RawWood, Pine);
            // The front is a wall with a doorway and a gable plate on top. The back repeats both
            // without the doorway, so the two outlines must stay the same for the roof to fit.
            using (m.At(0, 0, 0.55))
            {
                m.Wall(-0.5, 0.5, 0, 0.72, [new(-0.24, 0, 0.24, 0.52)]);
                m.Plate([(-0.5, 0.72), (0.5, 0.72), (0, 1.10)], -0.02, 0, 0);
                m.Use(Satin, Ivory);
                // The path goes up one side of the doorway, over the top and down the other. It is
                // not closed, because a closed path would put a bar across the threshold.
                m.Frame(
                    [(0.24, 0), (0.24, 0.40), (0.12, 0.52), (-0.12, 0.52), (-0.24, 0.40), (-0.24, 0)],
                    [(0, -0.03), (0, 0.02), (0.05, 0.02), (0.055, 0)],
                    closed: false
                );
            }
            m.Use(RawWood, Pine);
            // Walls face the positive z of their frame, so the back is turned by 180 degrees to
            // look outwards. The sides are turned by 90 degrees either way for the same reason.
            using (m.At(0, 0, -0.55, yaw: 180))
            {
                m.Wall(-0.5, 0.5, 0, 0.72, []);
                m.Plate([(-0.5, 0.72), (0.5, 0.72), (0, 1.10)], -0.02, 0, 0);
            }
            foreach (var side in BothSides)
            {
                m.Use(RawWood, Pine);
                using (m.At(side * 0.5, 0, 0, yaw: side * 90))
                    m.Wall(-0.55, 0.55, 0, 0.72, []);
                m.Use(RoofTiles, Shutter);
                // The outer frame sits at the eaves and turns to the side; the inner one tilts the
                // plate about that edge. The gable rises 0.38 over 0.5, a slope of 0.76 or about
                // 37 degrees. The plate starts out upright, hence the minus 90. Its length of 0.78
                // covers 0.62 sideways, so the two halves just cross at the ridge. A change to the
                // gable needs a new slope here.
                using (m.Tipped(side * 0.60, 0.66, 0, yaw: side * 90))
                using (m.Tipped(0, 0, 0, pitch: Math.Atan(0.76) * 180 / Math.PI - 90))
                    m.Plate([(-0.68, 0), (0.68, 0), (0.68, 0.78), (-0.68, 0.78)], 0, 0.05, 0.008, hasBack: true);
            }
            // A dark wall 0.45 behind the doorway closes the view, so nobody sees the insides of
            // the other walls.
            m.Use(Matt, Soot);
            using (m.At(0, 0, 0.1))
                m.Wall(-0.48, 0.48, 0, 0.7, []);
            m.Use(Gloss, Tomato);
            m.Lathe(0.62, 0, 0.80, [(0.13, 0), (0.11, 0.08), (0.10, 0.08), (0.09, 0.03), (0, 0.03)], 14);
        }
    )
    {
        // The solid box holds the kennel alone. The bowl stands in front of it, and Top lies
        // within the bowl, just above its floor at 0.03.
        Solids = [new(1.06, 1.0, 1.12)],
        Top = (0.62, 0.05, 0.8),
    };

    /// <summary>A scarecrow in her old cardigan. The birds respect it.</summary>
    public static readonly Piece Scarecrow = new(
        "Scarecrow",
        m =>
        {
            m.Use(RawWood, Bark);
            m.Bar((0, 0, 0), (0, 1.5, 0), 0.025, 6);
            m.Bar((-0.55, 1.16, 0), (0.55, 1.16, 0), 0.020, 6);
            m.Use(Fabric, "2F8F86");
            // A lathe makes round shapes, so the cardigan is squeezed to 0.62 of its depth to look
            // like a body. The arms come after the using and keep their round section.
            using (m.Stretched(1, 1, 0.62))
                m.Lathe(0, 0.62, 0, [(0.25, 0), (0.20, 0.30), (0.20, 0.52), (0.07, 0.62)], 12, static a => 1 + 0.05 * Math.Cos(a * 5));
            foreach (var x in BothSides)
                m.Tube(
                    Curve.Through(3, (x * 0.16, 1.15, 0), (x * 0.32, 1.16, 0), (x * 0.50, 1.12, 0)),
                    0.062,
                    7,
                    swell: static t => 1 + 0.2 * t
                );
            m.Use(Fabric, "70405F");
            // The skirt ends at 0.64 and the cardigan starts at 0.62, so the overlap hides the
            // seam.
            m.Lathe(0, 0.28, 0, [(0.30, 0), (0.17, 0.36)], 14, static a => 1 + 0.05 * Math.Cos(a * 8));
            m.Use(Fabric, OldLace);
            m.Ball(0, 1.42, 0, 0.26, 4);
            m.Use(Matt, HerHair);
            m.Ball(0, 1.60, -0.02, 0.15, 3);
            m.Use(Gloss, Tomato);
            // The head has a radius of 0.13. The rings of the glasses lie at z 0.118 to 0.135, so
            // they sit around its foremost point.
            foreach (var x in (ReadOnlySpan<double>)[-0.055, 0.055])
                m.Frame(Curve.Oval(x, 1.44, 0.07, 0.06, 10), [(0, 0.120), (0, 0.135), (0.012, 0.135), (0.014, 0.118)], round: true);
            m.Use(Matt, Mustard);
            foreach (var x in BothSides)
                for (var i = 0; i < 4; i++)
                    m.Bar((x * 0.54, 1.12, 0), (x * 0.64, 1.06 + i * 0.04, i * 0.02 - 0.03), 0.005, 3);
        }
    )
    {
        // The box covers the body only, and the arms reach out beyond it on both sides.
        Solids = [new(0.3, 1.5, 0.3)],
    };

    /// <summary>A wheelbarrow full of soil, and in everybody's way.</summary>
    public static readonly Piece Wheelbarrow = new(
        "Wheelbarrow",
        m =>
        {
            m.Use(Satin, Bottle);
            // The tray is turned so that a side, and not a corner, faces the handles.
            using (m.At(0, 0, 0, yaw: 45))
                m.Lathe(0, 0.30, 0, [(0.24, 0), (0.42, 0.26), (0.40, 0.26), (0.23, 0.03), (0, 0.03)], 4, exact: true);
            m.Use(Wood, Oak);
            foreach (var x in BothSides)
            {
                // The shafts start beside the wheel's axle, at the same height of 0.16, and rise
                // backwards to the grips. The legs below them end at y 0.
                m.Bar((x * 0.10, 0.16, 0.48), (x * 0.30, 0.48, -0.88), 0.020, 6);
                m.Bar((x * 0.22, 0.34, -0.25), (x * 0.24, 0, -0.30), 0.018, 6);
            }
            // The roll points the wheel's axis along x. The wheel is 0.06 thick and starts at x
            // -0.03, so it is centred between the shafts.
            using (m.Tipped(-0.03, 0.16, 0.50, roll: -90))
            {
                m.Use(Matt, Soot);
                m.Lathe(0, 0, 0, [(0.10, 0.015), (0.10, 0), (0.16, 0), (0.16, 0.06), (0.10, 0.06), (0.10, 0.045)], 14, exact: true);
                m.Use(Satin, Bottle);
                m.Lathe(0, 0, 0, [(0, 0.005), (0.03, 0.005), (0.04, 0.015), (0.10, 0.015)], 14, exact: true);
                // This second disc mirrors the first about the middle of the wheel at 0.03. Its
                // profile runs from the rim to the centre, the other way round, so that it faces
                // outwards too.
                m.Lathe(0, 0, 0, [(0.10, 0.045), (0.04, 0.045), (0.03, 0.055), (0, 0.055)], 14, exact: true);
            }
            m.Use(Soil);
            // A tray with four sides has its corners at the radius, so its inner sides are only
            // about 0.28 from the middle. The soil reaches 0.27 and stays inside.
            m.Puff(0, 0.55, 0, 0.54, 0.18, 0.54, 3, 3);
        }
    )
    {
        Solids = [new(0.6, 0.55, 0.9)],
    };

    /// <summary>Her gnomes stand in a line, sorted by height, and look straight ahead.</summary>
    public static Piece Gnome(double size, Color coat) =>
        new(
            $"Gnome {size:0.0}",
            m =>
            {
                // The frame scales the whole mesh, so all measures inside are for a gnome of size
                // 1, about 0.515 tall with the hat.
                using (m.At(0, 0, 0, scale: size))
                {
                    m.Use(Gloss, Soot);
                    foreach (var x in (ReadOnlySpan<double>)[-0.045, 0.045])
                        m.Puff(x, 0.025, 0.015, 0.07, 0.05, 0.12, 3, 3);
                    m.Use(Satin, coat);
                    m.Lathe(0, 0.04, 0, [(0.09, 0), (0.115, 0.05), (0.10, 0.16), (0.05, 0.21)], 14);
                    foreach (var x in BothSides)
                        m.Tube(Curve.Through(3, (x * 0.075, 0.215, 0), (x * 0.125, 0.15, 0.01), (x * 0.115, 0.08, 0.02)), 0.028, 7);
                    m.Use(Satin, "F0C4A0");
                    m.Ball(0, 0.285, 0, 0.125, 4);
                    m.Ball(0, 0.285, 0.068, 0.034, 3);
                    m.Use(Matt, Ivory);
                    m.Puff(0, 0.225, 0.045, 0.12, 0.13, 0.06, 2.6, 4);
                    m.Use(Gloss, Soot);
                    foreach (var x in (ReadOnlySpan<double>)[-0.024, 0.024])
                        m.Ball(x, 0.305, 0.056, 0.013, 2);
                    m.Use(Satin, Plum);
                    m.Lathe(0, 0.315, -0.005, [(0.072, 0), (0.066, 0.03), (0.030, 0.12), (0, 0.20)], 12);
                }
            }
        )
        {
            // The solid box is outside the scaled frame and has to be multiplied by hand. A size
            // of 2 gives 0.48 by 1.0 by 0.48.
            Solids = [new(0.24 * size, 0.5 * size, 0.24 * size)],
        };

    /// <summary>Birds may bathe on Tuesdays.</summary>
    public static readonly Piece BirdBath = new(
        "Bird bath",
        m =>
        {
            m.Use(Matt, Sandstone);
            m.Lathe(
                0,
                0,
                0,
                [
                    (0.22, 0),
                    (0.21, 0.05),
                    (0.08, 0.12),
                    (0.065, 0.40),
                    (0.10, 0.62),
                    (0.34, 0.70),
                    (0.37, 0.76),
                    (0.33, 0.76),
                    (0.10, 0.71),
                    (0, 0.70),
                ],
                18
            );
            m.Use(Gloss, "9CCFE0");
            // The bowl's inner side has a radius of about 0.26 at this height. The water is wider,
            // so its edge is hidden in the stone.
            m.Lathe(0, 0.745, 0, [(0.32, 0), (0, 0.001)], 18);
            m.Use(Satin, "6E8CB4");
            m.Puff(0.30, 0.815, 0, 0.10, 0.085, 0.13, 2.2, 4);
            m.Ball(0.30, 0.875, 0.05, 0.065, 3);
            m.Use(Gloss, Mustard);
            m.Lathe(0.30, 0.872, 0.085, [(0.010, 0), (0, 0.012)], 5, exact: true);
        }
    )
    {
        Solids = [new(0.6, 0.78, 0.6)],
    };

    /// <summary>Hoops, balls and a mallet, laid out with a ruler. Nobody has ever been allowed to play.</summary>
    public static readonly Piece Croquet = new(
        "Croquet",
        m =>
        {
            m.Use(Satin, Ivory);
            // One hoop stands at each corner of a square and one in the middle, turned by 90
            // degrees. Their tubes need no caps, as both ends stand on the ground.
            foreach (
                var (x, z, yaw) in (ReadOnlySpan<(double, double, double)>)
                    [(-1.6, -1.6, 0), (1.6, -1.6, 0), (0, 0, 90), (-1.6, 1.6, 0), (1.6, 1.6, 0)]
            )
                using (m.At(x, 0, z, yaw))
                    m.Tube(
                        Curve.Line((-0.16, 0, 0), (-0.16, 0.27, 0), (-0.12, 0.33, 0), (0.12, 0.33, 0), (0.16, 0.27, 0), (0.16, 0, 0)),
                        0.014,
                        5,
                        capped: false
                    );
            m.Use(Wood, Honey);
            m.Bar((0, 0, 2.9), (0, 0.5, 2.9), 0.022, 7);
            ReadOnlySpan<Color> colors = [Tomato, Sun, SkyBlue, Soot];
            // Each colour appears twice, as a ring on the post and as a ball. The rings climb from
            // 0.28 to 0.47 on a post 0.5 tall, so a fifth colour would go over its end.
            for (var i = 0; i < colors.Length; i++)
            {
                m.Use(Gloss, colors[i]);
                m.Lathe(0, 0.28 + i * 0.05, 2.9, [(0.025, 0), (0.025, 0.04)], 7, exact: true);
                m.Ball(-0.5 + i * 0.16, 0.05, 2.4, 0.1, 2);
            }
            m.Use(Wood, Honey);
            m.Bar((0.5, 0.03, 2.2), (1.35, 0.07, 2.45), 0.012, 6);
            m.Use(Gloss, Plum);
            // The middle of the head is at x 1.35 and z 2.45, where the handle ends, and the two
            // meet at nearly a right angle.
            m.Bar((1.3, 0.06, 2.6), (1.4, 0.06, 2.3), 0.055, 10);
        }
    );

    /// <summary>A round bed of flowers, sorted by colour, with a rim of stones.</summary>
    public static readonly Piece RoundBed = new(
        "Round bed",
        m =>
        {
            m.Use(Soil);
            m.Lathe(0, 0.02, 0, [(0.95, 0), (0.5, 0.09), (0, 0.12)], 20);
            m.Use(Matt, Sandstone);
            // Eighteen stones take 20 degrees each. The yaw falls as the angle grows, which keeps
            // the long side of every stone along the rim. On a circle of radius 1 each has 0.349
            // of room and is 0.33 wide.
            for (var i = 0; i < 18; i++)
                using (m.At(Math.Cos(i * Math.Tau / 18), 0, Math.Sin(i * Math.Tau / 18), 90 - i * 20))
                    m.Box(0, 0, 0, 0.33, 0.10, 0.14, 0.025, Faces.Bottom);
            for (var i = 0; i < 46; i++)
            {
                // The square root spreads the flowers evenly over the area; without it they would
                // crowd the middle. Each turns about 137.5 degrees on from the last, so they do
                // not line up in spokes. The reach goes from 0.12 to 0.89, inside the stones,
                // which begin at 0.93.
                double reach = 0.12 + 0.78 * Math.Sqrt(i / 46.0),
                    turn = i * 2.399,
                    x = Math.Cos(turn) * reach,
                    z = Math.Sin(turn) * reach,
                    top = 0.30 - reach * 0.08 + i % 3 * 0.03;
                m.Use(Surfaces.Leaf, Leaves[i % 4]);
                m.Tube(Curve.Line((x, 0.05, z), (x, top, z)), 0.007, 3, capped: false);
                m.Leaves(2, 0.13, (_, _) => (new((float)x, 0.09f, (float)z), Vector3.UnitY), Leaves);
                // Colours depend on the distance from the middle, which makes rings: flowers 0 to
                // 5, then 6 to 23, then 24 to 45.
                m.Use(
                    Matt,
                    reach < 0.4 ? "B45CC0"
                        : reach < 0.68 ? Gold
                        : Ivory
                );
                m.Ball(x, top + 0.02, z, 0.085, 2);
            }
        }
    )
    {
        // The corners of this square are 1.06 from the middle, so it stays within the outer edge
        // of the round rim.
        Solids = [new(1.5, 0.12, 1.5)],
    };
}
