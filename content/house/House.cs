using Content.HouseParts;
using static Content.Pictures.Surfaces;

namespace Content;

/// <summary>The house of Dame Vorla with its gardens: the same in every level, and what levels name their places by.</summary>
public static class House
{
    sealed record Fitted(RoomPlan Plan, Decor Decor, Action<Site>? Furnish = null);

    static readonly Fitted[] rooms =
    [
        new(Plan.Hall, Hall.Decor, Hall.Furnish),
        new(Plan.Landing, Landing.Decor, Landing.Furnish),
        new(Plan.Bedroom, Bedroom.Decor, Bedroom.Furnish),
        new(Plan.Living, new(LilacThistles, Parquet)),
        new(Plan.Study, new(GreenCrests, Parquet)),
        new(Plan.Kitchen, new(CreamFlowers, Checker) { Dado = Dado.Tiles, Echo = 0.8f }),
        new(Plan.Dining, new(OchreCrests, Parquet)),
        new(Plan.Grading, new(Plaster, Planks) { Paint = "D8CFC0" }),
        new(Plan.Bathroom, new(GoldSprigs, Octagons) { Dado = Dado.Tiles, DadoHeight = 1.2, Echo = 0.9f }),
        new(Plan.FosterRoom, new(Sums, Planks) { Dado = Dado.Skirting }),
        new(Plan.GuestRoom, new(BlueFlowers, Parquet)),
        new(Plan.DressingRoom, new(RoseThistles, Parquet)),
        new(Plan.SweetsRoom, new(SweetStripes, Planks) { Dado = Dado.Skirting }),
        new(Plan.Cellar, new(PaleBrick, CellarFlags) { Dado = Dado.Bare, HasCornice = false, Echo = 1 }),
        new(Plan.Lab, new(LabTiles, LabTiles) { Dado = Dado.Bare, HasCornice = false, Echo = 0.9f }),
        new(Plan.SecretChamber, new(PaleBrick, CellarFlags) { Dado = Dado.Bare, HasCornice = false, Echo = 0.9f }),
    ];

    static readonly Lazy<Dictionary<string, Place>> places = new(() =>
    {
        var found = new Dictionary<string, Place>();
        Build(found);
        return found;
    });

    [Template("House")]
    public static SceneObject Build() => Build([]);

    /// <summary>The house alone, without anybody in it.</summary>
    [Scene("HouseOnly")]
    static IEnumerable<SceneObject> Alone() => [Build()];

    /// <summary>Where levels put things: "room/piece", such as "bedroom/vanity".</summary>
    public static Place Spot(string name) => places.Value.TryGetValue(name.ToLowerInvariant(), out var place)
        ? place
        : throw new ArgumentException($"There is no place \"{name}\" in the house; near it are {string.Join(", ", Like(name))}");

    /// <summary>All named places.</summary>
    public static IEnumerable<string> Spots => places.Value.Keys;

    static IEnumerable<string> Like(string name) => Spots.Where(s => s.StartsWith(name.Split('/')[0].ToLowerInvariant())).DefaultIfEmpty("none");

    static SceneObject Build(Dictionary<string, Place> found)
    {
        var house = new SceneObject("House");
        var built = new Dictionary<RoomPlan, (Site Site, Room Room)>();
        foreach (var (plan, decor, _) in rooms)
        {
            var place = new SceneObject(plan.Name) { LocalPosition = new(0, (float)plan.Floor, 0) };
            place.SetParent(house, keepWorldPose: false);
            var room = new Room
            {
                Space = new(new((float)plan.InnerWest, 0, (float)plan.InnerSouth), new((float)plan.InnerEast, (float)Plan.Ceiling, (float)plan.InnerNorth)),
                Sun = decor.Sun, SunStrength = decor.SunStrength, Exposure = decor.Exposure, Echo = decor.Echo,
            };
            place.Add(room);
            built[plan] = (new(place, found, plan), room);
        }
        foreach (var (plan, decor, furnish) in rooms)
        {
            var site = built[plan].Site;
            Shell.Build(site, plan, decor);
            furnish?.Invoke(site);
        }

        foreach (var door in Plan.Doors)
        {
            // The front looks away from the room that the door belongs to.
            var ahead = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)door.Facing)) * 0.4f;
            var from = At(door.Storey, door.X - ahead.X, door.Z - ahead.Z);
            var to = At(door.Storey, door.X + ahead.X, door.Z + ahead.Z);
            // Behind the cellar door, stairs lead down below the hall's own.
            var behind = door.Kind == DoorKind.Basement ? Plan.Cellar : from!;
            Doorways.Hang(built[from!].Site, door, built[behind].Room, to == null ? null : built[to].Room);
        }
        foreach (var window in Plan.Windows)
        {
            var inside = Vector3.Transform(Vector3.UnitZ, Turn.Yaw((float)window.Facing)) * -0.4f;
            var room = At(window.Storey, window.X + inside.X, window.Z + inside.Z)!;
            WindowFrames.Set(built[room].Site, window, built[room].Room);
        }
        Stairwell(built[Plan.Hall].Site, built[Plan.Hall].Room, built[Plan.Landing].Room);
        Garden.Build(house, found);
        Openings.Wire(house);
        return house;

        static RoomPlan? At(Storey storey, double x, double z) =>
            rooms.Select(static r => r.Plan).FirstOrDefault(r => r.Storey == storey && r.Contains(x, z));
    }

    /// <summary>One sees from the hall to the landing through the hole in the ceiling.</summary>
    static void Stairwell(Site hall, Room below, Room above)
    {
        var well = Plan.Stairs.Well;
        // Lying on its back: it looks up, and its upper edge points south.
        var hole = new SceneObject("Stairwell")
        {
            LocalPosition = new((float)((well.West + well.East) / 2), (float)(Plan.Ceiling + 0.1), (float)well.North),
            LocalRotation = Turn.Of(-90, 0),
        };
        hole.SetParent(hall.Object, keepWorldPose: false);
        hole.Add<Opening>(o => (o.From, o.To, o.Size) = (below, above, new((float)(well.East - well.West), (float)(well.North - well.South))));
    }
}
