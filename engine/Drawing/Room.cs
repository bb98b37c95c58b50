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

    /// <summary>An eye that is beyond this hole already sees nothing of that room, or of outdoors, through it.</summary>
    internal bool IsBeyond(Vector3 eye, Room? into)
    {
        const float Threshold = 0.3f;
        if ((into ?? From ?? To) is not { } known) return false;
        Vector3 normal = Object.Forward, half = known.WorldSpace.Size / 2;
        float ahead = Vector3.Dot(eye - Position, normal), room = Vector3.Dot(known.WorldSpace.Center - Position, normal), reach = Vector3.Dot(Vector3.Abs(normal), half);
        // Some holes lie in the middle of a room, as above stairs.
        if (MathF.Abs(ahead) < Threshold || MathF.Abs(room) < reach - Threshold) return false;
        return ahead > 0 == room > 0 == (into != null);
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
