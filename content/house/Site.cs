namespace Content.HouseParts;

/// <summary>A spot where a level puts something, and the direction in which that thing faces.</summary>
public readonly record struct Place(Vector3 Position, float Yaw);

/// <summary>
/// A room or garden that is being furnished.
/// x and z are coordinates on the plan, y is measured from the floor, and yaw is the direction in which a thing faces.
/// </summary>
sealed class Site(SceneObject site, Dictionary<string, Place> places, RoomPlan? room = null)
{
    // Meshes made for a single place, such as walls and floors. They are kept in memory, so that building the house again costs nothing.
    static readonly Dictionary<string, Mesh> shapes = [];

    public SceneObject Object => site;

    /// <summary>
    /// Puts a piece down. Levels can then place things on it by naming the room and the piece, as in "bedroom/vanity".
    /// If the piece has no top, the things are placed at its foot.
    /// </summary>
    public SceneObject Put(Piece piece, double x, double z, double yaw = 0, double y = 0, string? name = null, double tilt = 0)
    {
        var thing = new SceneObject(name ?? piece.Name)
        {
            LocalPosition = new((float)x, (float)y, (float)z),
            LocalRotation = Turn.Of(0, (float)yaw, (float)tilt),
        }.Under(site);
        thing.Add(new Model { Mesh = piece.Mesh, IsStill = !piece.IsLoose });
        foreach (var solid in piece.Solids)
            Block(thing, solid);
        if (piece.Bulb is { } bulb)
        {
            // Otherwise the lamp's own body would block its light.
            thing.Get<Model>()!.CastsShadow = false;
            var lamp = Light($"{thing.Name} at {x:0} {z:0}", x, y + bulb.Height, z, "FFBE6E", bulb.Strength);
            // Lamps share a layer of traced light, because one switch serves them all, and a layer costs as much memory as the daylight.
            lamp.Get<Lamp>()!.Layer = y + bulb.Height > OverHead ? "Ceiling lamps" : "Low lamps";
            LampGlass.Of(thing, lamp);
        }
        var (aside, up, ahead) = piece.Top ?? default;
        Mark(thing.Name, Vector3.Transform(new((float)aside, (float)up, (float)ahead), thing.LocalRotation) + thing.LocalPosition, yaw);
        return thing;
    }

    /// <summary>Sets a piece against the wall on a side of the room; <paramref name="along"/> is its x or z on the plan.</summary>
    public SceneObject Against(double side, Piece piece, double along, double y = 0, string? name = null, double tilt = 0, double away = 0)
    {
        var wall = new Wall(room ?? throw new InvalidOperationException($"{site.Name} has no walls"), side);
        var (x, z) = wall.At(along, away);
        return Put(piece, x, z, wall.Yaw, y, name, tilt);
    }

    /// <summary>Builds something unique to this place; x and z are coordinates on the plan.</summary>
    public SceneObject Build(string name, Action<MeshBuilder> make)
    {
        var key = $"{site.Name} {name}";
        if (!shapes.TryGetValue(key, out var shape))
            shapes[key] = shape = MeshBuilder.Later(key, make);
        var thing = site.Part(name);
        thing.Add(new Model { Mesh = shape, IsStill = true });
        return thing;
    }

    /// <summary>
    /// Adds a part that is moved by scripts, such as a door.
    /// The scripts turn or shift its hinge, which is at zero while the part is at rest.
    /// </summary>
    /// <param name="pitch">Tilts the hinge, for parts that turn about another axis.</param>
    public static SceneObject Leaf(
        SceneObject thing,
        string hinge,
        Mesh mesh,
        double x,
        double y,
        double z,
        Solid? solid = null,
        double pitch = 0
    )
    {
        var pivot = new SceneObject(hinge)
        {
            LocalPosition = new((float)x, (float)y, (float)z),
            LocalRotation = Turn.Of((float)pitch, 0),
        }.Under(thing);
        var leaf = pivot.Part("Leaf");
        leaf.Add(new Model { Mesh = mesh });
        if (solid is not { } box)
            return leaf;
        leaf.Add<Passable>();
        Block(leaf, box);
        return leaf;
    }

    /// <summary>Marks a thing as moved by scripts, so that its lighting isn't traced in advance.</summary>
    public static SceneObject Loose(SceneObject thing)
    {
        thing.Get<Model>()!.IsStill = false;
        return thing;
    }

    /// <summary>An invisible solid box between two opposite corners, in the plan's coordinates.</summary>
    public void Block(double west, double bottom, double south, double east, double top, double north)
    {
        if (east - west < 0.001 || top - bottom < 0.001 || north - south < 0.001)
            return;
        Block(Solids, new((west + east) / 2, bottom, (south + north) / 2, east - west, top - bottom, north - south));
    }

    /// <summary>
    /// Fills a gap between furniture up to the height of a seat.
    /// A tired child can't jump, and would never get out of the gap.
    /// </summary>
    public void FillGap(double west, double south, double east, double north) =>
        Block(site.Part(Gap), new((west + east) / 2, 0, (south + north) / 2, east - west, 0.55, north - south));

    /// <summary>The name of every invisible box that fills a gap between furniture.</summary>
    public const string Gap = "Filled gap";

    /// <summary>An invisible slope that rises northwards.</summary>
    public SceneObject Ramp(double west, double east, double south, double low, double north, double high)
    {
        double run = north - south,
            rise = high - low;
        const double Thickness = 0.3;
        var ramp = new SceneObject("Ramp")
        {
            LocalPosition = new((float)((west + east) / 2), (float)((low + high) / 2), (float)((south + north) / 2)),
            LocalRotation = Turn.Of((float)(-Math.Atan2(rise, run) * 180 / Math.PI), 0),
        }.Under(Solids);
        Block(ramp, new(0, -Thickness, 0, east - west, Thickness, Math.Sqrt(run * run + rise * rise)));
        return ramp;
    }

    /// <summary>Lamps above this height hang from the ceiling.</summary>
    public const double OverHead = 1.9;

    /// <summary>A light that can be switched on and off.</summary>
    public SceneObject Light(string name, double x, double y, double z, Color color, double strength = 0.85, double flicker = 0)
    {
        var lamp = site.Part(name, new((float)x, (float)y, (float)z));
        lamp.Add(
            new Lamp
            {
                Color = color,
                Strength = (float)strength,
                Flicker = (float)flicker,
                Layer = $"{site.Name} {name}",
            }
        );
        return lamp;
    }

    /// <summary>Gives a place a name, so that levels don't need its coordinates.</summary>
    public void Mark(string name, double x, double y, double z, double yaw = 0) => Mark(name, new((float)x, (float)y, (float)z), yaw);

    void Mark(string name, Vector3 at, double yaw) =>
        places[$"{site.Name}/{name}".ToLowerInvariant()] = new(at + new Vector3(0, site.LocalPosition.Y, 0), (float)yaw);

    SceneObject Solids
    {
        get
        {
            if (site.Child("Solids") is { } known)
                return known;
            var solids = site.Part("Solids");
            return solids;
        }
    }

    /// <summary>
    /// Adds a slanted box to a chair.
    /// A player who gets into the corner between the chair and its table slides out along the box.
    /// </summary>
    public static void Round(SceneObject chair)
    {
        var legs = chair.Part("Legs", yaw: 45);
        Block(legs, new(0.58, 0.46, 0.58));
    }

    public static void Block(SceneObject thing, Solid solid) =>
        thing.Add(
            new BoxCollider
            {
                Center = new((float)solid.X, (float)(solid.Y + solid.Height / 2), (float)solid.Z),
                Size = new((float)solid.Width, (float)solid.Height, (float)solid.Depth),
            }
        );
}
