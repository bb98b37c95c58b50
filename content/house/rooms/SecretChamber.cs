/*
 * Gives the chamber its look and fills it with two cells, partitions, pictures and a dance floor.
 * Positions share one set of axes, so things that belong together must be moved together.
 * Fixtures.Chamber depends on what Furnish makes here: it finds the cells among the room's
 * children by "Cell" and a number, and uses each cell's first leaf as its door.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Two cells, there to keep people away from the secret on the last wall: she used to dance.</summary>
static class SecretChamber
{
    /// <summary>Nobody was meant to know her favourite colour.</summary>
    static readonly Color Lilac = "B8A4FF";

    public static readonly Decor Decor = new(WhiteBrick, CellarFlags)
    {
        Dado = Dado.Bare,
        Paint = Lilac,
        HasCornice = false,
        Ceiling = "CDBFB0",
        Exposure = 1.9f,
        Echo = 0.9f,
    };

    public static void Furnish(Site room)
    {
        foreach (var (x, number) in (ReadOnlySpan<(double, int)>)[(11.3, 1), (13.5, 2)])
        {
            var cell = room.Put(ChamberThings.Cell, x, 11.9, 180, name: $"Cell{number}");
            // The door hangs from one edge, so its box is centred 0.36 away from the hinge: with a
            // width of 0.72 it covers -0.36 to 0.36 of the cell.
            Site.Leaf(cell, "Hinge", ChamberThings.CellDoor.Mesh, -0.36, 0, 0, new(0.36, 0, 0, 0.72, 2.1, 0.05));
        }
        room.Build(
            "Partition",
            static m =>
            {
                m.Use(WhiteBrick, Lilac);
                foreach (var x in (ReadOnlySpan<double>)[12.4, 14.62])
                    m.Box(x, 0, 12.66, 0.12, Plan.Ceiling, 1.52, 0.006, Faces.UpDown | Faces.Front);
            }
        );
        // These blocks repeat the partitions above, as opposite corners instead of middle and
        // size: 12.4 ± 0.06 gives 12.34 to 12.46, and 12.66 ± 0.76 gives 11.9 to 13.42. Change
        // both together.
        room.Block(12.34, 0, 11.9, 12.46, Plan.Ceiling, 13.42);
        room.Block(14.56, 0, 11.9, 14.68, Plan.Ceiling, 13.42);

        room.Against(Compass.East, ChamberThings.Trophies, 10.6);
        room.Against(Compass.East, Hangings.Gilded("Dance", Paintings.Dance, 0.95, 0.95), 10.6, 1.95);
        room.Against(Compass.South, Hangings.Pinned("Photo 1", Paintings.Dance, 0.34, 0.34), 15.1, 1.72, tilt: 4);
        room.Against(Compass.South, Hangings.Pinned("Photo 2", Paintings.LittleVorla, 0.28, 0.35), 14.6, 1.52, tilt: -6);
        room.Against(Compass.South, Hangings.Pinned("Photo 3", Paintings.Dance, 0.40, 0.40), 14.0, 1.70, tilt: -3);
        room.Against(Compass.South, Hangings.Pinned("Photo 4", Paintings.Cat, 0.30, 0.30), 13.45, 1.55, tilt: 5);
        room.Against(Compass.South, Hangings.Pinned("Poster", Paintings.Dance, 0.62, 0.62), 12.4, 1.62, tilt: 2);
        // The two notices share the x of the cells, 11.3 and 13.5, so a cell that moves should
        // take its notice along.
        room.Against(Compass.North, Hangings.Pinned("Rules", Paintings.Rules, 0.38, 0.54), 11.3, 1.5, tilt: -3);
        room.Against(Compass.North, Hangings.Pinned("Where to play", Paintings.WhereToPlay, 0.56, 0.43), 13.5, 1.5, tilt: 4);
        room.Put(ChamberThings.MirrorBall, 14.2, 10.4, y: Plan.Ceiling);
        room.Put(Rugs.Oval("Dance floor", 2.4, 1.9, DarkPlum, Gold), 14.0, 10.4);
        room.Put(Lamps.Bulb, 11.2, 10.6, y: Plan.Ceiling);
    }
}
