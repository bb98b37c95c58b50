using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Here she looks for a powder against giggling.</summary>
static class Lab
{
    public static readonly Decor Decor = new(LabTiles, LabTiles)
    {
        Dado = Dado.Bare,
        HasCornice = false,
        Exposure = 1.7f,
        Echo = 0.9f,
    };

    public static void Furnish(Site room)
    {
        room.Against(Compass.South, LabThings.Bench, 13.2);
        room.Against(Compass.East, LabThings.Computer, 16.2);
        room.Mark("Cage", Plan.Lab.InnerEast, 0, 16.2, 270);
        room.Against(Compass.East, LabThings.FuseBox, 17.9, 1.05);
        room.Against(Compass.North, Hangings.Framed("Blackboard", Paintings.Blackboard, 1.8, 0.9, Oak), 13.2, 1.62);
        room.Against(Compass.North, Shelves.Rack("Rack", 1.3, 1.9, 0.40, 4, Pine), 15.1);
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
        room.Against(Compass.East, Hangings.Framed("Rules", Paintings.Rules, 0.44, 0.62), 14.6, 1.6);
        room.Put(Seats.Stool, 12.4, 15.0);
        room.Put(CellarThings.Barrel, 10.6, 14.1);
        foreach (var x in (ReadOnlySpan<double>)[11.8, 14.4])
            room.Put(Lamps.Bowl, x, 16.2, y: Plan.Ceiling);
    }
}
