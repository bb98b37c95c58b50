/*
 * Builds the furniture of a kitchen, partly as plain pieces and partly as scene objects with doors
 * that move. Counter, the tap parts, Stove and Dresser are pieces that the caller places; Counter
 * calls Basin when it is given a sink. Fridge and WallCupboard place a shared body against a wall
 * through Site and then hang shared door pieces on it with Site.Leaf, so the hinge positions there
 * must agree with the measurements in the bodies and doors. Pieces stand with their back at z = 0
 * and face positive z.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What a kitchen is made of: cupboards under an oak top, stove, sink, fridge.</summary>
static class KitchenUnits
{
    /// <summary>
    /// The height of the worktop's surface and the depth of the cupboards, on which both Counter
    /// and Basin base their measurements.
    /// </summary>
    public const double Top = 0.88,
        Depth = 0.60;

    /// <summary>A row of cupboards with drawers above the doors.</summary>
    public static Piece Counter(string name, double width, double sink = double.NaN) =>
        new(
            name,
            m =>
            {
                // The sink is given as the x of its centre. Zero is a valid place, the middle, so
                // NaN stands for no sink; it needs IsNaN, because NaN compares unequal even to
                // itself.
                var hasSink = !double.IsNaN(sink);
                m.Use(Satin, Cupboard);
                // The body ends at 0.84, the underside of the worktop, and its front is at Depth -
                // 0.05, where the panels are put on.
                m.Box(0, 0.09, Depth / 2 - 0.02, width, Top - 0.13, Depth - 0.06, 0.004, Faces.Back | Faces.Top);
                m.Use(Matt, DarkPlum);
                m.Box(0, 0, Depth / 2 - 0.05, width - 0.02, 0.09, Depth - 0.12, 0, Faces.Back | Faces.UpDown);
                // A door is about 0.52 wide, and a narrow counter still gets one. For a width of
                // 1.6 this gives 3 doors at a pitch of 0.533, each 0.509 wide after the margins of
                // 0.012.
                var doors = Math.Max(1, (int)Math.Round(width / 0.52));
                for (var i = 0; i < doors; i++)
                {
                    double left = -width / 2 + i * width / doors + 0.012,
                        right = -width / 2 + (i + 1) * width / doors - 0.012;
                    m.Use(Satin, Cupboard);
                    using (m.At(0, 0, Depth - 0.05))
                    {
                        m.Panel(left, 0.11, right, 0.63);
                        m.Panel(left, 0.655, right, Top - 0.05);
                    }
                    // Door knobs alternate between right and left, so neighbouring doors form
                    // pairs that open from the middle. The drawer's knob is centred instead.
                    m.Knob(i % 2 == 0 ? right - 0.05 : left + 0.05, 0.56, Depth - 0.04, 0.016);
                    m.Knob((left + right) / 2, 0.745, Depth - 0.038, 0.016);
                }
                m.Use(Wood, Oak);
                if (!hasSink)
                    m.Box(0, Top - 0.04, Depth / 2 + 0.01, width, 0.04, Depth + 0.02, 0.010, Faces.Back);
                else
                {
                    // The worktop is cut into two slabs that leave a gap of 0.68 for the basin.
                    // With a width of 2 and a sink at 0.2, they run from -1 to -0.14 and from 0.54
                    // to 1. The sink must be more than 0.34 from both ends, or a slab's width
                    // would be zero or negative.
                    double left = sink - 0.34,
                        right = sink + 0.34;
                    m.Box(
                        (-width / 2 + left) / 2,
                        Top - 0.04,
                        Depth / 2 + 0.01,
                        left + width / 2,
                        0.04,
                        Depth + 0.02,
                        0.010,
                        Faces.Back | Faces.Right
                    );
                    m.Box(
                        (width / 2 + right) / 2,
                        Top - 0.04,
                        Depth / 2 + 0.01,
                        width / 2 - right,
                        0.04,
                        Depth + 0.02,
                        0.010,
                        Faces.Back | Faces.Left
                    );
                    // Closes the worktop behind the basin, from the wall to 0.09, where the
                    // basin's back begins.
                    m.Box(sink, Top - 0.04, 0.045, 0.68, 0.04, 0.09, 0.004, Faces.Back | Faces.Ends);
                    Basin(m, sink);
                }
                // A strip of tiles on the wall behind the worktop.
                m.Use(WallTiles);
                m.Box(0, Top, 0.008, width, 0.15, 0.016, 0.004, Faces.Back | Faces.Bottom | Faces.Ends);
            }
        )
        {
            Solids = [new(width, Top, Depth, Depth / 2)],
            Top = (width * 0.3, Top, Depth * 0.55),
        };

    /// <summary>A deep white sink whose front can be seen between the cupboards.</summary>
    static void Basin(MeshBuilder m, double x)
    {
        // The rim stands 0.012 above the worktop and the front 0.015 beyond its edge, so the
        // porcelain never shares a plane with the oak.
        const double Rim = Top + 0.012,
            Wall = 0.035,
            Front = Depth + 0.035,
            Back = 0.09;
        m.Use(Gloss, Porcelain);
        m.Box(x, Rim - 0.26, Front - Wall / 2, 0.68, 0.26, Wall, 0.012);
        m.Box(x, Rim - 0.26, Back + Wall / 2, 0.68, 0.26, Wall, 0.010);
        // The side walls are 0.02 shorter than the basin, so their ends are buried in the front
        // and back walls rather than level with the outside.
        foreach (var side in BothSides)
            m.Box(x + side * (0.34 - Wall / 2), Rim - 0.26, (Front + Back) / 2, Wall, 0.26, Front - Back - 0.02, 0.010);
        m.Box(x, Rim - 0.26, (Front + Back) / 2, 0.66, 0.05, Front - Back - 0.02, 0.002);
        m.Use(Metal, Steel);
        // The basin's floor ends 0.21 below the rim, and the drain starts 0.001 above that to stay
        // visible.
        m.Lathe(x, Rim - 0.209, 0.35, [(0.035, 0), (0.030, 0.003), (0, 0.002)], 12);
    }

    /// <summary>The tap behind the basin. Its handles and the water are separate pieces.</summary>
    public static readonly Piece Tap = new(
        "Tap",
        m =>
        {
            m.Use(Metal, Brass);
            m.Lathe(0, 0, 0, [(0.034, 0), (0.030, 0.010), (0.016, 0.020), (0.016, 0.14)], 12);
            // The pipe starts inside the column, which is 0.14 high, and ends inside the outlet
            // drawn next, so neither open end can be seen.
            m.Tube(Curve.Through(5, (0, 0.13, 0), (0, 0.25, 0.01), (0, 0.30, 0.08), (0, 0.26, 0.16), (0, 0.21, 0.17)), 0.014, 8);
            m.Lathe(0, 0.185, 0.17, [(0.017, 0), (0.017, 0.030), (0.012, 0.034)], 9);
        }
    );

    /// <summary>
    /// Both handles are one piece, centred on the same origin as the tap, so they turn or move
    /// together.
    /// </summary>
    public static readonly Piece TapHandles = new(
        "Handles",
        m =>
        {
            foreach (var x in (ReadOnlySpan<double>)[-0.11, 0.11])
            {
                m.Use(Metal, Brass);
                m.Lathe(x, 0, 0, [(0.022, 0), (0.018, 0.010), (0.010, 0.020), (0.010, 0.060)], 9);
                for (var i = 0; i < 4; i++)
                {
                    // Four spokes a quarter turn apart make a cross in the horizontal plane.
                    var (s, c) = Math.SinCos(i * Math.Tau / 4);
                    m.Bar((x, 0.062, 0), (x + c * 0.034, 0.062, s * 0.034), 0.007, 5);
                }
                // The left handle gets a red button and the right one a blue button.
                m.Use(Gloss, x < 0 ? Tomato : SkyBlue);
                m.Ball(x, 0.068, 0, 0.018, 2);
            }
        }
    );

    /// <summary>
    /// The jet is built round its own axis, while the tap's outlet is at z = 0.17, so it has to be
    /// placed that far forward. At the tap's height it ends at 0.18, just under the outlet at
    /// 0.185.
    /// </summary>
    public static readonly Piece Water = new(
        "Water",
        m =>
        {
            m.Use(Gloss, SkyBlue);
            m.Lathe(0, -0.22, 0, [(0.04, 0), (0.016, 0.02), (0.011, 0.40)], 7);
        }
    );

    /// <summary>A plum enamel stove with an oven and a rail for the cloth.</summary>
    public static readonly Piece Stove = new(
        "Stove",
        m =>
        {
            // Local measurements, since the stove is deeper and higher than the counters beside
            // it.
            const double Width = 0.86,
                Deep = 0.64,
                High = 0.90;
            m.Use(Gloss, Plum);
            m.Box(0, 0.08, Deep / 2, Width, High - 0.08, Deep, 0.020, Faces.Back);
            m.Use(Gloss, Soot);
            m.Box(0, High, Deep / 2, Width + 0.02, 0.03, Deep + 0.02, 0.008);
            // The feet are 0.08 high, which is the gap left under the body.
            foreach (var x in (ReadOnlySpan<double>)[-0.36, 0.36])
            foreach (var z in (ReadOnlySpan<double>)[0.07, Deep - 0.08])
                m.Lathe(x, 0, z, [(0.020, 0), (0.036, 0.03), (0.026, 0.08)], 8);
            foreach (
                var (x, z, size) in (ReadOnlySpan<(double, double, double)>)
                    [(-0.21, 0.18, 0.090), (0.21, 0.18, 0.110), (-0.21, 0.46, 0.110), (0.21, 0.46, 0.090)]
            )
            {
                m.Use(Metal, Iron);
                // The profile goes from the rim inwards: a raised ring, a groove 0.006 deep
                // between 0.80 and 0.50 of the radius, and a raised disc in the middle.
                m.Lathe(
                    x,
                    High + 0.03,
                    z,
                    [
                        (size, 0),
                        (size, 0.010),
                        (size * 0.82, 0.010),
                        (size * 0.80, 0.004),
                        (size * 0.5, 0.004),
                        (size * 0.48, 0.010),
                        (0, 0.010),
                    ],
                    16
                );
            }
            // A slightly lighter plum sets the oven door off from the body.
            m.Use(Gloss, Plum * 1.15f);
            m.Box(0, 0.17, Deep, 0.70, 0.46, 0.030, 0.012, Faces.Back);
            m.Use(Gloss, "2E2630");
            m.Plate(Curve.Oval(0, 0.40, 0.44, 0.24, 20, 0.4), Deep + 0.02, Deep + 0.036, 0.003, round: true);
            m.Use(Metal, Brass);
            m.Bar((-0.32, 0.67, Deep + 0.055), (0.32, 0.67, Deep + 0.055), 0.011, 7);
            foreach (var x in (ReadOnlySpan<double>)[-0.30, 0.30])
                m.Bar((x, 0.67, Deep), (x, 0.67, Deep + 0.055), 0.008, 5);
            for (var i = 0; i < 5; i++)
                m.Knob(-0.28 + i * 0.14, 0.79, Deep + 0.002, 0.022);
            m.Use(Gingham);
            // The cloth starts just above the top of the rail and hangs in front of it. Its z must
            // change along with the rail's, which depends on Deep.
            m.Sheet(
                8,
                4,
                static (u, v) => new((float)(0.08 + u * 0.22), (float)(0.685 - v * 0.34), (float)(0.71 + 0.008 * Math.Sin(u * 15))),
                0.22,
                0.34,
                flipped: true
            );
            m.Use(Metal, Brass);
            // The splashback is 0.16 high, so the crest on it starts at High + 0.19.
            m.Box(0, High + 0.03, 0.02, Width, 0.16, 0.03, 0.008, Faces.Back);
            m.Crest(0, High + 0.19, 0.60, 0.10, 0.02, 0.01);
        }
    )
    {
        // Top is the surface of the front right ring: 0.90 + 0.03 + 0.010 = 0.94.
        Solids = [new(0.88, 0.93, 0.66, 0.33)],
        Top = (0.21, 0.94, 0.46),
    };

    /// <summary>A round lilac fridge. The hinge of its door lies on its side, so the door opens by a roll of -90.</summary>
    public static SceneObject Fridge(Site site, double side, double along, string name, double size = 1)
    {
        // The size only chooses between two ready-made bodies, but the hinge below is worked out
        // from it. So pass 1 or 0.62, the sizes the pieces are built in; another value would put
        // the door out of line with the body.
        var thing = site.Against(side, size < 1 ? small : large, along, name: name);
        double width = 0.76 * size,
            height = 1.62 * size,
            depth = 0.56 * size;
        // The hinge is at the lower left front edge. The pitch of -90 stands up a door that was
        // modelled lying down, and the solid is given in that lying position, thin in y and long
        // in z. The small fridge's door has no solid.
        Site.Leaf(
            thing,
            "Hinge",
            (size < 1 ? smallDoor : largeDoor).Mesh,
            -width / 2,
            0.08,
            depth,
            size < 1 ? null : new(width / 2, -0.08, height / 2, width, 0.07, height),
            pitch: -90
        );
        return thing;
    }

    /// <summary>
    /// Built once and shared by the fridges, in the two sizes that Fridge chooses from.
    /// </summary>
    static readonly Piece large = FridgeBody("Fridge", 1),
        small = FridgeBody("Drinks fridge", 0.62),
        largeDoor = FridgeDoor(1),
        smallDoor = FridgeDoor(0.62);

    /// <summary>
    /// For the large body, the solids are a back, two sides and five thin boards, with the front
    /// left open for the door; the small one is a single block. Top is a point just above the
    /// middle shelf, at 0.925 for size 1, where the shelf's surface is at 0.922.
    /// </summary>
    static Piece FridgeBody(string name, double size) =>
        new(
            name,
            m =>
            {
                double width = 0.76 * size,
                    height = 1.62 * size,
                    depth = 0.56 * size;
                m.Use(Gloss, Lilac);
                const double Wall = 0.045;
                m.Box(0, 0.08, 0.02, width, height, 0.04, 0.010, Faces.Back);
                foreach (var x in BothSides)
                    m.Box(x * (width - Wall) / 2, 0.08, depth / 2, Wall, height, depth, 0.020);
                m.Box(0, 0.08, depth / 2, width - 0.02, Wall, depth, 0.010);
                m.Box(0, 0.08 + height - Wall, depth / 2, width - 0.01, Wall + 0.008, depth, 0.020);
                foreach (var x in (ReadOnlySpan<double>)[-0.30, 0.30])
                    m.Lathe(x * size, 0, depth - 0.08, [(0.022, 0), (0.030, 0.085)], 8);
                m.Use(Gloss, Ivory);
                // An ivory lining just in front of the lilac back, so the inside has a different
                // colour from the outside.
                m.Box(0, 0.13, 0.045, width - 2 * Wall, height - 0.09, 0.01, 0, Faces.Back);
                for (var i = 1; i < 4; i++)
                {
                    // For size 1 the shelves are at 0.505, 0.91 and 1.315. Bottles and jars keep
                    // their full height in the small fridge, where the spacing of 0.251 still
                    // leaves room for a bottle of 0.172.
                    var y = 0.10 + i * height / 4;
                    m.Use(Satin, "DCE8EE");
                    m.Box(0, y, depth / 2, width - 2 * Wall, 0.012, depth - 0.06, 0.003);
                    m.Use(Gloss, Porcelain);
                    m.Lathe(-0.18 * size, y + 0.012, depth * 0.5, [(0.034, 0), (0.034, 0.11), (0.015, 0.15), (0.016, 0.17), (0, 0.172)], 9);
                    m.Use(Gloss, i == 2 ? Lime : Mustard);
                    m.Lathe(0.05 * size, y + 0.012, depth * 0.55, [(0.040, 0), (0.042, 0.08), (0.030, 0.09), (0, 0.10)], 9);
                    m.Use(Matt, i == 1 ? Gold : "A8C66A");
                    m.Ball(0.19 * size, y + 0.055, depth * 0.5, 0.09 * size);
                }
            }
        )
        {
            // The large fridge is hollow, because levels put things into it.
            Solids =
                size < 1
                    ? [new(0.76 * size, 1.74 * size, 0.56 * size, 0.28 * size)]
                    :
                    [
                        new(0, 0, 0.03 * size, 0.78 * size, 1.74 * size, 0.06 * size),
                        new(-0.36 * size, 0, 0.27 * size, 0.06 * size, 1.74 * size, 0.54 * size),
                        new(0.36 * size, 0, 0.27 * size, 0.06 * size, 1.74 * size, 0.54 * size),
                        .. Enumerable
                            .Range(0, 5)
                            .Select(i => new Solid(0, 0.09 + i * 0.4 * size, 0.27 * size, 0.78 * size, 0.02, 0.54 * size)),
                    ],
            Top = (0, 0.10 + 1.62 * size / 2 + 0.015, 0.34 * size),
        };

    /// <summary>
    /// The hinge is the origin: the door extends from x = 0 to its width, with the handle near the
    /// far edge.
    /// </summary>
    static Piece FridgeDoor(double size) =>
        new(
            $"Fridge door {size}",
            m =>
            {
                double width = 0.76 * size,
                    height = 1.62 * size;
                // The door is built lying down, because its hinge lies on its side and stands it up.
                using (m.Tipped(0, 0, 0, pitch: 90))
                {
                    m.Use(Gloss, Lilac);
                    m.Puff(width / 2, height / 2, 0.040, width - 0.004, height, 0.085, 11, 4);
                    m.Use(Metal, Steel);
                    // The handle's ends lie in the door and its middle stands off by 0.04, so it
                    // looks attached.
                    m.Tube(
                        Curve.Through(
                            3,
                            (width - 0.08, height * 0.48, 0.080),
                            (width - 0.08, height * 0.50, 0.120),
                            (width - 0.08, height * 0.62, 0.120),
                            (width - 0.08, height * 0.64, 0.080)
                        ),
                        0.012,
                        6
                    );
                    m.Box(width / 2, height * 0.84, 0.080, 0.20 * size, 0.022, 0.006, 0.002, Faces.Back);
                    // Only the large door carries a picture. Returning from inside the using block
                    // still ends the tilt.
                    if (size < 1)
                        return;
                    m.Use(Paintings.Material);
                    // The picture lies just in front of the door, whose surface is at 0.040 +
                    // 0.085 / 2 = 0.0825. The magnet sits near its upper edge.
                    m.Picture(width * 0.40, height * 0.62, 0.0845, 0.17, 0.17, Paintings.ChildsVorla);
                    m.Use(Gloss, Tomato);
                    m.Ball(width * 0.40, height * 0.665, 0.086, 0.022, 2);
                }
            }
        );

    /// <summary>A wall cupboard over a worktop, with two doors that open like a wardrobe's.</summary>
    public static SceneObject WallCupboard(Site site, double side, double along, double y, string name)
    {
        var thing = site.Against(side, wallCupboard, along, y, name);
        // The two hinges are at the outer front edges of the body. The first door extends to the
        // right of its hinge and the second to the left, which leaves a gap of about 0.007 in the
        // middle.
        Site.Leaf(thing, "Hinge", wallDoor.Mesh, -0.39, 0.02, 0.31);
        Site.Leaf(thing, "Hinge2", wallDoor2.Mesh, 0.39, 0.02, 0.31);
        return thing;
    }

    /// <summary>
    /// The whole cupboard is one solid, and Top is on the middle shelf, at 0.31 + 0.02.
    /// </summary>
    static readonly Piece wallCupboard = new(
        "Wall cupboard",
        m =>
        {
            m.Use(Satin, Cupboard);
            m.Box(0, 0, 0.008, 0.80, 0.64, 0.016, 0, Faces.Back);
            foreach (var x in BothSides)
                m.Box(x * 0.39, 0, 0.155, 0.02, 0.64, 0.31, 0.003, Faces.Back);
            foreach (var y in (ReadOnlySpan<double>)[0, 0.31, 0.62])
                m.Box(0, y, 0.155, 0.76, 0.02, 0.30, 0.002, Faces.Back | Faces.Ends);
            m.Box(0, 0.64, 0.175, 0.86, 0.035, 0.36, 0.010, Faces.Back);
            for (var i = 0; i < 4; i++)
            {
                // The colour holds for both the jar on the lower shelf and the bowl above it.
                m.Use(Gloss, i % 2 == 0 ? Porcelain : Bottle);
                m.Lathe(
                    -0.26 + i * 0.17,
                    0.02,
                    0.16,
                    [(0.030, 0), (0.050, 0.02), (0.052, 0.10), (0.040, 0.12), (0.042, 0.14), (0, 0.15)],
                    9
                );
                m.Lathe(-0.24 + i * 0.16, 0.33, 0.16, [(0.050, 0), (0.055, 0.07), (0.052, 0.07), (0, 0.02)], 9);
            }
        }
    )
    {
        Solids = [new(0.82, 0.66, 0.33, 0.165)],
        Top = (0, 0.33, 0.16),
    };

    /// <summary>
    /// The two doors differ in which side of the hinge they lie on and where the knob is: at 0.33
    /// on the first and at -0.388 + 0.055 = -0.333 on the second, so both knobs are near the middle
    /// of the cupboard.
    /// </summary>
    static readonly Piece wallDoor = new("Wall door", static m => WallDoor(m, 0, 0.33)),
        wallDoor2 = new("Second wall door", static m => WallDoor(m, -0.388, 0.055));

    /// <summary>
    /// Draws a door from left to left + 0.388 with the hinge at x = 0, so left is 0 for a door
    /// hinged on its left and -0.388 for one hinged on its right.
    /// </summary>
    static void WallDoor(MeshBuilder m, double left, double knob)
    {
        m.Use(Satin, Cupboard);
        m.Box(left + 0.194, 0, 0.011, 0.385, 0.60, 0.022, 0.004);
        using (m.At(left, 0, 0.022))
            m.Panel(0.03, 0.04, 0.358, 0.56);
        m.Knob(left + knob, 0.08, 0.022, 0.015);
    }

    /// <summary>A dresser, with plates on display above and doors below.</summary>
    public static readonly Piece Dresser = new(
        "Dresser",
        m =>
        {
            const double Width = 1.30;
            m.Use(Satin, Cupboard);
            m.Box(0, 0.06, 0.22, Width, 0.76, 0.42, 0.008, Faces.Back | Faces.Top);
            m.Box(0, 0, 0.20, Width - 0.06, 0.06, 0.38, 0, Faces.Back | Faces.UpDown);
            for (var i = -1; i <= 1; i++)
            {
                using (m.At(i * 0.42, 0, 0.43))
                {
                    m.Panel(-0.195, 0.08, 0.195, 0.58);
                    m.Panel(-0.195, 0.61, 0.195, 0.80);
                }
                m.Knob(i * 0.42, 0.70, 0.44, 0.016);
                // Selects the paint again after the knob, so that the next column's panels don't
                // depend on the material the knob leaves behind.
                m.Use(Satin, Cupboard);
            }
            m.Use(Wood, Oak);
            m.Box(0, 0.82, 0.23, Width + 0.04, 0.035, 0.47, 0.010, Faces.Back);
            m.Use(Satin, Cupboard);
            m.Box(0, 0.855, 0.010, Width - 0.04, 1.05, 0.02, 0, Faces.Back);
            foreach (var x in BothSides)
                m.Box(x * (Width / 2 - 0.03), 0.855, 0.12, 0.028, 1.05, 0.22, 0.006, Faces.Back | Faces.Bottom);
            m.Box(0, 1.90, 0.13, Width + 0.04, 0.04, 0.26, 0.010, Faces.Back);
            m.Crest(0, 1.94, Width - 0.1, 0.16, 0.03, 0.21);
            foreach (var y in (ReadOnlySpan<double>)[1.20, 1.55])
            {
                m.Use(Satin, Cupboard);
                m.Box(0, y, 0.12, Width - 0.09, 0.022, 0.20, 0.004, Faces.Back | Faces.Ends);
                // A pitch of 76 stands a plate nearly upright, leaning back a little. Its radius
                // is 0.100, so its lower edge comes to about y + 0.028, just above the shelf's
                // surface at y + 0.022.
                for (var i = 0; i < 5; i++)
                    using (m.Tipped(-0.46 + i * 0.23, y + 0.125, 0.062, pitch: 76))
                        Dish(i);
            }
            for (var i = 0; i < 4; i++)
            {
                m.Use(Gloss, i % 2 == 0 ? Porcelain : Plum);
                m.Lathe(-0.42 + i * 0.28, 0.855, 0.15, [(0.030, 0), (0.042, 0.03), (0.045, 0.09), (0.040, 0.09), (0, 0.03)], 10);
            }

            // Draws at the origin of m and relies on the caller's tilt, so it must be called
            // inside the using block.
            void Dish(int i)
            {
                m.Use(Gloss, Porcelain);
                m.Lathe(0, 0, 0, [(0.045, 0), (0.098, 0.012), (0.100, 0.016), (0.060, 0.006), (0, 0.005)], 14);
                m.Use(Gloss, i % 2 == 0 ? Plum : Mustard);
                // The coloured band follows the slope of the plate but lies 0.001 to 0.002 above
                // it: at a radius of 0.085 the plate is at about 0.0123 and the band at 0.0135.
                m.Lathe(0, 0.001, 0, [(0.085, 0.0125), (0.092, 0.0150)], 14, exact: true);
            }
        }
    )
    {
        // A deep solid for the lower part and a shallow one, 0.26 deep, for the shelves. This
        // keeps the front of the worktop free, and Top lies there at z = 0.33.
        Solids = [new(1.32, 0.86, 0.46, 0.23), new(0, 0.86, 0.13, 1.3, 1.1, 0.26)],
        Top = (0.1, 0.855, 0.33),
    };
}
