using Content.Levels;
using Content.Pictures;

namespace Content.Match;

/// <summary>Where the two players begin, where the gift boxes can be, where glue can be poured, and the ways out.</summary>
static class MatchPlaces
{
    public const string GiftBlip = "Gift blip",
        TrapBlip = "Trap blip",
        AlarmBlip = "Alarm blip",
        ExitBlip = "Exit blip";

    const float Upstairs = 3.2f,
        Cellar = -3.2f;

    public static readonly Vector3 HeadOfTheStairs = new(9.3f, Upstairs, 17.9f),
        FootOfTheCellarStairs = new(9.3f, Cellar, 12);

    /// The neighbour begins outside the back door, so that the thief has time to get into the hall before she comes in.
    static readonly (Vector3 At, float Yaw)[] thiefStarts = [(new(0, 0, 35.5f), 145), (new(21, 0, 34.5f), 200), (new(-7, 0, 27), 115)],
        herStarts = [(new(6, 0, 5), 90), (new(11, 0, 5), 250), (new(8, 0, 3), 0)];

    /// No gift box is on the ground floor, so the thief has to get past her twice.
    /// None is in the lab, because the key card that opens it is missing in a match.
    // csharpier-ignore
    static readonly Vector3[][] giftPlaces =
    [
        [new(3.6f, Upstairs, 21.2f), new(2.2f, Upstairs, 19.6f), new(3, Upstairs, 14.8f), new(3.2f, Upstairs, 11)],
        [new(14.6f, Upstairs, 23), new(15, Upstairs, 13), new(14.8f, Upstairs, 16.8f), new(12.2f, Upstairs, 10.8f)],
        [new(1.2f, Cellar, 13.6f), new(6.3f, Cellar, 17.2f), new(1.2f, Cellar, 10.4f), new(1.9f, Cellar, 17)],
    ];

    /// Anyone who sees her glue can get past it on one side, even while the leaves of an open door narrow the way.
    /// The glue in the cellar is a few steps away from the stairs. At their foot, the last steps would hide it from a thief who comes down.
    // csharpier-ignore
    public static readonly (string Name, Vector3 At)[] Traps =
    [
        ("Front door", new(8, 0, 23.2f)), ("Back door", new(7.6f, 0, 11)), ("Kitchen door", new(14.3f, 0, 21)), ("Terrace", new(2, 0, 17)),
        ("Foot of the stairs", new(8.5f, 0, 11.4f)), ("Middle of the hall", new(7.4f, 0, 19.6f)),
        ("Top of the stairs", new(8.6f, Upstairs, 18.5f)), ("Bedroom door", new(7.6f, Upstairs, 21)),
        ("Bathroom door", new(4.2f, Upstairs, 15.5f)), ("Cellar", new(7.3f, Cellar, 12)),
    ];

    /// Where the bot pours its glue: along the routes to the gift boxes.
    static readonly string[] botsTraps = ["Front door", "Top of the stairs", "Cellar"];

    /// Against a human neighbour there are three ways out, because nobody can watch three at once.
    /// The bot doesn't lie in wait, so with three ways out, the thief would be gone before they met.
    /// Its only way out is just outside the garden gate, where the thief sees the arrow from the front door.
    static readonly Vector3[] exits = [new(8, 0, 36.6f), new(20, 0, 35.5f), new(-2, 0, -1)],
        exitsFromBot = [new(8, 0, 39.6f)];

    public static Mesh GiftBox => Template($"Items/{ItemName.GIFTBOX}").Get<Model>()!.Mesh!;

    public static void Add(SceneObject group, GameManagerMultiplayer match)
    {
        var says = match.mUIControllerMultiplayer.AssistantText;
        match.spawnPointIntruder = [.. thiefStarts.Select(Start)];
        match.spawnPointNeighbor = [.. herStarts.Select(Start)];

        SceneObject[] boxes = [.. giftPlaces.Select((places, i) => Box(group, i + 1, places[0], says))];
        match.mLevelDataMultiplayer = match.Object.Add(
            new LevelDataMultiplayer
            {
                mCollectable = boxes,
                StealObj = boxes,
                relocatePositions = [.. giftPlaces.Select(PlacesOfAGift)],
                Objective =
                [
                    "There are three gift boxes in her house: two upstairs, one in the cellar. Take one and carry it to a green arrow outside.",
                ],
            }
        );

        match.trapsParent = group.Part("Traps");
        match.mtraps = [.. Traps.Select((trap, id) => Glue(match.trapsParent, id, trap.At))];
        match.botsTraps = [.. Traps.Index().Where(trap => botsTraps.Contains(trap.Item.Name)).Select(trap => trap.Index)];
        match.trapsParent.Active = false;
        match.exitColliders = Exits("Exits", exits);
        match.exitsFromBot = Exits("Exits from the bot", exitsFromBot);

        SceneObject Start((Vector3 At, float Yaw) place)
        {
            var start = group.Part("Start", place.At);
            start.LocalRotation = Turn.Yaw(place.Yaw);
            return start;
        }

        SceneObject Exits(string name, Vector3[] places)
        {
            var all = group.Part(name).Hidden();
            foreach (var place in places)
                Exit(all, match, place);
            return all;
        }

        SceneObject PlacesOfAGift(Vector3[] places)
        {
            var all = group.Part("Places of a gift box");
            foreach (var place in places)
                all.Part("Place", place);
            return all;
        }
    }

    static SceneObject Box(SceneObject group, int number, Vector3 at, Label says)
    {
        var box = group.Part($"Gift box {number}", at);
        box.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        box.Tag = GiftBlip;
        box.Add(new NetworkView { Id = MatchGroup.FirstView + number });
        var look = box.Part("Look");
        look.LocalScale = new(1.6f);
        look.Add(new Model { Mesh = GiftBox });
        // This collider is switched on only for the thief; otherwise, the neighbour could steal the box herself.
        var solid = box.Add(
            new BoxCollider
            {
                Center = new(0, 0.3f, 0),
                Size = new(0.64f, 0.6f, 0.64f),
                Enabled = false,
            }
        );
        box.Add(new SphereCollider { IsTrigger = true, Radius = 4 });
        Volume(box, "Room", default, new(6, 2, 6)).Add(new RoomEnterCheck { AssistantText = says });
        box.Add(
            new InteractableMultiplayer
            {
                ObjectID = number,
                mObject = box,
                objCol = solid,
                AssistantText = says,
            }
        );
        return box;
    }

    static SceneObject Glue(SceneObject parent, int id, Vector3 at)
    {
        var trap = Volume(parent, $"Trap {id}", at, new(0.8f, 0.5f, 0.8f)).Hidden();
        trap.Tag = TrapBlip;
        trap.Add(new Model { Mesh = puddle, CastsShadow = false });
        trap.Add(new AudioSource { Clip = Clip("splat") });
        trap.Add(new Trap { trapId = id });
        var alarm = trap.Part("Alarm");
        alarm.Tag = AlarmBlip;
        trap.Add(new AlarmOnRadar { Blip = alarm, Alarm = trap.Add(new BlinkInRadar { Enabled = false }) });
        return trap;
    }

    static void Exit(SceneObject parent, GameManagerMultiplayer match, Vector3 at)
    {
        var exit = Volume(parent, "Exit", at, new(2.8f, 2, 2.8f));
        exit.Add(new ExitColliders { gameManagerMultiplayer = match });
        var sign = exit.Part("Sign");
        sign.Tag = ExitBlip;
        sign.Add(new Model { Mesh = exitSign, CastsShadow = false });
        sign.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 90 });
    }

    static SceneObject Volume(SceneObject parent, string name, Vector3 at, Vector3 size)
    {
        var volume = LevelWords.Volume(name, at, size);
        volume.Under(parent);
        return volume;
    }

    static readonly Mesh puddle = MeshBuilder.Later(
        "Puddle of glue",
        m =>
        {
            m.Use(Surfaces.Gloss, Palette.Sun);
            m.Sheet(
                40,
                4,
                (u, v) =>
                {
                    var (sine, cosine) = Math.SinCos(u * Math.Tau);
                    // The puddle covers exactly the area in which the glue catches a foot.
                    var reach = v * (0.62 + 0.05 * Math.Sin(u * Math.Tau * 5) + 0.04 * Math.Sin(u * Math.Tau * 3 + 1));
                    return new((float)(cosine * reach), (float)(0.016 + 0.024 * (1 - v * v * v * v)), (float)(sine * reach));
                },
                closed: true
            );
        }
    );

    /// A ring on the ground, and an arrow that points into it.
    static readonly Mesh exitSign = MeshBuilder.Later(
        "Way out",
        m =>
        {
            m.Use(Surfaces.Glow, "2FE08A");
            m.Lathe(0, 0, 0, [(1.1, 0.02), (1.05, 0.07), (0.95, 0.07), (0.9, 0.02)]);
            m.Lathe(0, 1.3, 0, [(0, 0), (0.42, 0.55), (0.16, 0.55), (0.16, 1.1), (0, 1.1)]);
        }
    );
}
