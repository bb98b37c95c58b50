using System.Numerics;

namespace Engine;

/// <summary>
/// Lets a camera that moves into another room, or outdoors, adapt to the light there within a moment. After a cut it adapts at once.
/// </summary>
public sealed class Adaptation
{
    const double Seconds = 0.6,
        /// Two frames that are more than this many seconds apart count as a cut.
        Pause = 0.5;
    const float Leap = 1.5f;

    /// Seen from indoors, the open air is darkened; otherwise it would be a white hole. Seen from outdoors, rooms are dark.
    const float ThroughWindows = 0.42f,
        FromOutdoors = 0.4f;

    Room? home,
        before;
    Vector3 place;
    double lookedAt = double.NegativeInfinity,
        used = 1;

    /// <param name="room">The room that the eye is in, or null outdoors.</param>
    /// <param name="now">In real seconds.</param>
    public void Look(Room? room, Vector3 from, double now)
    {
        var passed = now - lookedAt;
        if (passed is < 0 or > Pause || Vector3.Distance(from, place) > Leap)
            (home, before, used) = (room, room, 1);
        else if (room != home)
            (home, before, used) = (room, home, room == before ? 1 - used : 0);
        used = Math.Min(1, used + passed / Seconds);
        (lookedAt, place) = (now, from);
    }

    /// <summary>Returns how brightly a room is shown; null stands for the open air.</summary>
    public float Exposure(Room? of)
    {
        var exposure = From(home, of);
        return used < 1 ? From(before, of) * MathF.Pow(exposure / From(before, of), (float)used) : exposure;
    }

    static float From(Room? home, Room? of) =>
        home != null ? home.Exposure * (of == null ? ThroughWindows : 1)
        : of != null ? of.Exposure * FromOutdoors
        : Sky.Current.Exposure;
}
