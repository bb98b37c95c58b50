/*
 * Builds two wooden huts from their entries in Plan and furnishes them. Build draws each outside
 * with Hut, hangs the door signs and lays a ramp over each roof to stand on. Hut makes one wall at
 * a time in that wall's own axes, cutting holes for the doors and windows that Plan has there, and
 * then lays the sloping roof. FurnishShed and FurnishSauna fill the rooms with fixed coordinates,
 * so they have to be adjusted by hand if Plan moves a hut.
 */
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>The shed and the sauna: wooden huts with a nearly flat roof that a child can stand on.</summary>
static class Outhouses
{
    public static readonly Decor Shed =
            new(Planks, Planks)
            {
                Dado = Dado.Bare,
                HasCornice = false,
                // A cool colour, because so much in here is orange.
                Paint = "A6C6CE",
                Ceiling = "C9A47A",
                Wood = Pine,
                Sun = new(32, 190),
                Exposure = 1.9f,
                Echo = 0.5f,
            },
        Sauna =
            new(Planks, Planks)
            {
                Dado = Dado.Bare,
                HasCornice = false,
                Paint = "F0CC98",
                Ceiling = "E8C490",
                Wood = Honey,
                Sun = new(32, 190),
                Exposure = 1.8f,
                Echo = 0.5f,
            };

    /// <summary>
    /// The ramps have to match the roofs drawn by Hut. Their overhang of 0.35 is Hut's 0.08 + 0.27,
    /// and both rise by 0.40 from south to north.
    /// </summary>
    public static void Build(Site site)
    {
        site.Build("Shed outside", static m => Hut(m, Plan.Shed, "9C6B52", Shutter));
        site.Build("Sauna outside", static m => Hut(m, Plan.Sauna, Oak, "6B8A5C"));
        DoorSigns.HangOverDoor(site, Plan.Shed, Plan.Shed.East + 0.1, door: 4);
        DoorSigns.HangOverDoor(site, Plan.Sauna, Plan.Sauna.West - 0.1, door: -6);
        // The roofs are left out of the walkable mesh, because only a ladder leads up there.
        foreach (var room in (ReadOnlySpan<RoomPlan>)[Plan.Shed, Plan.Sauna])
            site.Ramp(room.West - 0.35, room.East + 0.35, room.South - 0.35, room.Height + 0.12, room.North + 0.35, room.Height + 0.52)
                .Add<Passable>();
    }

    static void Hut(MeshBuilder m, RoomPlan room, Color boards, Color roof)
    {
        // The outer walls stand this far outside the room's own. The frames reach back by the same
        // amount, to line the depth of each hole.
        const double Out = 0.08;
        double width = (room.East - room.West) / 2 + Out,
            depth = (room.North - room.South) / 2 + Out,
            x = (room.West + room.East) / 2,
            z = (room.South + room.North) / 2;
        foreach (var side in (ReadOnlySpan<double>)[Compass.North, Compass.East, Compass.South, Compass.West])
        {
            // The east and west walls run from south to north, so their half length is depth, not
            // width.
            var runsNorth = side is Compass.East or Compass.West;
            var half = runsNorth ? depth : width;
            var holes = new List<Hole>();
            // Plan's doors and windows aren't sorted by hut, so each must match both the wall's
            // direction and the hut's place.
            foreach (var door in Plan.Doors)
                if (door.Facing == side && IsHere(door.X, door.Z))
                    Add(door.X, door.Z, door.Width, 0, door.Height);
            foreach (var window in Plan.Windows)
                if (window.Storey == Storey.Ground && window.Facing == side && IsHere(window.X, window.Z))
                    Add(window.X, window.Z, window.Width, window.Sill, window.Head);
            using (
                m.At(
                    x
                        + (
                            side == Compass.West ? -width
                            : side == Compass.East ? width
                            : 0
                        ),
                    0,
                    z
                        + (
                            side == Compass.South ? -depth
                            : side == Compass.North ? depth
                            : 0
                        ),
                    side
                )
            )
            {
                m.Use(Planks, boards);
                // The roof rises to the north; the walls follow it.
                m.Wall(-half, half, 0, room.Height + 0.12, holes);
                if (side == Compass.North)
                    m.Wall(-half, half, room.Height + 0.12, room.Height + 0.46, []);
                if (runsNorth)
                {
                    // Which end of the wall is north depends on the side, because each wall is
                    // turned to face outwards. The triangle has its high corner there and meets
                    // the strip added to the north wall, at 0.46 above the room's height.
                    var north = side == Compass.East ? -half : half;
                    m.Plate([(-half, room.Height + 0.12), (half, room.Height + 0.12), (north, room.Height + 0.46)], -0.02, 0, 0);
                }
                m.Use(Satin, Ivory);
                // Boards on the wall's ends. The faces against the wall, the ground and the roof
                // are left out, as they can't be seen.
                foreach (var end in BothSides)
                    m.Box(end * (half - 0.04), 0, 0, 0.12, room.Height + 0.12, 0.03, 0.006, Faces.Back | Faces.UpDown);
                foreach (var hole in holes)
                    m.Frame(
                        [(hole.Right, hole.Bottom), (hole.Right, hole.Top), (hole.Left, hole.Top), (hole.Left, hole.Bottom)],
                        [(0, -Out), (0, 0.03), (0.08, 0.03), (0.085, 0)],
                        // A window's frame goes all the way round; a door's has no lower side.
                        closed: hole.Bottom > 0
                    );
            }

            bool IsHere(double atX, double atZ) => Math.Abs(atX - x) < width + 0.1 && Math.Abs(atZ - z) < depth + 0.1;

            void Add(double atX, double atZ, double wide, double low, double high)
            {
                // Turns a place in the garden into a distance along the wall from its middle. The
                // sign changes with the side, because the wall's axes turn with it. On an east
                // wall with z = 5, a door at 4 that is 0.9 wide gives 1, and a hole from 0.55 to
                // 1.45.
                var at = side switch
                {
                    Compass.North => atX - x,
                    Compass.South => x - atX,
                    Compass.East => z - atZ,
                    _ => atZ - z,
                };
                holes.Add(new(at - wide / 2, low, at + wide / 2, high));
            }
        }
        m.Use(RoofTiles, roof);
        // The run is the hut's depth plus 0.27 at either end. With a depth of 2 it is 4.54, and
        // the lean is about 5 degrees.
        var lean = Math.Atan2(0.40, depth * 2 + 0.54);
        // The plate is drawn upright from its southern edge. A pitch of -90 would lay it level,
        // and the lean lifts its northern end.
        using (m.Tipped(x, room.Height + 0.11, z - depth - 0.27, pitch: lean * 180 / Math.PI - 90, yaw: 180))
            m.Plate(
                [(-width - 0.27, 0), (width + 0.27, 0), (width + 0.27, depth * 2 + 0.56), (-width - 0.27, depth * 2 + 0.56)],
                -0.02,
                0.07,
                0.01,
                hasBack: true
            );
    }

    public static void FurnishShed(Site room)
    {
        room.Against(Compass.West, Shelves.Rack("Shelf", 2.2, 1.9, 0.45, 4, Pine), 3.9);
        // The 1.9 and 4 repeat the rack's height and number of shelves. Change them together, or
        // the things will float or sink.
        room.Against(Compass.West, GardenTools.Tins, 3.5, Shelves.RackHeight(1.9, 4, 1), away: 0.22);
        room.Against(Compass.West, CellarThings.Crate, 4.5, Shelves.RackHeight(1.9, 4, 0), away: 0.23);
        room.Against(Compass.West, Kitchenware.Jars("Nails", 5), 4.4, Shelves.RackHeight(1.9, 4, 2), away: 0.2);
        room.Against(Compass.South, GardenTools.Rack, -6.6, 0.0, "ToolRack");
        room.Put(CellarThings.Crate, -8.4, 5.55, 6, name: "Chest");
        room.Put(CellarThings.Barrel, -5.5, 5.5);
        room.Against(Compass.North, Shelves.Board("FlowerPots", 1.1, 0.2, Pine), -8.1, 1.45);
        // The pots stand at 1.45, the height of the board put up just before.
        for (var i = 0; i < 3; i++)
            room.Against(Compass.North, FrontGarden.FlowerPot, -8.45 + i * 0.35, 1.45, $"Pot {i}", away: 0.1);
        room.Against(Compass.East, Hangings.Framed("Calendar", Paintings.Calendar, 0.34, 0.48, Oak), 2.75, 1.5);
        room.Against(Compass.South, Hangings.Framed("Keep off", Paintings.KeepOff, 0.44, 0.44, Pine), -8.3, 1.45);
        room.Put(Lamps.Bulb, -7, 4, y: 2.45);
    }

    public static void FurnishSauna(Site room)
    {
        room.Build(
            "Benches",
            static m =>
            {
                m.Use(RawWood, Honey);
                // Five slats share each bench's depth, less a gap of 0.012: on the upper one they
                // are 0.124 apart and 0.112 wide.
                foreach (var (x, y, depth) in (ReadOnlySpan<(double, double, double)>)[(19.55, 0.86, 0.62), (18.95, 0.42, 0.56)])
                    for (var i = 0; i < 5; i++)
                        m.Box(x - depth / 2 + (i + 0.5) * depth / 5, y, -6, depth / 5 - 0.012, 0.04, 3.7, 0.008);
                foreach (var z in (ReadOnlySpan<double>)[-7.6, -6, -4.4])
                {
                    m.Box(19.28, 0, z, 0.07, 0.86, 0.07, 0.006);
                    m.Box(18.70, 0, z, 0.07, 0.42, 0.07, 0.006);
                }
                for (var i = 0; i < 4; i++)
                    m.Box(19.88, 1.15 + i * 0.18, -6, 0.03, 0.10, 3.7, 0.008);
            }
        );
        // The blocks make the benches solid. Their tops are those of the slats: 0.42 + 0.04 = 0.46
        // and 0.86 + 0.04 = 0.90. The mark below uses 0.46 too.
        room.Block(18.66, 0, -7.9, 19.24, 0.46, -4.1);
        room.Block(19.24, 0, -7.9, 19.9, 0.90, -4.1);
        room.Mark("bench", 18.95, 0.46, -6, 270);
        room.Against(Compass.South, GardenTools.SaunaStove, 17.0);
        room.Put(GardenTools.Bucket, 17.6, -7.3);
        room.Put(Lamps.Bowl, 17.6, -6, y: 2.45);
    }
}
