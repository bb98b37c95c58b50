/*
 * Builds the outdoors: the playground between the school's east front and its fence, and the lawn
 * and hills seen from the windows. Build draws ground, front and fence as meshes, closes the
 * playground with invisible boxes, and then puts the play equipment at its spots from Places. The
 * slide, sandpit and swings are pieces modelled around their own origin, so Put decides where they
 * stand and which way they face. The front shown here is only an outer face, whose doorway has to
 * line up with the hallway's east door.
 */
using Content.HouseParts;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>The playground with the school's east front, and the green outside the school's windows.</summary>
static class Yard
{
    /// <summary>
    /// The playground's bounds. West lies just outside the hallway's end at x 12, and Half is
    /// measured from z 0 to the north and to the south.
    /// </summary>
    const double West = 12.08,
        East = 27,
        Half = 7.5;

    public static void Build(Site yard)
    {
        yard.Build("Ground", Ground);
        yard.Build("Front", Front);
        yard.Put(Boards.Sign("SCHOOL", Tomato, 1.9), West + 0.02, 0, 90, 3.15);
        yard.Put(Hangings.InOval("Tower clock", Paintings.Clock, 1, 1), West + 0.03, 0, 90, 4.7);
        yard.Build("Fence", Fence);
        // Boxes 9 high stand just outside the fence line, far taller than the fence itself, so
        // that it cannot be jumped or climbed.
        yard.Block(West, 0, Half, East + 0.5, 9, Half + 0.5);
        yard.Block(West, 0, -Half - 0.5, East + 0.5, 9, -Half);
        yard.Block(East, 0, -Half, East + 0.5, 9, Half);
        // The two boxes along the front leave z -1.67 to 1.67 open for the way in, and the third
        // closes the space above it from ceiling height up.
        yard.Block(West - 0.3, 0, 1.67, West + 0.04, 9, Half);
        yard.Block(West - 0.3, 0, -Half, West + 0.04, 9, -1.67);
        yard.Block(West - 0.3, Schoolhouse.Height, -1.7, West + 0.04, 9, 1.7);

        yard.Put(slide, Places.Slide);
        yard.Put(sandpit, Places.Sandpit);
        yard.Put(Furniture.Bench, Places.Bench);
        yard.Put(Furniture.Table("Picnic table", 1.5, 0.7, Places.DeskHeight, Lime), Places.PicnicTable);
        yard.Put(swings, 25.6, -5.2, 270);
        var launcher = Places.Launcher;
        // Only the solid box of the launcher, reaching 0.6 to its east but 0.4 to the other sides.
        yard.Block(launcher.At.X - 0.4, 0, launcher.At.Z - 0.4, launcher.At.X + 0.6, 0.8, launcher.At.Z + 0.4);
        yard.Put(Greenery.Tulips("School tulips", 3.4), West + 0.45, 4.6, 90);
        yard.Put(Greenery.Tulips("School tulips", 3.4), West + 0.45, -4.6, 90);
        yard.Put(Furniture.Bunting(14.9), 19.5, Half, 0, 2.6);
        yard.Put(Furniture.Bunting(15), East, 0, 90, 2.6);
        // Five trees stand around the fence, three to the north and three to the south for the
        // views from the windows there, and one outside the hallway's west window.
        foreach (
            var (x, z) in ((double, double)[])
                [
                    (17, 10.5),
                    (25, 10),
                    (30, 3),
                    (30, -6),
                    (20, -10.5),
                    (-16, 31),
                    (-3, 36),
                    (7, 29),
                    (-11, -33),
                    (2, -38),
                    (9, -31),
                    (-17, 1),
                ]
        )
            Greenery.Tree(yard, "School tree", 5.5, 4, x, z);
    }

    static void Ground(MeshBuilder m)
    {
        m.Use(Grass, Lawn);
        // Layers on the ground differ by a few thousandths so that they do not flicker through
        // each other: far lawn -0.01, near lawn -0.004, flagstones 0.002, coloured discs 0.004,
        // hopscotch 0.008. The far lawn is laid in six pieces around a gap, x -12.1 to 12.08 and z
        // -10.9 to 9.4, so that no grass lies inside the rooms.
        m.Floor(West, -Half - 4, East + 4, Half + 4, -0.004);
        m.Floor(West, Half + 4, 70, 60, -0.01);
        m.Floor(West, -60, 70, -Half - 4, -0.01);
        m.Floor(East + 4, -Half - 4, 70, Half + 4, -0.01);
        m.Floor(-60, 9.4, West, 60, -0.01);
        m.Floor(-60, -60, West, -10.9, -0.01);
        m.Floor(-60, -10.9, -12.1, 9.4, -0.01);
        m.Use(Flags);
        m.Floor(12, -2.6, 18.6, 3.5, 0.002);
        m.Use(Matt, "E8845A");
        // The profile lists radius and height from the rim inwards, giving a flat disc with a
        // slightly sloping edge.
        m.Lathe(22, 0, 4.5, [(2.9, 0), (2.85, 0.004), (0, 0.004)], 32);
        m.Use(Matt, "6CC0E0");
        m.Lathe(Places.Horse.At.X, 0, Places.Horse.At.Z, [(1.4, 0), (1.35, 0.004), (0, 0.004)], 24);
        m.Use(Matt, Lime);
        m.Lathe(Places.Duck.At.X, 0, Places.Duck.At.Z, [(0.95, 0), (0.9, 0.004), (0, 0.004)], 24);
        m.Use(Matt, "C9A0DC");
        m.Lathe(23.9, 0, -0.6, [(2, 0), (1.95, 0.004), (0, 0.004)], 28);
        m.Use(Wood, Honey);
        m.Box(Places.Launcher.At.X + 0.1, 0, Places.Launcher.At.Z, 1.5, 0.05, 1.3, 0.015);
        // Squares start at x 14 and follow every 0.5, each 0.44 long. The third and sixth are 0.92
        // wide instead of 0.44, for landing on both feet.
        for (var i = 0; i < 6; i++)
        {
            m.Use(Matt, Palette.Toys[i % Palette.Toys.Length]);
            double x = Places.Hopscotch.At.X - 1 + i * 0.5,
                z = Places.Hopscotch.At.Z,
                half = i % 3 == 2 ? 0.46 : 0.22;
            m.Floor(x - 0.22, z - half, x + 0.22, z + half, 0.008);
        }
        m.Use(Matt, "7FA65E");
        m.Sheet(
            40,
            3,
            (u, v) =>
            {
                var (sin, cos) = Math.SinCos(u * Math.Tau);
                // The crest varies between 1.6 (at u 0.25, north) and 8 (at u 0.75, south). The
                // waves go round 3 and 7 whole times, so the ring's ends meet without a step;
                // other factors must be whole numbers too. The foot starts at -0.1, hidden under
                // the lawn.
                var crest = 8 * (0.6 + 0.25 * Math.Sin(u * Math.Tau * 3) + 0.15 * Math.Sin(u * Math.Tau * 7));
                return People.Forms.V(7 + cos * (50 + v * 25), -0.1 + crest * Math.Sin(v * Math.PI / 2), sin * (50 + v * 25));
            },
            closed: true
        );
    }

    static void Front(MeshBuilder m)
    {
        // From here on x runs along the front and z points out into the yard, until the method
        // ends.
        using var _ = m.At(West + 0.005, 0, 0, 90);
        m.Use(Brick);
        m.Wall(-11, 11, 0, 4, [new(-1, 0, 1, 2.6)]);
        m.Plate([(-2.6, 4), (2.6, 4), (2.6, 4.9), (0, 6.4), (-2.6, 4.9)], -0.6, 0.005, 0.004);
        m.Use(Satin, Ivory);
        // The frame goes up one side, across and down the other. It is left open so that no bar
        // crosses the threshold.
        m.Frame([(1, 0), (1, 2.6), (-1, 2.6), (-1, 0)], [(0, -0.09), (0, 0.06), (0.2, 0.06), (0.2, 0)], closed: false);
        m.Box(0, 3.85, 0.05, 22, 0.16, 0.14, 0.02, Faces.Back);
        ReadOnlySpan<Color> glass = ["7C8FA0", "8FB4CC", "B4D6E4"];
        ReadOnlySpan<Vector4> drawings = [Paintings.ChildsHouse, Paintings.ChildsVorla, Paintings.ChildsRainbow];
        foreach (var (i, x) in ((double[])[-8.6, -6, -3.4, 3.4, 6, 8.6]).Index())
        {
            m.Use(Satin, Ivory);
            m.Box(x, 1, 0.03, 1.7, 2.1, 0.08, 0.015, Faces.Back);
            m.Box(x, 0.92, 0.08, 1.86, 0.08, 0.2, 0.015, Faces.Back);
            for (var pane = 0; pane < 6; pane++)
            {
                // Panes count from the bottom in pairs: the remainder picks the column and the
                // whole-number division the row. Pane 5 is in the second column of row 2, so low
                // is 1.1 + 2 * 0.65 = 2.4.
                double middle = x - 0.4 + pane % 2 * 0.8,
                    low = 1.1 + pane / 2 * 0.65;
                // The upper panes show the sky, the lower ones the dark room and what the children have put up there.
                m.Use(Gloss, glass[pane / 2]);
                m.Wall(middle - 0.36, middle + 0.36, low, low + 0.58, [], 0.074);
                // One drawing per window, in the bottom row, changing column from window to
                // window. It sits at 0.078, just in front of the glass at 0.074.
                if (pane == i % 2)
                {
                    m.Use(Paintings.Material);
                    m.Picture(middle + 0.05, low + 0.26, 0.078, 0.42, 0.42, drawings[i % 3]);
                }
                // Only the top two panes go on to get a strip of curtain.
                if (pane < 4)
                    continue;
                m.Use(Gingham);
                m.Wall(middle - 0.36, middle + 0.36, low + 0.36, low + 0.58, [], 0.079);
            }
        }
        m.Use(RoofTiles, RoofTile);
        foreach (var side in BothSides)
        {
            using (m.Tipped(side * 6.9, 4, 0.2, pitch: -50))
                m.Box(0, 0, 0, 8.6, 3, 0.1);
            // The gable rises 1.5 over 2.6, which is a slope of 30 degrees and 3 long; boards of
            // 3.4 therefore overhang a little.
            using (m.Tipped(side * 1.45, 5.58, -0.2, roll: side * -30))
                m.Box(0, 0, 0, 3.4, 0.14, 1);
        }
    }

    static void Fence(MeshBuilder m)
    {
        Run(West, Half, 90, East - West);
        Run(West, -Half, 90, East - West);
        Run(East, -Half, 0, Half * 2);
        m.Use(Satin, Ivory);
        // Corner poles at the east end, slightly taller than the bunting that is hung at 2.6.
        foreach (var z in (double[])[-Half, Half])
            m.Bar((East, 0, z), (East, 2.7, z), 0.05);

        void Run(double x, double z, double yaw, double length)
        {
            using var _ = m.At(x, 0, z, yaw);
            m.Use(Satin, Ivory);
            m.Box(0, 0.55, length / 2, 0.04, 0.08, length, 0.004);
            // A run of 14.92 gives 35.5 steps and so 36 posts, the last at 0.2 + 35 * 0.42 = 14.9,
            // still inside the run.
            for (var i = 0; i < length / 0.42; i++)
            {
                // Each post is a coloured pencil.
                m.Use(Satin, Palette.Toys[i % Palette.Toys.Length]);
                m.Lathe(0, 0, 0.2 + i * 0.42, [(0.085, 0), (0.085, 0.95)], 6, exact: true);
                m.Use(Satin, "F3D9B0");
                m.Lathe(0, 0.95, 0.2 + i * 0.42, [(0.085, 0), (0, 0.2)], 6, exact: true);
            }
        }
    }

    // Positions along the slide, in the direction in which a child slides. The chute runs from ChuteTop to ChuteEnd.
    public const float ChuteTop = 0.3f,
        ChuteEnd = 3.5f,
        LadderTop = -0.3f,
        LadderFoot = -1.35f;

    /// <summary>
    /// Modelled with z as the direction of sliding, so the spot's yaw decides where the chute
    /// points; at Places.Slide it runs west.
    /// </summary>
    static readonly Piece slide = new(
        "Slide",
        m =>
        {
            // The roof is high enough for a child with tall hair to jump for joy under it.
            const double High = Places.SlideHeight,
                Roof = High + 1.9;
            m.Use(Wood, Honey);
            m.Box(0, High - 0.06, -0.1, 1.2, 0.06, 0.85);
            m.Use(Gloss, Tomato);
            foreach (var x in (double[])[-0.58, 0.58])
            {
                m.Bar((x, 0, -0.5), (x, Roof, -0.5), 0.05);
                m.Bar((x, 0, 0.3), (x, Roof, 0.3), 0.05);
                m.Bar((x, High + 0.45, -0.5), (x, High + 0.45, 0.3), 0.03);
                m.Bar((x * 0.5, 0, LadderFoot + 0.15), (x * 0.5, High, -0.5), 0.035);
            }
            m.Use(Gloss, SkyBlue);
            // Four sides make the lathe a pyramid, and the turn of 45 sets its edges parallel to
            // the platform.
            using (m.At(0, Roof, -0.1, 45))
                m.Lathe(0, 0, 0, [(0, 0), (1, 0), (0, 0.65)], 4, exact: true);
            // The rails lean 0.7 over a height of 1.5, so each rung, 0.25 higher, lies 0.117
            // further in. That number is worked out for SlideHeight 1.5 and must change with it.
            for (var rung = 1; rung < 6; rung++)
                m.Bar(
                    (-0.29, rung * 0.25, LadderFoot + 0.15 + rung * 0.117),
                    (0.29, rung * 0.25, LadderFoot + 0.15 + rung * 0.117),
                    0.025,
                    6
                );
            m.Use(Gloss, Sun);
            // The chute is tipped around its middle. Falling 1.5 over 3.2 gives about 25 degrees
            // and a length of 3.53, hence the boards of 3.54, which do not follow if the height or
            // the ends change.
            using var _ = m.Tipped(0, High / 2, (ChuteTop + ChuteEnd) / 2, pitch: Math.Atan2(High, ChuteEnd - ChuteTop) * 180 / Math.PI);
            m.Box(0, -0.05, 0, 0.66, 0.05, 3.54);
            foreach (var x in (double[])[-0.35, 0.35])
                m.Box(x, -0.05, 0, 0.07, 0.2, 3.54, 0.025);
        }
    )
    {
        // Three boxes step down along the chute, meeting at z 0.7 and 1.9 and ending at 2.7, so
        // the last stretch of the chute has no solid.
        Solids = [new(1.4, Places.SlideHeight, 1.4), new(0, 0, 1.3, 0.6, 0.9, 1.2), new(0, 0, 2.3, 0.6, 0.45, 0.8)],
    };

    static readonly Piece sandpit = new(
        "Sandpit",
        m =>
        {
            m.Use(Wood, Oak);
            foreach (var side in BothSides)
            {
                // The boards along z run the full 2.76, and the other pair, 2.44 long, fits
                // between them, so the corners do not overlap.
                m.Box(side * 1.3, 0, 0, 0.16, 0.1, 2.76, 0.02);
                m.Box(0, 0, side * 1.3, 2.44, 0.1, 0.16, 0.02);
            }
            m.Use(Plaster, "F2D08A");
            m.Floor(-1.25, -1.25, 1.25, 1.25, 0.02);
        }
    );

    static readonly Piece swings = new(
        "Swings",
        m =>
        {
            m.Use(Gloss, Teal);
            m.Bar((-1.4, 2.2, 0), (1.4, 2.2, 0), 0.055);
            foreach (var x in (double[])[-1.35, 1.35])
            foreach (var z in (double[])[-0.7, 0.7])
                m.Bar((x, 0, z), (x, 2.2, 0), 0.05);
            foreach (var x in (double[])[-0.6, 0.6])
            {
                m.Use(Metal, Steel);
                m.Bar((x - 0.2, 0.4, 0), (x - 0.2, 2.2, 0), 0.01, 4);
                m.Bar((x + 0.2, 0.4, 0), (x + 0.2, 2.2, 0), 0.01, 4);
                m.Use(Gloss, x < 0 ? Tomato : Sun);
                m.Box(x, 0.36, 0, 0.5, 0.045, 0.22, 0.015);
            }
        }
    )
    {
        // Solid only up to 0.6, around the seats and the lower legs; the beam at 2.2 is not
        // covered.
        Solids = [new(2.8, 0.6, 1.2)],
    };
}
