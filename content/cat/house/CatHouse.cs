using Content.Gags;
using Content.HouseParts;

namespace Content.CatMode;

/// <summary>Her house as a cat needs it: some doors are open, there is room under the tables, and there are boxes to hide in.</summary>
static class CatHouse
{
    /// <summary>How many degrees each of these doors is open. All others stay shut.</summary>
    static readonly Dictionary<string, float> openDoors = new()
    {
        // At this angle, there is room for the cat between the door and the kitchen table.
        ["Door1"] = 120,
        ["Door3"] = 168,
        ["Door4"] = 92,
        ["SwingDoor"] = -168,
    };

    static readonly Spot[] boxes =
    [
        On(5.4, 0, 22.25, 285),
        On(0.6, 0, 18.5, 90),
        On(15.35, 0, 19.5, 270),
        On(6.5, 0, 16, 90),
        On(11.3, 0, 12.9),
        On(5.4, 0, 12.4, 270),
    ];

    static readonly Box indoors = new(new(0, -0.3f, 9), new(16.1f, 6.2f, 25.3f));

    public static readonly Spot Pouffe = On(3.25, 0, 23.1, 270);

    public static SceneObject Build()
    {
        var house = House.Bare();
        foreach (var thing in Parts.All(house).ToList())
        {
            if (thing.Get<Opening>() is { } opening && thing.Name.Contains("Door"))
                Door(thing, opening);
            else if (thing.Name is "Table" or "Desk" or "Console" or "PhoneTable" && thing.Get<BoxCollider>() is { } whole)
                MakeRoomBelow(thing, whole);
            // The house fills narrow gaps with invisible boxes. A cat can get out of any gap, so here they would only be in its way.
            else if (thing.Name == Site.Gap)
                thing.Active = false;
            // The teddy bear is on the way round the sofa, and to a cat it is as big as a boulder. Paw prints would lead right through it.
            else if (thing.Name == Toys.Bear.Name && thing.Parent!.Name == "Living")
                thing.LocalPosition = new(3.7f, 0.49f, 21.4f);
        }
        foreach (var window in Plan.Windows.Where(window => window.Opens))
            house
                .Part("Pane", On(window.X, (int)window.Storey * Plan.StoreyHeight, window.Z, window.Facing))
                .Solid(window.Width, Plan.Ceiling, Plan.OuterWall);
        foreach (var at in boxes)
            HidingBox(at).Under(house);
        Fridge(house);
        WayToTheDiningRoom(house);
        Prop(CatLooks.DogBasket, CatDog.Corner.Ahead(-0.1), 1.2).Under(house);
        Prop(CatLooks.Bowl, CatDog.Corner.Shifted(0.85, 0, -0.1)).Under(house);
        Prop(CatLooks.Pouffe, Pouffe).Solid(0.42, 0.3, 0.42).Under(house);
        // A still life covers her portrait. Otherwise a second face would appear behind hers whenever she is beside the dog's basket.
        Prop(CatLooks.HamInOils).Under(house.Child("Living")!.Child("Portrait")!);
        Attic.AddRoom(house);
        house.Add(
            new Whiskrun.EnvData
            {
                envInfo = [new() { name = "House", cameraBoundary = indoors }, new() { name = "Attic", cameraBoundary = Attic.Space }],
            }
        );
        return house;
    }

    static void Door(SceneObject door, Opening opening)
    {
        if (openDoors.TryGetValue(door.Name, out var degrees))
        {
            // Moves the door clear of the frame, so that the whole doorway is free.
            var leaf = door.Child("Hinge")!.Child(0);
            leaf.LocalPosition = new(-0.05f, 0, -0.13f * MathF.Sign(degrees));
            leaf.LocalRotation = Turn.Yaw(degrees);
            opening.Leaf = null;
        }
        // Nobody opens doors in this game, so she plans her routes round the closed ones.
        foreach (var passable in door.AllInChildren<Passable>())
            passable.Enabled = false;
    }

    static void MakeRoomBelow(SceneObject table, BoxCollider top)
    {
        const float Apron = 0.17f;
        var (size, middle) = (top.Size, top.Center);
        top.Size = size with { Y = Apron };
        top.Center = middle with { Y = size.Y - Apron / 2 };
        foreach (var x in BothSides)
        foreach (var z in BothSides)
            Site.Block(table, new(middle.X + x * (size.X / 2 - 0.07), 0, middle.Z + z * (size.Z / 2 - 0.07), 0.06, size.Y - Apron, 0.06));
    }

    /// <summary>The fridge as a single solid with a flat top.
    /// The cat jumps from the counter onto the rack beside the fridge, and from there onto the fridge.</summary>
    static void Fridge(SceneObject house)
    {
        var top = house.Part("Fridge top", On(10.4, 0, 22.25)).Solid(0.66, 1.75, 0.8);
        top.Volume("On the fridge", (0, 1.75, 0), 0.6, 0.4, 0.6).Add<Whiskrun.FridgeTrigger>();
    }

    /// <summary>Lets her and the cat squeeze past the kitchen chair that is in their way.</summary>
    static void WayToTheDiningRoom(SceneObject house)
    {
        var chairs = house.Child("Kitchen")!.Children.Where(thing => thing.Name == "Chair").ToList();
        // Invisible boxes round the chairs' legs keep the player from getting stuck there. The cat would only run into them.
        foreach (var each in chairs)
            each.Child("Legs")!.Active = false;
        var chair = chairs[^1];
        var aside = new Vector3(-0.08f, 0, 0.08f);
        chair.Add<Passable>();
        foreach (var solid in chair.AllInChildren<BoxCollider>())
            solid.Center += Vector3.Transform(aside, Quaternion.Inverse(chair.Rotation));
        house.Part("Heart of the chair", On(chair.Position + aside)).Solid(0.2, 0.45, 0.2);
    }

    static SceneObject HidingBox(Spot at)
    {
        var box = Prop(CatLooks.CardboardBox, at).Solid(0.62, 0.52, 0.62);
        box.Name = "Cardboard box";
        var peephole = box.Part("Turned", new(0, 0.245f, 0.12f)).Part("Peephole");
        peephole.Parent!.LocalAngles = new(-15, 0, 0);
        peephole.Tag = "MainCamera";
        var inside = new HidingSpot
        {
            hidingCamera = peephole.Add(new Camera { FieldOfView = 78, Near = 0.02f }),
            spawnPoint = box.Part("Exit", new(0, 0.02f, 0.6f)),
            maxRotationAngle = 30,
        };
        // The cat can jump in from three sides; the back of the box is against a wall.
        box.Volume("Hiding place", (0, 0, 0.5), 2, 1, 1.6).Add(inside);
        // The arrow says "Hide", because an arrow alone could also mean that the cat should jump onto the box.
        box.Hinted(0.85).Get<Whiskrun.HintMark>()!.arrow.Badge("Hide", Tone.Mint, 0, 122, 130, 56);
        return box;
    }

    public static IEnumerable<Whiskrun.HintMark> Boxes(SceneObject house) =>
        house.AllInChildren<HidingSpot>().Select(inside => inside.Object.Parent!.Get<Whiskrun.HintMark>()!);
}
