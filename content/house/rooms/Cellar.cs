using Content.Pictures;
using static Content.HouseParts.Plan;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Damp, low, full of shelves; the stairs come down from the hall.</summary>
static class Cellar
{
    public static readonly Decor Decor = new(PaleBrick, CellarFlags) { Dado = Dado.Bare, HasCornice = false, Ceiling = "CDBFB0", Exposure = 2.0f, Echo = 1 };

    const double West = 8.68, East = Stairs.East - InnerWall / 2;

    public static void Furnish(Site room)
    {
        Steps(room);

        room.Put(CellarThings.Slab, 2.0, 17.9, name: "Slab");
        var freezer = room.Against(Compass.North, CellarThings.Freezer, 2.0);
        Site.Leaf(freezer, "Hinge", CellarThings.FreezerLid.Mesh, 0, 0.85, 0);
        room.Against(Compass.North, Shelves.Rack("Shelf", 2.0, 1.9, 0.46, 4, Pine), 4.4);
        room.Against(Compass.North, Kitchenware.Jam, 4.9, Shelves.RackHeight(1.9, 4, 2), away: 0.2);
        room.Against(Compass.North, Kitchenware.Jars("Jars", 5), 3.95, Shelves.RackHeight(1.9, 4, 2), away: 0.2);
        room.Against(Compass.North, Kitchenware.Pot, 4.7, Shelves.RackHeight(1.9, 4, 3), away: 0.22);
        room.Against(Compass.North, CellarThings.Crate, 3.95, Shelves.RackHeight(1.9, 4, 0), away: 0.23);
        room.Against(Compass.West, CellarThings.Boiler, 15.2);
        room.Against(Compass.West, CellarThings.Wine, 12.7);
        room.Put(CellarThings.Barrel, 0.6, 9.75);
        room.Put(CellarThings.Barrel, 1.28, 9.62);
        room.Put(CellarThings.Barrel, 0.62, 10.45);
        room.Put(CellarThings.Washing, 5.6, 13.6, 8);
        room.Put(CellarThings.Crate, 5.3, 9.6, 8);
        room.Put(CellarThings.Crate, 5.95, 9.62, -5);
        room.Put(CellarThings.Crate, 5.6, 9.60, 14, 0.43);
        room.Against(Compass.South, Shelves.Rack("LowShelf", 1.6, 1.5, 0.42, 3, Pine), 3.4);
        room.Against(Compass.South, Toys.Horse, 3.2, Shelves.RackHeight(1.5, 3, 0), away: 0.25);
        room.Against(Compass.East, Hangings.Framed("Old portrait", Paintings.LittleVorla, 0.5, 0.62), 12.1, 1.5, tilt: 9);
        foreach (var (x, z) in (ReadOnlySpan<(double, double)>)[(4, 11), (3, 16.2), (8.2, 18.0), (8.0, 10.8)]) room.Put(CellarThings.Bulb, x, z, y: Ceiling, name: $"Bulb {x:0}");
    }

    static void Steps(Site room)
    {
        room.Build("Steps", static m =>
        {
            m.Use(CellarFlags, "D8CEC8");
            for (var i = 0; i < Stairs.Risers - 1; i++)
            {
                double z = Stairs.South + i * Stairs.Tread, y = i * Stairs.Rise;
                m.Box((West + East) / 2, y, z + Stairs.Tread / 2 - 0.01, East - West, Stairs.Rise, Stairs.Tread + 0.02, 0.012, Faces.Ends | Faces.Bottom | Faces.Back);
            }
            // The open side, as seen from the shelves.
            m.Use(PaleBrick);
            using (m.At(West, 0, 0, yaw: 270))
            {
                m.Plate([(Stairs.South, 0), (Stairs.North + 0.1, 0), (Stairs.North + 0.1, StoreyHeight), (Stairs.North, StoreyHeight), (Stairs.South, Stairs.Rise)], -0.02, 0, 0);
            }
            using (m.At((West + East) / 2, 0, Stairs.North + 0.1)) m.Wall(-(East - West) / 2, (East - West) / 2, 0, Ceiling, []);
            m.Use(Wood, DarkWalnut);
            m.Tube(Curve.Line((West + 0.06, 1.05, Stairs.South), (West + 0.06, StoreyHeight + 0.85, Stairs.North)), 0.026, 7);
            for (var i = 0; i < 8; i++) m.Bar((West + 0.06, i * 2 * Stairs.Rise, Stairs.South + i * 2 * Stairs.Tread + 0.1), (West + 0.06, i * 2 * Stairs.Rise + 1.1, Stairs.South + i * 2 * Stairs.Tread + 0.1), 0.014, 6);
        });
        room.Ramp(West, East, Stairs.South - Stairs.Tread, 0, Stairs.North, StoreyHeight);
        // Under the steps, and the way in at their upper end.
        room.Block(West - 0.05, 0, Stairs.South + 1.0, West + 0.02, Ceiling, Stairs.North + 0.1);
        room.Block(West, 0, Stairs.North, East, Ceiling, Stairs.North + 0.12);
        room.Block(West, Ceiling, Stairs.North - 0.02, East, StoreyHeight, Stairs.North + 0.2);
    }

    /// <summary>The narrow space between the cellar door and the cellar's ceiling, below the hall's own stairs.</summary>
    public static void Shaft(Site shaft)
    {
        shaft.Build("Shaft", static m =>
        {
            double south = Stairs.South, north = Stairs.North + 0.06, middle = (West + East) / 2, half = (East - West) / 2;
            m.Use(PaleBrick);
            using (m.At(West + 0.03, 0, 0, yaw: 90)) m.Wall(-north, -south, -0.2, Ceiling, []);
            using (m.At(East - 0.005, 0, 0, yaw: 270)) m.Wall(south, north, -0.2, Ceiling, []);
            using (m.At(middle, 0, south + 0.01)) m.Wall(-half, half, -0.2, 0.3, []);
            using (m.At(middle, 0, north, yaw: 180))
            {
                var door = -(9.3 - middle);
                m.Wall(-half, half, 0, Ceiling, [new(door - 0.5, 0, door + 0.5, 2.35)]);
            }
            m.Floor(West, Stairs.North, East, north + 0.1, 0.002);
            // The steps above, from below.
            m.Use(RawWood, Walnut);
            var run = Math.Sqrt(Math.Pow(Stairs.North - south, 2) + StoreyHeight * StoreyHeight);
            using (m.Tipped(middle, -0.05, south, pitch: 90 - Math.Atan2(StoreyHeight, Stairs.North - south) * 180 / Math.PI))
            using (m.At(0, 0, 0, yaw: 180)) m.Wall(-half, half, 0, run, []);
        });
        shaft.Put(CellarThings.Bulb, 9.3, 16.9, y: 2.62);
    }
}
