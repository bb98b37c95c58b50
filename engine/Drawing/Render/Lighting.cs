using System.Numerics;

namespace Engine;

/// <summary>The light that falls on a thing, measured near its foot and near its top.</summary>
sealed class Lighting
{
    static readonly Vector3[] openAir =
    [
        new(0.62f, 0.6f, 0.62f),
        new(0.5f, 0.5f, 0.56f),
        new(0.74f, 0.8f, 0.92f),
        new(0.42f, 0.36f, 0.3f),
        new(0.56f, 0.56f, 0.6f),
        new(0.54f, 0.54f, 0.58f),
    ];

    readonly Vector3[] below = new Vector3[6],
        above = new Vector3[6];
    StillBody? body;
    Vector4 reach;

    public Room? Room { get; private set; }

    /// <summary>The least light that a thing gets.</summary>
    public float Fill;

    /// <summary>The strength of the light from behind.</summary>
    public float Rim;

    /// <summary>From 0 to 1: the strength of a lamp beside the camera, which gives the thing a warm side and a cool side.</summary>
    public float Key;

    /// <summary>
    /// The alpha value of the thing's pixels. From it, the finishing shaders know
    /// whether a pixel belongs to a person, a movable thing or the room.
    /// </summary>
    public float Mark;

    public void Find(StillWorld still, Sight sight, in Box around)
    {
        Room = sight.RoomOf(around, out var low);
        body = still.In(Room);
        var high = low;
        low.Y = float.Lerp(around.Min.Y, around.Max.Y, 0.15f);
        high.Y = float.Lerp(around.Min.Y, around.Max.Y, 0.85f);
        reach = new(low.Y, high.Y, 1, 1);
        if (body != null)
        {
            reach.Z = body.At(low, below);
            reach.W = body.At(high, above);
        }
        else
        {
            openAir.CopyTo(below, 0);
            openAir.CopyTo(above, 0);
        }
        if (Gleam.Running.Count == 0)
            return;
        var exposure = sight.Exposure(Room);
        Gleam.AddTo(below, low, exposure);
        Gleam.AddTo(above, high, exposure);
    }

    public void LetGo() => (Room, body) = (null, null);

    public void Use(ShaderProgram program, float exposure, in Eye eye)
    {
        var sky = Sky.Current;
        program.Set("below", below);
        program.Set("above", above);
        program.Set("reach", reach);
        program.Set("exposure", exposure);
        program.Set("sunFrom", Room?.SunFrom ?? sky.SunFrom);
        // At full strength, the sun in a room would turn skin and cloth white.
        var sun = Room is { } home ? sky.SunIndoors * (home.SunStrength * 0.22f) : sky.SunColor * 0.45f;
        sun *= sky.Daylight * sky.Sunshine;
        program.Set("sunColor", sun);
        var around = (above[0] + above[1] + above[4] + above[5]) / 4 + sun * reach.W * 0.4f;
        program.Set("fill", MathF.Max(0, Fill / exposure - Vector3.Dot(around, new(0.3f, 0.5f, 0.2f))));
        program.Set("rimLight", Rim / exposure);
        program.Set("keyLight", Key);
        if (Key > 0)
            program.Set("keyFrom", KeyFrom(eye, Room?.SunFrom ?? sky.SunFrom));
        var space = body?.Space ?? new Box(new(-100), new(100));
        program.Set("roomLeast", space.Min);
        program.Set("roomMost", space.Max);
        if (body != null)
            body.UseMirror();
        else
            Textures.Haze.Use(2);
    }

    /// <summary>The direction towards an imaginary lamp beside the camera, high up and on the same side as the sun.</summary>
    static Vector3 KeyFrom(in Eye eye, Vector3 sunFrom)
    {
        var right = Vector3.Normalize(eye.Across);
        var side = Math.Clamp(Vector3.Dot(sunFrom, right) * 3, -1, 1);
        return Vector3.Normalize(right * (side * 0.75f) + Vector3.UnitY * 0.6f - eye.Forward * 0.55f);
    }
}
