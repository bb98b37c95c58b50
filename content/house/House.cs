using Content.HouseParts;

namespace Content;

/// <summary>Dame Vorla's house and gardens, the same in every level. Levels place things by the names of its rooms and furniture.</summary>
public static class House
{
    sealed record Fitted(RoomPlan Plan, Decor Decor, Action<Site> Furnish);

    static readonly Fitted[] rooms =
    [
        new(Plan.Hall, Hall.Decor, Hall.Furnish),
        new(Plan.Landing, Landing.Decor, Landing.Furnish),
        new(Plan.Bedroom, Bedroom.Decor, Bedroom.Furnish),
        new(Plan.Living, LivingRoom.Decor, LivingRoom.Furnish),
        new(Plan.Study, Study.Decor, Study.Furnish),
        new(Plan.Kitchen, Kitchen.Decor, Kitchen.Furnish),
        new(Plan.Dining, DiningRoom.Decor, DiningRoom.Furnish),
        new(Plan.Grading, GradingRoom.Decor, GradingRoom.Furnish),
        new(Plan.Bathroom, Bathroom.Decor, Bathroom.Furnish),
        new(Plan.FosterRoom, FosterRoom.Decor, FosterRoom.Furnish),
        new(Plan.GuestRoom, GuestRoom.Decor, GuestRoom.Furnish),
        new(Plan.DressingRoom, DressingRoom.Decor, DressingRoom.Furnish),
        new(Plan.SweetsRoom, SweetsRoom.Decor, SweetsRoom.Furnish),
        new(Plan.Cellar, Cellar.Decor, Cellar.Furnish),
        new(Plan.Lab, Lab.Decor, Lab.Furnish),
        new(Plan.SecretChamber, SecretChamber.Decor, SecretChamber.Furnish),
        new(Plan.Shed, Outhouses.Shed, Outhouses.FurnishShed),
        new(Plan.Sauna, Outhouses.Sauna, Outhouses.FurnishSauna),
    ];

    static readonly Lazy<Dictionary<string, Place>> places = new(() =>
    {
        var found = new Dictionary<string, Place>();
        Build(found);
        foreach (var (name, place) in Halloween.Graves)
            found[name] = place;
        return found;
    });

    [Template("House")]
    public static SceneObject Build()
    {
        var house = Build([]);
        // The rooms must be built by now, because these calls look for the furniture in them.
        Openings.Wire(house);
        Storage.Wire(house);
        LightSwitches.Wire(house);
        HidingPlaces.Wire(house);
        Playthings.Wire(house);
        Fixtures.Wire(house);
        return house;
    }

    /// <summary>The house, furnished and lit but with nothing in it to interact with, for modes with rules of their own.</summary>
    public static SceneObject Bare() => Build([]);

    /// <summary>The house alone, without anybody in it.</summary>
    [Scene("HouseOnly")]
    static IEnumerable<SceneObject> Alone() => [Build()];

    /// <summary>Returns the place called "room/piece", such as "bedroom/vanity". Levels put their things there.</summary>
    public static Place Spot(string name) =>
        places.Value.TryGetValue(name.ToLowerInvariant(), out var place)
            ? place
            : throw new ArgumentException($"There is no place \"{name}\" in the house; {Choice(name)}");

    public static IEnumerable<string> Spots => places.Value.Keys;

    static string Choice(string name)
    {
        var room = name.Split('/')[0].ToLowerInvariant();
        var byRoom = Spots.ToLookup(spot => spot.Split('/')[0]);
        return byRoom.Contains(room)
            ? $"in that room are {string.Join(", ", byRoom[room])}"
            : $"its rooms are {string.Join(", ", byRoom.Select(pieces => pieces.Key))}";
    }

    static SceneObject Build(Dictionary<string, Place> found)
    {
        var house = new SceneObject("House");
        // The cellar stairs come first. They are inside the hall's space, and a point belongs to the first room that contains it.
        var (shaft, behindCellarDoor) = Enter(
            Plan.CellarStairs.Name,
            0,
            new(
                new((float)Plan.CellarStairs.West, -0.2f, (float)Plan.CellarStairs.South),
                new((float)Plan.CellarStairs.East, 1.3f, (float)Plan.CellarStairs.North)
            ),
            Cellar.Decor with
            {
                Exposure = 1.25f,
            }
        );
        var built = new Dictionary<RoomPlan, (Site Site, Room Room)>();
        foreach (var (plan, decor, _) in rooms)
        {
            Vector3 least = new((float)plan.InnerWest, 0, (float)plan.InnerSouth),
                most = new((float)plan.InnerEast, (float)plan.Height, (float)plan.InnerNorth);
            built[plan] = Enter(plan.Name, plan.Floor, new(least, most), decor, plan);
        }

        Cellar.Shaft(shaft);
        foreach (var (plan, decor, furnish) in rooms)
        {
            Shell.Build(built[plan].Site, plan, decor);
            furnish(built[plan].Site);
        }
        foreach (var door in Plan.Doors)
        {
            // The door's front faces away from the room that the door belongs to.
            var ahead = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)door.Facing)) * 0.4f;
            var (site, from) = built[At(door.Storey, door.X - ahead.X, door.Z - ahead.Z)!];
            var to = At(door.Storey, door.X + ahead.X, door.Z + ahead.Z);
            Doorways.Hang(site, door, door.Kind == DoorKind.Basement ? behindCellarDoor : from, to == null ? null : built[to].Room);
        }
        foreach (var window in Plan.Windows)
        {
            var inside = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)window.Facing)) * -0.4f;
            var (site, room) = built[At(window.Storey, window.X + inside.X, window.Z + inside.Z)!];
            WindowFrames.Set(site, window, room);
        }
        Stairwell(built[Plan.Hall].Site, built[Plan.Hall].Room, built[Plan.Landing].Room);
        Stairwell(built[Plan.Cellar].Site, built[Plan.Cellar].Room, behindCellarDoor);
        Garden.Build(house, found);
        return house;

        (Site, Room) Enter(string name, double floor, Box space, Decor decor, RoomPlan? plan = null)
        {
            var place = house.Part(name, new(0, (float)floor, 0));
            var room = new Room
            {
                Space = space,
                Sun = decor.Sun,
                SunStrength = decor.SunStrength,
                Exposure = decor.Exposure,
                Echo = decor.Echo,
            };
            place.Add(room);
            return (new(place, found, plan), room);
        }

        static RoomPlan? At(Storey storey, double x, double z) =>
            rooms.Select(static r => r.Plan).FirstOrDefault(r => r.Storey == storey && r.Contains(x, z));
    }

    /// <summary>Lets players see from a room into the one above, through the hole in its ceiling.</summary>
    static void Stairwell(Site room, Room below, Room above)
    {
        var well = Plan.Stairs.Well;
        // The opening lies on its back: it faces up, and its upper edge points south.
        var hole = new SceneObject("Stairwell")
        {
            LocalPosition = new((float)((well.West + well.East) / 2), (float)(Plan.Ceiling + 0.1), (float)well.North),
            LocalRotation = Turn.Of(-90, 0),
        }.Under(room.Object);
        hole.Add(
            new Opening
            {
                From = below,
                To = above,
                Size = new((float)(well.East - well.West), (float)(well.North - well.South)),
                Depth = (float)(Plan.StoreyHeight - Plan.Ceiling),
            }
        );
    }
}
