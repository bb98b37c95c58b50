using System.Numerics;

namespace Engine;

/// <summary>An indoor space with its own light and reflections. Rooms that can't be seen through open doorways and windows are not drawn.</summary>
/// <remarks>What hangs below the room's object belongs to the room; everything else is outdoors.</remarks>
public sealed class Room : Component
{
    /// <summary>The inner space, in the object's own axes.</summary>
    public Box Space;

    /// <summary>Where the sun of this room comes from (pitch down, yaw), chosen for the picture.</summary>
    public Vector2 Sun = new(28, 200);

    public float SunStrength = 1, Exposure = 1.8f;

    /// <summary>Seconds until a clap has died away: 0.4 with carpets and curtains, 0.9 between tiles.</summary>
    public float Echo = 0.45f;
}

/// <summary>A hole between two rooms, or between a room and outdoors (no second room), through which one sees.</summary>
/// <remarks>The object stands in the middle of the hole's lower edge, between the two faces of the wall, and looks out of the first room.</remarks>
public sealed class Opening : Component
{
    public Room? From, To;
    public Vector2 Size = new(1, 2.35f);

    /// <summary>Daylight falls in here.</summary>
    public bool IsWindow;

    /// <summary>The leaf that closes it; while it is shut nothing is seen through.</summary>
    public SceneObject? Leaf;
}

/// <summary>A light that can be switched. Its light on still things is traced ahead as a layer of its own.</summary>
public sealed class Lamp : Component
{
    public Color Color = new(1, 0.62f, 0.28f);
    public float Strength = 0.85f, Radius = 0.06f;

    /// <summary>Lamps with the same layer name are switched and stored together.</summary>
    public string Layer = "";

    /// <summary>How much it flickers, like a fire.</summary>
    public float Flicker;
}
