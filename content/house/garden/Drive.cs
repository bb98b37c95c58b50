/*
 * Furnishes the drive through one entry, Furnish, which draws the carport, sets out the car and
 * the stores, and closes the street end with a barrier. Shapes and obstacles are kept apart here:
 * the posts that Build draws get their blocks from numbers written a second time, while pieces
 * such as the tires bring Solids of their own. Whoever moves the carport or the barrier must
 * therefore move the blocks as well.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Gravel that gives everybody away, and her car in its carport.</summary>
static class Drive
{
    public static void Furnish(Site drive)
    {
        Carport(drive);
        drive.Put(HerCar.Whole, 20, 18, name: "Car");
        drive.Put(Shelves.Rack("Shelf", 2.0, 1.7, 0.42, 3, Pine), 23.5, 15, 270);
        // RackHeight gets the same 1.7 and 3 as the rack above; the tins and the crate stand on
        // its boards only while these numbers agree.
        drive.Put(GardenTools.Tins, 23.3, 14.6, 270, Shelves.RackHeight(1.7, 3, 1));
        drive.Put(CellarThings.Crate, 23.3, 15.4, 275, Shelves.RackHeight(1.7, 3, 0));
        drive.Put(Tires, 22.9, 12.9);
        drive.Mark("ladder", 23.3, 0, 17.2, 270);
        drive.Put(Tables.Step, Plan.East + 0.15, 23.5, 90);
        drive.Put(Kitchenware.Bin, 16.5, 22.35);
        drive.Put(Greenery.Hedge("Hedge", 26, 1.7), 23.8, 25, 90);
        Barrier(drive);
    }

    static void Carport(Site drive)
    {
        drive.Build(
            "Carport",
            static m =>
            {
                const double West = 17.4,
                    East = 23.55,
                    South = 12.4,
                    North = 21.6,
                    High = 2.62;
                m.Use(Wood, Timber);
                foreach (var x in (ReadOnlySpan<double>)[West, East])
                {
                    foreach (var z in (ReadOnlySpan<double>)[South + 0.2, (South + North) / 2, North - 0.2])
                        m.Box(x, 0, z, 0.15, High, 0.15, 0.012, Faces.UpDown);
                    m.Box(x, High, (South + North) / 2, 0.15, 0.18, North - South + 0.5, 0.012);
                }
                // Seven beams at steps of 9.2 / 6 = 1.53. The extra 0.01 keeps the last one if the
                // added steps round to just above North.
                for (var z = South; z <= North + 0.01; z += (North - South) / 6)
                    m.Box((West + East) / 2, High + 0.10, z, East - West + 0.5, 0.14, 0.08, 0.010);
                // The carport's roof is made of frosted glass, which lets in enough light to admire the car.
                m.Use(Glass, "DDE8E0B0");
                const int Panes = 7;
                double wide = (East - West + 0.7) / Panes,
                    deep = (North - South + 0.7) / Panes;
                for (var i = 0; i < Panes * Panes; i++)
                {
                    // The remainder picks the column and the quotient the row: pane 9 is column 2
                    // of row 1. The grid starts 0.35 outside the posts, and the 0.7 in the sizes
                    // carries it equally far past the other side.
                    double x = West - 0.35 + i % Panes * wide,
                        z = South - 0.35 + i / Panes * deep;
                    m.Floor(x, z, x + wide, z + deep, High + 0.26);
                }
                m.Use(Satin, Ivory);
                m.Box((West + East) / 2, High + 0.16, North + 0.36, East - West + 0.74, 0.16, 0.04, 0.008);
            }
        );
        // The same post lines as in the mesh, written out because its constants live inside the
        // lambda: 12.4 + 0.2, the middle at 17.0, and 21.6 - 0.2.
        foreach (var x in (ReadOnlySpan<double>)[17.4, 23.55])
        foreach (var z in (ReadOnlySpan<double>)[12.6, 17.0, 21.4])
            drive.Block(x - 0.08, 0, z - 0.08, x + 0.08, 2.6, z + 0.08);
    }

    /// <summary>A barrier across the drive at the street, which rises only for cars.</summary>
    static void Barrier(Site drive)
    {
        var post = drive.Put(BarrierPost, 16.75, 37.8, name: "StreetBar");
        Site.Leaf(post, "Hinge", BarrierArm.Mesh, 0, 0.95, 0, new(3.45, -0.06, 0, 6.9, 0.12, 0.08));
        // This block belongs to the drive and not to the hinged arm, so it stays where it is when
        // the arm turns.
        drive.Block(16.6, 0, 37.75, 23.9, 1.9, 37.85);
    }

    static readonly Piece BarrierPost = new(
        "Barrier post",
        m =>
        {
            m.Use(Satin, Plum);
            m.Box(0, 0, 0, 0.30, 1.12, 0.30, 0.03, Faces.Bottom);
            m.Crest(0, 1.12, 0.30, 0.14, 0.30, -0.15);
        }
    )
    {
        Solids = [new(0.32, 1.3, 0.32)],
    };

    static readonly Piece BarrierArm = new(
        "Barrier",
        m =>
        {
            for (var i = 0; i < 10; i++)
            {
                m.Use(Satin, i % 2 == 0 ? Ivory : Tomato);
                // Ten stripes of 0.68 run from the hinge at 0 to 6.8. The faces named are those
                // where a stripe touches its neighbour.
                m.Box(0.34 + i * 0.68, -0.05, 0, 0.68, 0.10, 0.06, 0.008, (i > 0 ? Faces.Left : 0) | (i < 9 ? Faces.Right : 0));
            }
        }
    );

    static readonly Piece Tires = new(
        "Tires",
        m =>
        {
            m.Use(Matt, Soot);
            // Each tire is 0.19 high, so three of them reach the 0.57 given as Top.
            for (var i = 0; i < 3; i++)
                m.Lathe(
                    i * 0.03,
                    i * 0.19,
                    i * 0.02,
                    [(0.20, 0), (0.31, 0.01), (0.34, 0.05), (0.34, 0.14), (0.31, 0.18), (0.20, 0.19), (0.19, 0.10), (0.20, 0)],
                    18
                );
        }
    )
    {
        Solids = [new(0.68, 0.56, 0.68)],
        Top = (0, 0.57, 0),
    };
}
