/*
 * Lays out the garden strip along the west wall, from the cabbage bed to the water butt. Furnish
 * sets ready-made pieces from other classes beside three described here, the bed, the bench and
 * the butt. Their drawing code works in metres round the piece's own origin, and Put supplies the
 * place in the plan, x before z, and the turn in degrees. The mesh builder keeps the last surface
 * and colour it was given, so every part must choose its own before it draws.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Prize cabbages in straight rows, a kennel, and a mower that was left in the sun.</summary>
static class WestGarden
{
    public static void Furnish(Site garden)
    {
        garden.Put(Vegetables, -7, 12, name: "VegetableBed");
        // The bed is 3.0 deep and centred on z 12, so it ends at 13.5 and the scarecrow stands 0.6
        // beyond it. Move the two together.
        garden.Put(GardenTools.Scarecrow, -7, 14.1, 60);
        garden.Put(GardenTools.Kennel, -8, 20, 90, name: "Kennel");
        // Put hands back what it placed, so the tag can be set in the same statement. The tag
        // differs from the name.
        garden.Put(GardenTools.Mower, -3, 14, 140, name: "Mower").Tag = "MowingMachine";
        garden.Put(Greenery.Hedge("Hedge", 17, 1.7), -9.6, 16.8, 90);
        // Half the wall's thickness is added to the west, so the roses grow on the outer face and
        // not inside the wall.
        garden.Put(ClimbingRoses.Of("Roses", 1.5, 2.6), Plan.West - Plan.OuterWall / 2, 10.3, 270);
        garden.Put(Greenery.Bush("Bush", 1.2), -1.6, 8.4);
        Greenery.Tree(garden, "Apple tree", 3.8, 2.6, -4.6, 22.6);
        garden.Put(Bench, -0.62, 19.7, 270);
        garden.Put(Butt, -0.62, 24.6);
        // Steps for climbing in through the low windows.
        foreach (var z in (ReadOnlySpan<double>)[13.9, 22])
            garden.Put(Tables.Step, -0.15, z, 270);
    }

    static readonly Piece Vegetables = new(
        "Vegetables",
        m =>
        {
            const double Wide = 3.6,
                Deep = 3.0;
            m.Use(Soil);
            m.Floor(-Wide / 2, -Deep / 2, Wide / 2, Deep / 2, 0.06);
            m.Use(RawWood, Bark);
            // The two boards along x are 0.1 longer than the bed, so they cover the corners where
            // the others end.
            foreach (var side in BothSides)
            {
                m.Box(0, 0, side * Deep / 2, Wide + 0.1, 0.14, 0.06, 0.01, Faces.Bottom);
                m.Box(side * Wide / 2, 0, 0, 0.06, 0.14, Deep, 0.01, Faces.Bottom);
            }
            for (var row = 0; row < 4; row++)
            for (var i = 0; i < 6; i++)
            {
                // Six plants run from x -1.45 to 1.45 and four rows from z -1.12 to 1.04, which
                // keeps them inside the boards at 1.8 and 1.5.
                double x = -1.45 + i * 0.58,
                    z = -1.12 + row * 0.72;
                // Rows 0 and 1 are cabbages. Adding the row shifts the pattern of sizes: the first
                // row starts 0.90, 1.02, 1.14 and the second 1.02, 1.14, 0.90.
                if (row < 2)
                    Cabbage(x, z, 0.9 + (i + row) % 3 * 0.12);
                else if (row == 2)
                {
                    m.Use(Surfaces.Leaf);
                    // The lambda ignores its arguments and returns one point, so all nine leaves
                    // sprout from it as a tuft.
                    m.Leaves(9, 0.26, (_, _) => (new((float)x, 0.07f, (float)z), Vector3.UnitY), Leaves);
                    m.Use(Gloss, Orange);
                    // The root starts at 0.05, just under the soil at 0.06, so that no gap shows
                    // beneath it.
                    m.Lathe(x, 0.05, z, [(0.034, 0), (0.034, 0.03), (0, 0.045)], 8);
                }
                else
                {
                    m.Use(RawWood, Pine);
                    m.Bar((x, 0.05, z), (x, 0.78, z), 0.010, 4);
                    m.Use(Surfaces.Leaf);
                    // Height rises with v, while the fraction of v * 7 scatters the leaves in z.
                    // For v = 0.3 the height is 0.30, and 2.1 % 1 = 0.1 gives an offset of -0.056.
                    m.Leaves(
                        16,
                        0.11,
                        (u, v) =>
                            (
                                new((float)(x + (u - 0.5) * 0.14), (float)(0.15 + v * 0.5), (float)(z + (v * 7 % 1 - 0.5) * 0.14)),
                                Vector3.UnitY
                            ),
                        Leaves
                    );
                    m.Use(Gloss, Tomato);
                    // Each fruit sits 0.10 higher and 1.9 radians, about 109 degrees, further
                    // round the stake, so the four don't hang in one line.
                    for (var pod = 0; pod < 4; pod++)
                        m.Lathe(
                            x + Math.Cos(pod * 1.9) * 0.075,
                            0.26 + pod * 0.10,
                            z + Math.Sin(pod * 1.9) * 0.075,
                            [(0, 0), (0.014, 0.045), (0.012, 0.07), (0, 0.075)],
                            5,
                            exact: true
                        );
                }
            }

            void Cabbage(double x, double z, double size)
            {
                m.Use(Surfaces.Leaf, "9CC46A");
                m.Puff(x, 0.17 * size, z, 0.28 * size, 0.24 * size, 0.28 * size, 2.1, 3);
                for (var i = 0; i < 7; i++)
                {
                    // Leaves are 51 degrees apart but 0.95 radians, about 54 degrees, wide, so
                    // neighbours overlap slightly and leave no gaps.
                    var turn = i * Math.Tau / 7;
                    m.Color = i % 2 == 0 ? "7FAE58" : "8DBB64";
                    m.Sheet(
                        2,
                        3,
                        (u, v) =>
                        {
                            var (s, c) = Math.SinCos(turn + (u - 0.5) * 0.95);
                            // The leaf leaves the stem at 0.05 and bends outwards to about 0.27,
                            // both times the size. The sine flattens near v = 1, so the tip turns
                            // upwards. The base height of 0.06 below is not scaled, which keeps
                            // cabbages of any size on the soil.
                            var reach = (0.05 + 0.22 * Math.Sin(v * 1.7)) * size;
                            return new(
                                (float)(x + c * reach),
                                (float)(0.06 + v * 0.22 * size + 0.02 * Math.Cos(u * 6)),
                                (float)(z + s * reach)
                            );
                        }
                    );
                }
            }
        }
    )
    {
        Top = (0.9, 0.08, 0.3),
    };

    static readonly Piece Bench = new(
        "Bench",
        m =>
        {
            m.Use(Satin, Shutter);
            for (var i = 0; i < 3; i++)
                m.Box(0, 0.42, 0.12 + i * 0.13, 1.35, 0.03, 0.115, 0.006);
            // The backrest is drawn upright in a frame that leans by 10 degrees. The frame ends
            // with the using, so the legs below stand straight.
            using (m.Tipped(0, 0.44, 0.04, pitch: -10))
                for (var i = 0; i < 3; i++)
                    m.Box(0, 0.10 + i * 0.13, 0, 1.35, 0.105, 0.025, 0.006);
            foreach (var x in (ReadOnlySpan<double>)[-0.58, 0.58])
            {
                // The front leg is 0.62 high, just where the armrest starts; the back leg goes on
                // to 0.90 to carry the backrest.
                m.Box(x, 0, 0.44, 0.06, 0.62, 0.06, 0.008, Faces.Bottom);
                m.Box(x, 0, 0.06, 0.06, 0.90, 0.06, 0.008, Faces.Bottom);
                m.Box(x, 0.62, 0.25, 0.08, 0.035, 0.48, 0.010);
            }
        }
    )
    {
        Solids = [new(1.4, 0.46, 0.50, 0.25)],
        Top = (0, 0.455, 0.25),
    };

    static readonly Piece Butt = new(
        "Water butt",
        m =>
        {
            m.Use(Wood, Bottle);
            // The profile ends at radius 0.30 and not at 0, so the barrel is open at the top and
            // the water inside can be seen.
            m.Lathe(0, 0, 0, Curve.Soft(3, (0.28, 0), (0.36, 0.25), (0.37, 0.50), (0.36, 0.75), (0.30, 1.0)), 16);
            m.Use(Gloss, "8FB8C4");
            m.Lathe(0, 0.94, 0, [(0.30, 0), (0, 0.001)], 16);
            m.Use(Metal, Iron);
            // The hoops follow the bulge. Straight lines between the profile's points give radii
            // of about 0.325 and 0.338 at these heights, and the hoops are a little wider, or they
            // would vanish in the wood.
            foreach (var (y, radius) in (ReadOnlySpan<(double, double)>)[(0.14, 0.332), (0.84, 0.346)])
                m.Lathe(0, y, 0, [(radius, 0), (radius + 0.006, 0.005), (radius + 0.002, 0.05)], 16, exact: true);
            m.Use(Metal, Brass);
            m.Bar((0, 0.22, 0.33), (0, 0.20, 0.44), 0.016, 6);
        }
    )
    {
        Solids = [new(0.7, 1.0, 0.7)],
    };
}
