/*
 * Fits out the laboratory in the cellar style of tiles and bare pipes: a value for the look, and a
 * method that places the equipment and then builds the pipes on the spot. Unlike the other things
 * here, the pipes are not a ready-made piece but are drawn by a function handed to Build, in house
 * coordinates. Rows of jars are placed by loops whose numbers depend on the rack or shelf set up
 * just before.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Here she is trying to invent a powder that cures giggling.</summary>
static class Lab
{
    /// <summary>
    /// No Sun is given here, so Decor's own default applies.
    /// </summary>
    public static readonly Decor Decor = new(WhiteBrick, LabTiles)
    {
        Dado = Dado.Tiles,
        DadoHeight = 1.1,
        Paint = "8CD4E8",
        HasCornice = false,
        Exposure = 2f,
        Echo = 0.9f,
    };

    public static void Furnish(Site room)
    {
        room.Against(Compass.South, LabThings.Bench, 13.2);
        room.Against(Compass.East, LabThings.Computer, 16.2);
        // Marks a spot on the floor at the inner face of the east wall, level with the computer at
        // 16.2 and facing west.
        room.Mark("Cage", Plan.Lab.InnerEast, 0, 16.2, 270);
        room.Against(Compass.East, LabThings.FuseBox, 17.9, 1.05);
        room.Against(Compass.North, LabThings.Board, 12.9, 1.8);
        room.Against(Compass.North, Shelves.Rack("Rack", 1.3, 1.9, 0.40, 4, Pine), 15.1);
        // Fills the rack from row 0 to row 3, jars on even rows and bottles on odd ones.
        // RackHeight must be given the rack's own height and number of shelves, 1.9 and 4.
        for (var row = 0; row < 4; row++)
            room.Against(
                Compass.North,
                row % 2 == 0 ? Kitchenware.Jars($"Samples {row}", 5) : Sanitary.Bottles,
                15.1,
                Shelves.RackHeight(1.9, 4, row),
                away: 0.18
            );
        room.Against(Compass.West, Hangings.Framed("Eye chart", Paintings.EyeChart, 0.42, 0.60), 15.2, 1.6);
        room.Against(Compass.West, Shelves.Board("Shelf", 1.0, 0.2, Oak), 14.3, 1.45);
        room.Against(Compass.West, Sanitary.Bottles, 14.3, 1.45);
        room.Against(Compass.East, Hangings.Framed("Rules", Paintings.Rules, 0.44, 0.62), 14.95, 1.6);
        room.Put(Seats.Stool, 12.4, 15.0);
        room.Put(Rugs.Oval("Rubber mat", 2.5, 1.7, DarkPlum, Mustard), 11.9, 16.2);
        room.Put(Tables.Four("Table", 1.5, 0.72, 0.78, DarkWalnut, hasShelf: true), 11.8, 16.2);
        room.Put(LabThings.Still, 11.8, 16.2, 0, 0.78);
        room.Put(LabThings.Tank, 15.35, 14.1, 45);
        room.Put(Lumber.Sacks, 12.0, 18.55, 180);
        room.Against(Compass.West, Finery.Gown("Lab coat", Ivory, Teal), 16.7);
        room.Against(Compass.South, Shelves.Board("Jar shelf", 2.6, 0.22, Oak), 13.2, 1.6);
        // The shelf is 2.6 long around 13.2, from 11.9 to 14.5, and the three groups stand 0.8
        // apart around its middle.
        foreach (var x in (ReadOnlySpan<double>)[12.4, 13.2, 14.0])
            room.Against(Compass.South, Kitchenware.Jars("Specimens", 5), x, 1.6, away: 0.11);
        room.Against(Compass.South, Hangings.Framed("Subject", Paintings.Cabbage, 0.6, 0.49), 11.0, 1.85);
        room.Build(
            "Pipes",
            static m =>
            {
                // The surface and colour must be chosen before the tubes are drawn.
                m.Use(Metal, Copper);
                // The pairs are z first, then y, though the curve's points are x, y, z. Both pipes
                // start above the tank at 15.35, 14.1, run west along the south wall and turn
                // north at x 10.2; there only the heights, 2.5 and 2.7, keep them apart.
                foreach (var (z, y) in (ReadOnlySpan<(double, double)>)[(13.75, 2.5), (13.7, 2.7)])
                    m.Tube(
                        Curve.Through(3, (15.35, y, 14.1), (14.8, y, z), (11, y, z), (10.3, y, z + 0.3), (10.2, y, 15), (10.2, y, 18.85)),
                        0.04,
                        7
                    );
            }
        );
        room.Put(CellarThings.Barrel, 10.6, 14.1);
        foreach (var x in (ReadOnlySpan<double>)[11.8, 14.4])
            room.Put(Lamps.Bowl, x, 16.2, y: Plan.Ceiling);
    }
}
