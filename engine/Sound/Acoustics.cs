using System.Numerics;

namespace Engine;

/// <summary>How sound travels between rooms: softened by an open door, muffled by a shut one.</summary>
static class Acoustics
{
    const float OpenDoor = 0.25f,
        ShutDoor = 1,
        Wall = 1.6f;
    const int StepsBetween = 5;

    static readonly List<Room> rooms = [];
    static readonly List<Opening> openings = [];
    static float[] barriers = [];
    static string? scene;
    static int lastLook = -StepsBetween;

    /// <summary>Finds the listener's room, and how well every other room can be heard from it.</summary>
    public static void Listen(Vector3? ears)
    {
        if (scene != Scenes.Active || rooms.Count > 0 && rooms[0].IsDestroyed)
            Gather();
        if (rooms.Count == 0 || ears is not { } place)
        {
            Speaker.Mixer.Enter(Space.Parlour);
            return;
        }
        if (Math.Abs(Time.Step - lastLook) < StepsBetween)
            return;
        lastLook = Time.Step;

        var here = RoomAt(place);
        Speaker.Mixer.Enter(here < 0 ? Space.Outdoors : SpaceOf(rooms[here]));
        Spread(here);
    }

    public static void Forget() => scene = null;

    /// <summary>Returns 0 in the same room, 1 behind a shut door, and more behind a wall.</summary>
    public static float BarrierTo(Vector3 place) => rooms.Count == 0 ? 0 : barriers[RoomAt(place) + 1];

    static void Gather()
    {
        scene = Scenes.Active;
        rooms.Clear();
        openings.Clear();
        rooms.AddRange(World.FindAll<Room>());
        openings.AddRange(World.FindAll<Opening>());
        barriers = new float[rooms.Count + 1];
        lastLook = -StepsBetween;
    }

    /// <summary>Returns the index of the room around a point, or -1 outdoors.</summary>
    static int RoomAt(Vector3 place)
    {
        for (var i = 0; i < rooms.Count; i++)
        {
            var local = rooms[i].Object.ToLocalPoint(place);
            var (min, max) = rooms[i].Space;
            if (local.X >= min.X && local.Y >= min.Y - 0.1f && local.Z >= min.Z && local.X <= max.X && local.Y <= max.Y && local.Z <= max.Z)
                return i;
        }
        return -1;
    }

    /// <summary>Follows all openings until no clearer path is found. In <see cref="barriers"/>, index 0 is outdoors.</summary>
    static void Spread(int from)
    {
        Array.Fill(barriers, Wall);
        barriers[from + 1] = 0;
        for (var changed = true; changed; )
        {
            changed = false;
            foreach (var opening in openings)
            {
                int a = Place(opening.From),
                    b = Place(opening.To);
                var way = IsShut(opening) ? ShutDoor : OpenDoor;
                if (barriers[a] + way < barriers[b] - 1e-4f)
                {
                    barriers[b] = barriers[a] + way;
                    changed = true;
                }
                if (barriers[b] + way < barriers[a] - 1e-4f)
                {
                    barriers[a] = barriers[b] + way;
                    changed = true;
                }
            }
        }
    }

    static int Place(Room? room) => room == null ? 0 : rooms.IndexOf(room) + 1;

    /// <summary>An opening is shut while its door or shutter is at rest. A window without a shutter is always shut.</summary>
    static bool IsShut(Opening opening) =>
        opening.Leaf is { ActiveInScene: true } leaf && MathF.Abs(leaf.LocalRotation.W) > 0.995f
        || opening is { IsWindow: true, Leaf: null };

    static Space SpaceOf(Room room)
    {
        var size = room.Space.Max - room.Space.Min;
        return new(MathF.Max(0.5f, size.X), MathF.Max(0.5f, size.Z), MathF.Max(0.5f, size.Y), room.Echo);
    }
}
