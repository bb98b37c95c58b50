using System.Numerics;

namespace Engine;

/// <summary>Finds the rooms that an eye sees through open doorways and windows, and the part of the picture each can fill.</summary>
sealed class Sight
{
    public static readonly Vector4 Whole = new(-1, -1, 1, 1);
    const float Sill = 0.25f;

    readonly Dictionary<Room, Vector4> seen = [];
    Vector4? outdoors;
    Adaptation adaptation = new();

    /// <summary>The room that the eye is in, or null outdoors.</summary>
    public Room? Home { get; private set; }

    /// <summary>Returns how brightly a room is shown; null stands for the open air.</summary>
    public float Exposure(Room? of) => adaptation.Exposure(of);

    /// <param name="used">How far the camera has adapted to the light.</param>
    /// <param name="now">In real seconds.</param>
    public void Look(in Eye eye, Adaptation used, double now)
    {
        Look(eye);
        adaptation = used;
        adaptation.Look(Home, eye.Position, now);
    }

    void Look(in Eye eye)
    {
        seen.Clear();
        outdoors = null;
        if (eye.IsFlat)
        {
            // A camera without perspective shows all rooms at once, like a floor plan.
            Home = null;
            outdoors = Whole;
            foreach (var room in Room.Running)
                seen[room] = Whole;
            return;
        }
        Home = Room.At(eye.Position);
        if (Home != null)
        {
            Enter(eye, Home, Whole, 0);
            return;
        }
        // On a threshold the eye is in both rooms. Between two rooms it counts as
        // indoors; otherwise the picture would flash in each doorway.
        var near = 0;
        foreach (var room in Room.Running)
            if (room.Reaches(eye.Position, Sill) && ++near == 2)
                Home = room;
        foreach (var room in Room.Running)
            if (room.Reaches(eye.Position, Sill))
                Enter(eye, room, Whole, 0);
        if (Home == null)
            Enter(eye, null, Whole, 0);
    }

    /// <summary>Returns whether a room can be seen, and in which part of the picture; null stands for the open air.</summary>
    public bool Sees(Room? room, out Vector4 part)
    {
        part = outdoors ?? default;
        return room == null ? outdoors != null : seen.TryGetValue(room, out part);
    }

    /// <summary>True if a thing can be seen, whether it is in a room or outdoors.</summary>
    public bool Sees(in Eye eye, in Box bounds)
    {
        var isIndoors = false;
        foreach (var room in Room.Running)
        {
            // Shut doors and sashes are between two rooms, so they count as part of both.
            if (!room.Reaches(bounds, Sill))
                continue;
            isIndoors |= room.WorldSpace.Contains(bounds.Center);
            if (seen.TryGetValue(room, out var part) && (part == Whole || eye.Through(part).Sees(bounds)))
                return true;
        }
        return !isIndoors && outdoors is { } open && (open == Whole ? !IsHidden(eye, bounds) : eye.Through(open).Sees(bounds));
    }

    /// <summary>True if a building hides something from a viewer outdoors.</summary>
    public bool IsHidden(in Eye eye, in Box bounds)
    {
        if (Home != null || eye.IsFlat)
            return false;
        foreach (var bulk in Bulk.Running)
            if (bulk.Hides(bounds, eye.Position))
                return true;
        return false;
    }

    /// <summary>
    /// The room whose light falls on a thing. Doors and windows are inside a wall, and get the light of whichever side can be seen.
    /// </summary>
    /// <param name="lit">Where that light is measured.</param>
    public Room? RoomOf(in Box bounds, out Vector3 lit)
    {
        lit = bounds.Center;
        const float Wall = 0.25f;
        if (Home?.Reaches(bounds.Center, Wall) == true)
            return Home;
        if (Room.At(bounds.Center) is { } around)
            return around;
        Room? beside = null,
            last = null;
        var near = 0;
        foreach (var room in Room.Running)
            if (room.Reaches(bounds.Center, Wall))
            {
                near++;
                last = room;
                if (seen.ContainsKey(room))
                    beside ??= room;
            }
        if (Home != null || near != 1)
            return beside;
        // From outdoors, only the outer side of a house door can be seen. It gets the
        // light in front of the wall, because inside the wall it would be dark.
        var space = last!.WorldSpace;
        lit += Vector3.Normalize(lit - Vector3.Clamp(lit, space.Min, space.Max)) * 0.4f;
        return null;
    }

    void Enter(in Eye eye, Room? room, Vector4 part, int depth)
    {
        if (Sees(room, out var known))
        {
            var both = new Vector4(
                MathF.Min(known.X, part.X),
                MathF.Min(known.Y, part.Y),
                MathF.Max(known.Z, part.Z),
                MathF.Max(known.W, part.W)
            );
            if (both == known)
                return;
            part = both;
        }
        if (room == null)
            outdoors = part;
        else
            seen[room] = part;
        if (depth == 8)
            return;

        foreach (var hole in Opening.Running)
        {
            if (hole.From != room && hole.To != room || hole.IsShut)
                continue;
            // From outdoors you can see into a room, but hardly through it into the next.
            if (Home == null && room != null && (hole.IsWindow || depth > 1))
                continue;
            var next = hole.From == room ? hole.To : hole.From;
            // From outdoors, the building hides the doors and windows on its far side. This isn't checked for
            // doorways between two rooms: they are inside the building, so they would all count as hidden.
            if (!hole.LeadsAway(eye.Position, next) || room == null && IsHidden(eye, hole.Bounds))
                continue;
            var rim = hole.IsAround(eye.Position) ? Whole : eye.Frame(hole.RimBefore(next));
            rim = new(MathF.Max(rim.X, part.X), MathF.Max(rim.Y, part.Y), MathF.Min(rim.Z, part.Z), MathF.Min(rim.W, part.W));
            if (rim.X < rim.Z && rim.Y < rim.W)
                Enter(eye, next, rim, depth + 1);
        }
    }
}
