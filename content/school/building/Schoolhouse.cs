/*
 * Builds the school as one scene object from the plans of its rooms, doors and windows. Build
 * first calls Enter for each room, which raises and furnishes it and records it in a list. The
 * doorways and window frames come afterwards, because Beside searches that list to learn which
 * room lies on either side of an opening. The yard, the sky and one common floor collider complete
 * the scene.
 */
using Content.Gags;
using Content.HouseParts;

namespace Content.School;

/// <summary>The school: a hallway with a classroom and a library to the north,
/// the cafeteria to the south, and the playground at its east end.</summary>
static class Schoolhouse
{
    public const double Height = 3.6;

    /// <summary>
    /// Doors and windows must stay above the room plans: static fields are set in the order they
    /// are written, and Room hands both arrays on, so plans placed first would receive null.
    /// </summary>
    static readonly DoorPlan[] doors =
    [
        Door(-4, 1.75, Compass.South),
        Door(3.5, 1.75, Compass.South),
        Door(-3.8, -1.75, Compass.North),
        Door(3.8, -1.75, Compass.North),
        Door(12, 0, Compass.East),
    ];

    static readonly WindowPlan[] windows =
    [
        .. new[] { -9.6, -7, -4.4, 0.4, 3, 5.6 }.Select(x => Window(x, 9.25, Compass.North)),
        .. new[] { -4.2, -1.4, 1.4, 4.2 }.Select(x => Window(x, -10.75, Compass.South)),
        Window(-12, 0, Compass.West),
    ];

    public static readonly RoomPlan Hallway = Room("School hallway", -12, -1.75, 12, 1.75),
        Classroom = Room("Classroom", -12, 1.75, -2, 9.25),
        Library = Room("School library", -2, 1.75, 8, 9.25),
        Cafeteria = Room("Cafeteria", -6, -10.75, 6, -1.75);

    /// <summary>
    /// Yard.Front cuts its doorway with the same 2 by 2.6, so a change here is needed there too.
    /// </summary>
    static DoorPlan Door(double x, double z, double facing) => new(null, Storey.Ground, x, z, facing, Width: 2, Height: 2.6);

    static WindowPlan Window(double x, double z, double facing) =>
        new(null, Storey.Ground, x, z, facing, Width: 1.9, Sill: 0.95, Head: 3, Panes: 3);

    /// <summary>
    /// Each plan gets the openings of the whole school, not only its own.
    /// </summary>
    static RoomPlan Room(string name, double west, double south, double east, double north) =>
        new(name, Storey.Ground, west, south, east, north, Height) { Elsewhere = (doors, windows) };

    [Template("School/Schoolhouse")]
    static SceneObject Build()
    {
        var school = new SceneObject("Schoolhouse");
        var rooms = new List<(RoomPlan Plan, Site Site, Room Room)>();
        Enter(Hallway, Rooms.HallwayDecor, Rooms.Hallway);
        Enter(Classroom, Rooms.ClassroomDecor, Rooms.Classroom);
        Enter(Library, Rooms.LibraryDecor, Rooms.Library);
        Enter(Cafeteria, Rooms.CafeteriaDecor, Rooms.Cafeteria);
        Yard.Build(new(school.Part("Playground"), []));
        // The sun shines from the north. Otherwise the school's front would shade half the yard.
        school.Add(new Sky { Sun = new(42, 187) });

        // A door faces from one room into the next. The one at (-4, 1.75) faces south, so From is
        // the classroom and To the hallway. Beyond the east door there is no room, so its To is
        // null.
        foreach (var door in doors)
            school
                .Part("Doorway", new((float)door.X, 0, (float)door.Z), (float)door.Facing)
                .Add(
                    new Opening
                    {
                        From = Beside(door.X, door.Z, door.Facing + 180).Room,
                        To = Beside(door.X, door.Z, door.Facing).Room,
                        Size = new((float)door.Width, (float)door.Height),
                    }
                );
        // Windows face outwards, so the room is sought on the opposite side. Each window must lie
        // on a room's wall, or there is no site to set it in.
        foreach (var window in windows)
        {
            var (_, site, room) = Beside(window.X, window.Z, window.Facing + 180);
            WindowFrames.Set(site, window, room);
        }

        // One floor for all rooms, a hair above the rooms' own floors. Things that land on it recognise it by its tag.
        var floor = school.Part("Floor");
        floor.Tag = badStundent.InSchool.FloorTag;
        // The top lies at -0.997 + 1 = 0.003. The box runs from x -12.5 to 27.5 and z -11.25 to
        // 9.75, under the rooms and the playground.
        floor.Add(new BoxCollider { Center = new(7.5f, -0.997f, -0.75f), Size = new(40, 2, 21) });
        return school;

        void Enter(RoomPlan plan, Decor decor, Action<Site> furnish)
        {
            var site = new Site(school.Part(plan.Name), [], plan);
            var room = site.Object.Add(
                new Room
                {
                    Space = new(
                        new((float)plan.InnerWest, 0, (float)plan.InnerSouth),
                        new((float)plan.InnerEast, (float)Height, (float)plan.InnerNorth)
                    ),
                    Sun = decor.Sun,
                    Exposure = decor.Exposure,
                    Echo = decor.Echo,
                }
            );
            Shell.Build(site, plan, decor);
            Shell.KeepOutTheSun(site, plan, decor);
            // A lid 0.4 thick over the walls, reaching to their outer edges.
            site.Block(plan.West, Height, plan.South, plan.East, Height + 0.4, plan.North);
            furnish(site);
            rooms.Add((plan, site, room));
        }

        (RoomPlan Plan, Site Site, Room Room) Beside(double x, double z, double yaw)
        {
            // A step of 0.4 from the middle of the opening gets clear of the wall line. If no plan
            // contains that point, Find returns a tuple of nulls.
            var way = Vector3.Transform(Vector3.UnitZ * 0.4f, Turn.Yaw((float)yaw));
            return rooms.Find(room => room.Plan.Contains(x + way.X, z + way.Z));
        }
    }

    public static SceneObject Put(this Site site, Piece piece, Spot at) => site.Put(piece, at.At.X, at.At.Z, at.Yaw, at.At.Y);
}
