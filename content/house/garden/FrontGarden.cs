/*
 * Lays out the garden between the north wall and the street: Furnish builds the fence and the
 * gate, then sets out plants and ornaments, many of them measured from the wall. What moves is
 * made of a fixed piece and a second mesh that Leaf hangs on it. That mesh is drawn around its
 * pivot, so the point given to Leaf and the origin of the mesh belong together. The gate works the
 * same way, and its leaves, its posts and the gap in the fence must fit one another.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>A lawn that nobody may walk on, a straight path, and a gate that squeaks.</summary>
static class FrontGarden
{
    /// <summary>The z of the fence along the street, which has the gate in it.</summary>
    public const double Street = 38;

    /// <summary>
    /// The outer face of the wall, since the line in Plan runs through its middle.
    /// </summary>
    const double Wall = Plan.North + Plan.OuterWall / 2;

    public static void Furnish(Site garden)
    {
        Fence(garden);
        Gate(garden);

        // Plants by the door stand in pairs mirrored about x = 8, the middle of the gate: 6.2 and
        // 9.8 are both 1.8 away from it. Move both of a pair or neither.
        garden.Put(Greenery.Topiary("Topiary", isCone: true), 6.2, Wall + 2.1);
        garden.Put(Greenery.Topiary("Topiary", isCone: true), 9.8, Wall + 2.1);
        garden.Put(Greenery.Topiary("Figure", isCone: false), 5.7, 32);
        garden.Put(Greenery.Topiary("Figure", isCone: false), 10.3, 32);
        foreach (var x in (ReadOnlySpan<double>)[5.25, 10.75])
            garden.Put(ClimbingRoses.Of("Door roses", 0.85, 2.4), x, Wall);
        garden.Put(Greenery.Tulips("Tulips", 5.6), 2.9, Wall);
        garden.Put(Greenery.Tulips("Tulips", 5.6), 13.1, Wall);
        garden.Put(Greenery.Bush("Bushes", 1.5), 1.2, 35.6, name: "Bushes");
        garden.Put(Greenery.Bush("Lower bush", 1.2), 2.7, 36.4);
        garden.Put(Greenery.Bush("Fence bush", 1.1), 14.6, 36.2);
        garden.Put(Greenery.Hedge("Hedge", 12.4), -9.6, 31.7, 90);
        Greenery.Tree(garden, "Tree", 4.6, 3.2, -5.4, 33.4);
        Greenery.Tree(garden, "Tree", 3.6, 2.4, 13.8, 32.6);

        Site.Loose(garden.Put(Mat, 8, Wall + 0.55, name: "DoorMat"));
        // The cup hangs at (0, 0.38, 0.15), the point where the tube in Bell ends; change one with
        // the other.
        Site.Leaf(garden.Put(Bell, 9.75, Wall + 0.03, y: 1.25, name: "DoorBell"), "Bracket", BellCup.Mesh, 0, 0.38, 0.15);
        Site.Leaf(garden.Put(Knocker, 6.25, Wall + 0.03, y: 1.25), "Pin", KnockerRing.Mesh, 0, 0.02, 0.05);
        garden.Put(GardenTools.RoundBed, 0.2, 30.8);
        garden.Put(GardenTools.RoundBed, 13.2, 28.9);
        garden.Put(GardenTools.BirdBath, -2.6, 29.2);
        foreach (
            var (size, x, color) in (ReadOnlySpan<(double, double, Color)>)
                [(1.25, -0.4, Tomato), (1.05, -0.9, SkyBlue), (0.85, -1.35, Mustard)]
        )
            garden.Put(GardenTools.Gnome(size, color), x, 33.2, 20);
        garden.Put(Sign, 4.9, 34.4, 20);
        garden.Put(Ball, 3.4, 31.2, 30);
        garden.Put(Letterbox, 9.9, 37.3);
        garden.Put(FlowerPot, 6.15, Wall + 0.62, name: "FlowerPot");
    }

    static void Fence(Site garden)
    {
        garden.Build(
            "Fence",
            static m =>
            {
                m.Use(Satin, Ivory);
                // The gap between the runs is for the gate. Both runs end inside a gate post: the
                // left post covers 6.65 to 6.99, and so hides the end at 6.9.
                foreach (var (from, to) in (ReadOnlySpan<(double, double)>)[(-10, 6.9), (9.1, 16.4)])
                {
                    foreach (var y in (ReadOnlySpan<double>)[0.28, 0.72])
                        m.Box((from + to) / 2, y, Street - 0.04, to - from, 0.07, 0.035, 0.006);
                    // The number of pickets is cut to a whole one, and the run is then divided by
                    // it, so no odd gap remains at the end: 16.9 / 0.165 gives 102 pickets, 0.1657
                    // apart.
                    var count = (int)((to - from) / 0.165);
                    for (var i = 0; i < count; i++)
                    {
                        var x = from + (i + 0.5) * (to - from) / count;
                        m.Plate(
                            [(x - 0.045, 0.06), (x + 0.045, 0.06), (x + 0.045, 0.86), (x, 0.98), (x - 0.045, 0.86)],
                            Street - 0.022,
                            Street + 0.002,
                            0.006,
                            hasBack: true
                        );
                    }
                }
            }
        );
        var pickets = garden.Object.Part("Pickets");
        pickets.Layer = Layers.Number(Constant.LAYER.SEENTHROUGH);
        // Center and width repeat the runs of the mesh by hand: (-10 + 6.9) / 2 = -1.55 and 6.9 +
        // 10 = 16.9. The blocks are 1.9 high, although the pickets end at 0.98.
        Site.Block(pickets, new(-1.55, 0, Street - 0.03, 16.9, 1.9, 0.1));
        Site.Block(pickets, new(12.75, 0, Street - 0.03, 7.3, 1.9, 0.1));
        foreach (var x in (ReadOnlySpan<double>)[6.82, 9.18, 16.4])
            garden.Put(Post, x, Street - 0.02);
    }

    /// <summary>Two pointed iron leaves, which open like the doors of the house.</summary>
    static void Gate(Site garden)
    {
        var gate = garden.Object.Part(Door.Gate.InHouse(), new(8, 0, (float)Street));
        var bars = Layers.Number(Constant.LAYER.SEENTHROUGH);
        // The hinges are at 7 and 9 and each leaf is 1 wide, so they meet at 8. A block must lie
        // on the same side of its hinge as the drawn leaf, hence 0.5 here and -0.5 for the other.
        Site.Leaf(gate, "Hinge", leaf, -1, 0, 0, new(0.5, 0, 0, 1, 1.9, 0.05)).Layer = bars;
        Site.Leaf(gate, "Hinge2", secondLeaf, 1, 0, 0, new(-0.5, 0, 0, 1, 1.9, 0.05)).Layer = bars;
    }

    static readonly Mesh leaf = MeshBuilder.Later("Gate", static m => GateLeaf(m, 0)),
        secondLeaf = MeshBuilder.Later("Second gate", static m => GateLeaf(m, -1));

    /// <summary>
    /// Draws a leaf around its hinge at 0, where left is the lower end of its x range: 0 gives 0 to
    /// 1, and -1 gives -1 to 0. The free end is thus at 1 for the first leaf and at -1 for the
    /// second.
    /// </summary>
    static void GateLeaf(MeshBuilder m, double left)
    {
        m.Use(Satin, DarkPlum);
        foreach (var y in (ReadOnlySpan<double>)[0.10, 0.78])
            m.Box(left + 0.5, y, 0, 0.98, 0.045, 0.035, 0.006);
        foreach (var x in (ReadOnlySpan<double>)[0.02, 0.98])
            m.Box(left + x, 0.04, 0, 0.04, 1.16, 0.04, 0.006);
        // Seven bars at eighths of the width. The second leaf counts x from its free end, so its
        // sine is turned round: bar 7 of the first and bar 1 of the second both reach 0.98 + 0.34
        // * sin 78.75 = 1.31.
        for (var i = 1; i < 8; i++)
        {
            // The bars get taller towards the middle of the gate.
            double x = i / 8.0,
                top = 0.98 + 0.34 * Math.Sin((left < 0 ? 1 - x : x) * Math.PI / 2);
            m.Bar((left + x, 0.12, 0), (left + x, top, 0), 0.011, 5);
            m.Lathe(left + x, top - 0.01, 0, [(0.008, 0), (0.022, 0.03), (0, 0.10)], 5, exact: true);
        }
        // The plate that a padlock hangs on.
        if (left == 0)
        {
            m.Box(0.88, 0.80, 0, 0.2, 0.34, 0.034, 0.006);
            m.Box(0.88, 0.84, 0, 0.13, 0.26, 0.05, 0.006);
        }
        m.Use(Metal, Brass);
        m.Ball(left < 0 ? left + 0.05 : 0.95, 0.86, 0.035, 0.05, 2);
    }

    static readonly Piece Post = new(
        "Gate post",
        static m =>
        {
            m.Use(Brick);
            m.Box(0, 0, 0, 0.34, 1.26, 0.34, 0.008, Faces.Bottom);
            m.Use(Matt, Sandstone);
            m.Box(0, 1.26, 0, 0.42, 0.08, 0.42, 0.02);
            m.Lathe(0, 1.34, 0, [(0.09, 0), (0.06, 0.03), (0.14, 0.14), (0.12, 0.22), (0.03, 0.30), (0, 0.40)], 12);
        }
    )
    {
        // As high as the blocks of the fence and the gate, although the stone itself ends at 1.74.
        Solids = [new(0.36, 1.9, 0.36)],
    };

    static readonly Piece Mat = new(
        "DoorMat",
        static m =>
        {
            m.Use(Carpet, "A9793F");
            // The mat starts at 0.02 because it lies on the porch's slab, which is that thick. Its
            // top is at 0.042, and the stripes from 0.040 to 0.044 stick out just enough to be
            // seen.
            m.Box(0, 0.02, 0, 0.92, 0.022, 0.52, 0.008, Faces.Bottom);
            m.Use(Carpet, Plum);
            foreach (var side in BothSides)
                m.Box(side * 0.38, 0.040, 0, 0.03, 0.004, 0.40, 0, Faces.Bottom);
            foreach (var side in BothSides)
                m.Box(0, 0.040, side * 0.19, 0.76, 0.004, 0.03, 0, Faces.Bottom);
        }
    );

    static readonly Piece Bell = new(
        "DoorBell",
        static m =>
        {
            m.Use(Metal, Brass);
            m.Plate(Curve.Oval(0, 0, 0.09, 0.14, 14), 0, 0.014, 0.005, round: true);
            m.Use(Gloss, Ivory);
            using (m.Tipped(0, 0, 0.014, pitch: 90))
                m.Lathe(0, 0, 0, [(0.022, 0), (0.020, 0.010), (0, 0.014)], 12);
            m.Use(Metal, Iron);
            m.Tube(Curve.Through(3, (0, 0.07, 0), (0, 0.36, 0.01), (0, 0.45, 0.08), (0, 0.38, 0.15)), 0.009, 5);
        }
    );

    static readonly Piece BellCup = new(
        "Bell",
        static m =>
        {
            m.Use(Metal, Brass);
            // The top of the cup is at y = 0, the pivot, so the bell swings from there.
            m.Lathe(0, -0.17, 0, [(0, 0.02), (0.095, 0), (0.065, 0.04), (0.05, 0.12), (0.02, 0.15), (0, 0.17)], 14);
            m.Ball(0, -0.18, 0, 0.04, 2);
        }
    );

    /// <summary>A brass cat with a ring in its mouth.</summary>
    static readonly Piece Knocker = new(
        "Knocker",
        static m =>
        {
            m.Use(Wood, DarkWalnut);
            m.Plate(Curve.Oval(0, 0, 0.24, 0.36, 16), 0, 0.02, 0.006, round: true);
            m.Use(Metal, Brass);
            m.Puff(0, 0.07, 0.035, 0.14, 0.12, 0.07, 2.2, 3);
            foreach (var x in (ReadOnlySpan<double>)[-0.045, 0.045])
            {
                // Set again for each ear, because the eye drawn before it leaves the builder on
                // Soot.
                m.Use(Metal, Brass);
                m.Lathe(x, 0.11, 0.035, [(0.024, 0), (0, 0.055)], 5);
                m.Use(Gloss, Soot);
                m.Ball(x * 0.65, 0.085, 0.064, 0.02, 2);
            }
        }
    );

    static readonly Piece KnockerRing = new(
        "Knocker ring",
        static m =>
        {
            m.Use(Metal, Brass);
            // The ring is drawn flat and tipped upright. Its center lies one radius, 0.065, below
            // the pivot, so it hangs by its top.
            using (m.Tipped(0, -0.065, 0, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.065, 14), 0.011, 6, closed: true);
        }
    );

    public static readonly Piece Sign = new(
        "Sign",
        static m =>
        {
            m.Use(RawWood, Timber);
            m.Box(0, 0, -0.02, 0.06, 0.62, 0.03, 0.006, Faces.Bottom);
            m.Use(Satin, Ivory);
            m.Plate([(-0.27, 0.42), (0.27, 0.42), (0.27, 0.88), (0, 1.08), (-0.27, 0.88)], -0.005, 0.020, 0.006, hasBack: true);
            m.Use(Paintings.Material);
            // The picture floats 0.002 in front of the board, whose face is at 0.020; in the same
            // plane the two would flicker.
            m.Picture(0, 0.68, 0.022, 0.42, 0.42, Paintings.KeepOff);
        }
    )
    {
        Solids = [new(0.5, 1.0, 0.08)],
    };

    /// <summary>A ball that landed here, and that nobody dared to fetch.</summary>
    static readonly Piece Ball = new(
        "Ball",
        static m =>
        {
            // One color for each segment, so the list must be as long as the loop.
            ReadOnlySpan<Color> colors = [Ivory, Tomato, Ivory, SkyBlue, Ivory, Sun];
            for (var i = 0; i < 6; i++)
            {
                var begin = i * Math.Tau / 6;
                m.Use(Gloss, colors[i]);
                using (m.Tipped(0, 0.19, 0, pitch: 35, roll: 20))
                    m.Sheet(
                        3,
                        9,
                        (u, v) =>
                        {
                            // u sweeps this segment's sixth of the turn, and v climbs from pole to
                            // pole: at 0.5, up is 0 and round is 1, the widest ring. The radius
                            // equals the 0.19 by which the center is raised, so the ball rests on
                            // the ground.
                            var (s, c) = Math.SinCos(begin + u * Math.Tau / 6);
                            var (up, round) = Math.SinCos((v - 0.5) * Math.PI);
                            return new((float)(c * round * 0.19), (float)(up * 0.19), (float)(s * round * 0.19));
                        },
                        flipped: true
                    );
            }
        }
    );

    static readonly Piece Letterbox = new(
        "Letterbox",
        static m =>
        {
            m.Use(RawWood, Timber);
            m.Box(0, 0, 0, 0.08, 0.92, 0.08, 0.008, Faces.Bottom);
            m.Use(Satin, Plum);
            m.Box(0, 0.92, 0, 0.26, 0.20, 0.40, 0.015);
            m.Crest(0, 1.12, 0.28, 0.13, 0.42, -0.21);
            m.Use(Matt, Soot);
            m.Box(0, 1.04, 0.20, 0.19, 0.020, 0.002, 0, Faces.Back);
            m.Use(Metal, Brass);
            m.Bar((0.14, 0.98, 0.05), (0.14, 1.26, 0.05), 0.008, 5);
            m.Use(Gloss, Tomato);
            m.Box(0.14, 1.20, 0.09, 0.006, 0.07, 0.10, 0.002);
        }
    )
    {
        Solids = [new(0.3, 1.2, 0.4)],
    };

    public static readonly Piece FlowerPot = new(
        "FlowerPot",
        static m =>
        {
            m.Use(Matt, Terracotta);
            m.Lathe(0, 0, 0, [(0.10, 0), (0.15, 0.22), (0.17, 0.22), (0.17, 0.28), (0.14, 0.28)], 14);
            m.Use(Soil);
            m.Lathe(0, 0.26, 0, [(0.145, 0), (0, 0.01)], 10);
            m.Use(Surfaces.Leaf);
            m.Leaves(
                22,
                0.13,
                static (u, v) =>
                    (new((float)(Math.Cos(u * 6.28) * v * 0.10), 0.27f, (float)(Math.Sin(u * 6.28) * v * 0.10)), Vector3.UnitY),
                Leaves
            );
            for (var i = 0; i < 7; i++)
            {
                m.Use(Matt, i % 2 == 0 ? Gold : Lilac);
                // Steps of 2.4 radians, about 137.5 degrees, keep the seven flowers from lining
                // up, and i % 3 spreads them over the heights 0.37, 0.40 and 0.43.
                m.Ball(Math.Cos(i * 2.4) * 0.09, 0.37 + i % 3 * 0.03, Math.Sin(i * 2.4) * 0.09, 0.055, 2);
            }
        }
    )
    {
        Solids = [new(0.3, 0.3, 0.3)],
        Top = (0.02, 0.30, 0.08),
    };
}
