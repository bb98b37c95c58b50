using System.Numerics;

namespace Engine;

/// <summary>An indoor space with its own light and reflections. Rooms that can't be
/// seen through open doorways and windows are not drawn.</summary>
/// <remarks>Everything below the room's object belongs to the room; everything else is outdoors.</remarks>
public sealed class Room : Component
{
    internal static readonly List<Room> Running = [];

    /// <summary>The inner space, in the object's own axes.</summary>
    public Box Space;

    /// <summary>The direction in which this room's own sun shines (pitch down, yaw), chosen to look good.</summary>
    public Vector2 Sun = new(28, 200);

    public float SunStrength = 1,
        Exposure = 1.8f;

    /// <summary>Seconds until a clap has died away: 0.4 with carpets and curtains, 0.9 with tiled walls.</summary>
    public float Echo = 0.45f;

    /// <summary>The room around a point, or null outdoors and inside walls.</summary>
    public static Room? At(Vector3 point)
    {
        foreach (var room in Running)
            if (room.Reaches(point, 0))
                return room;
        return null;
    }

    /// <summary>True if a point is in the room or in one of its walls.</summary>
    public bool IsBeside(Vector3 point) => Reaches(point, 0.4f);

    /// <summary>The direction towards the room's sun.</summary>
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
