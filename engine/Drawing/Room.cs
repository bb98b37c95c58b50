using System.Numerics;

namespace Engine;

/// <summary>An indoor space with its own light and reflections. Rooms that can't be seen through open doorways and windows are not drawn.</summary>
/// <remarks>What hangs below the room's object belongs to the room; everything else is outdoors.</remarks>
public sealed class Room : Component
{
    internal static readonly List<Room> Running = [];

    /// <summary>The inner space, in the object's own axes.</summary>
    public Box Space;

    /// <summary>Where the sun of this room comes from (pitch down, yaw), chosen for the picture.</summary>
    public Vector2 Sun = new(28, 200);

    public float SunStrength = 1, Exposure = 1.8f;

    /// <summary>Seconds until a clap has died away: 0.4 with carpets and curtains, 0.9 between tiles.</summary>
    public float Echo = 0.45f;

    /// <summary>Towards the room's sun.</summary>
    internal Vector3 SunFrom => -Vector3.Transform(Vector3.UnitZ, Turn.Of(Sun.X, Sun.Y));

    internal Box WorldSpace => Space.Moved(Object.ToWorld);

    internal bool Reaches(in Box bounds, float further)
    {
        var space = WorldSpace;
        return new Box(space.Min - new Vector3(further), space.Max + new Vector3(further)).Touches(bounds);
    }

    internal bool Reaches(Vector3 point, float further)
    {
        var space = WorldSpace;
        return new Box(space.Min - new Vector3(further), space.Max + new Vector3(further)).Contains(point);
    }

    protected internal override void OnEnabled() => Running.Add(this);
    protected internal override void OnDisabled() => Running.Remove(this);
}

/// <summary>A hole between two rooms, or between a room and outdoors (no second room), through which one sees.</summary>
/// <remarks>The object stands in the middle of the hole's lower edge, between the two faces of the wall, and looks out of the first room.</remarks>
public sealed class Opening : Component
{
    internal static readonly List<Opening> Running = [];

    public Room? From, To;
    public Vector2 Size = new(1, 2.35f);

    /// <summary>Daylight falls in here.</summary>
    public bool IsWindow;

    /// <summary>The leaf that closes it; while it is shut nothing is seen through.</summary>
    public SceneObject? Leaf;

    /// The leaf's own pose when it closes the hole, as it was authored.
    Matrix4x4? shut;

    internal bool IsShut => Leaf.Exists() && Leaf.ActiveInScene && IsNear(Leaf.ToWorld, shut ??= Leaf.ToWorld);

    static bool IsNear(in Matrix4x4 a, in Matrix4x4 b) =>
        Vector3.DistanceSquared(a.Translation, b.Translation) < 1e-4f && a.M11 * b.M11 + a.M12 * b.M12 + a.M13 * b.M13 > 0.9995f;

    /// <summary>The rim of the hole, going round.</summary>
    internal (Vector3, Vector3, Vector3, Vector3) Corners
    {
        get
        {
            var pose = Object.ToWorld;
            return (At(-0.5f, 0), At(0.5f, 0), At(0.5f, 1), At(-0.5f, 1));
            Vector3 At(float across, float up) => Vector3.Transform(new(across * Size.X, up * Size.Y, 0), pose);
        }
    }

    internal Box Bounds
    {
        get
        {
            var (a, b, c, d) = Corners;
            return Box.Around([a, b, c, d]);
        }
    }

    /// <summary>An eye sees through it into a room, or outdoors, only from the other side.</summary>
    internal bool LeadsAway(Vector3 eye, Room? into)
    {
        // On the threshold one sees both.
        const float Threshold = 0.3f;
        var beyond = Vector3.Dot(eye - Position, Object.Forward);
        return into == To ? beyond < Threshold : beyond > -Threshold;
    }

    protected internal override void OnEnabled()
    {
        Running.Add(this);
        if (Leaf.Exists()) shut ??= Leaf.ToWorld;
    }

    protected internal override void OnDisabled() => Running.Remove(this);
}

/// <summary>A light that can be switched. Its light on still things is traced ahead as a layer of its own.</summary>
public sealed class Lamp : Component
{
    internal static readonly List<Lamp> Running = [];

    public Color Color = new(1, 0.62f, 0.28f);
    public float Strength = 0.85f, Radius = 0.06f;

    /// <summary>Lamps with the same layer name are switched and stored together.</summary>
    public string Layer = "";

    /// <summary>How much it flickers, like a fire.</summary>
    public float Flicker;

    internal Vector3 Light => new Vector3(Color.R, Color.G, Color.B) * Strength;

    /// <summary>The room that it lights; nothing is outdoors.</summary>
    internal Room? Home => Object.InParents<Room>();

    internal string LayerName => Layer != "" ? Layer : Object.Path;

    protected internal override void OnEnabled() => Running.Add(this);
    protected internal override void OnDisabled() => Running.Remove(this);
}

/// <summary>A solid block, such as a whole building, that hides what stands behind it from an eye outdoors.</summary>
public sealed class Bulk : Component
{
    internal static readonly List<Bulk> Running = [];

    /// <summary>In the object's own axes; nothing may be seen past its edges.</summary>
    public Box Space;

    /// <summary>All of a thing lies behind the block. What is hidden by something without dents has no corner in sight.</summary>
    internal bool Hides(in Box bounds, Vector3 eye)
    {
        var space = Space.Moved(Object.ToWorld);
        if (space.Contains(eye)) return false;
        for (var corner = 0; corner < 8; corner++)
        {
            var at = new Vector3((corner & 1) == 0 ? bounds.Min.X : bounds.Max.X, (corner & 2) == 0 ? bounds.Min.Y : bounds.Max.Y, (corner & 4) == 0 ? bounds.Min.Z : bounds.Max.Z);
            if (!IsBetween(space, eye, at)) return false;
        }
        return true;
    }

    static bool IsBetween(in Box space, Vector3 eye, Vector3 at)
    {
        var way = at - eye;
        way += new Vector3(way.X == 0 ? 1e-6f : 0, way.Y == 0 ? 1e-6f : 0, way.Z == 0 ? 1e-6f : 0);
        Vector3 one = (space.Min - eye) / way, other = (space.Max - eye) / way, near = Vector3.Min(one, other), far = Vector3.Max(one, other);
        var enters = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        return enters < MathF.Min(far.X, MathF.Min(far.Y, far.Z)) && enters is > 0 and < 1;
    }

    protected internal override void OnEnabled() => Running.Add(this);
    protected internal override void OnDisabled() => Running.Remove(this);
}
