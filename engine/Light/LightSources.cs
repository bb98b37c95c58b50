using System.Numerics;

namespace Engine;

/// <summary>A hole in the wall as the tracer sees it.</summary>
/// <param name="Center">The centre of the hole, just inside the wall.</param>
/// <param name="Into">Points into the room.</param>
/// <param name="Light">The light that each point of the hole sends into the room; zero for doorways.</param>
readonly record struct LightHole(Vector3 Center, Vector3 Across, Vector3 Up, Vector3 Into, Vector3 Light)
{
    public float Area => Across.Length() * Up.Length() * 4;

    public bool IsCrossed(Vector3 from, Vector3 direction)
    {
        var towards = -Vector3.Dot(direction, Into);
        if (towards < 1e-4f)
            return false;
        var offset = from + direction * (Vector3.Dot(from - Center, Into) / towards) - Center;
        return MathF.Abs(Vector3.Dot(offset, Across)) < Across.LengthSquared() && MathF.Abs(Vector3.Dot(offset, Up)) < Up.LengthSquared();
    }
}

readonly record struct LightBulb(Vector3 Position, Vector3 Color, float Radius);

/// <summary>Lights that are switched together, so their light is stored together.</summary>
sealed record LightLayer(string Name, LightBulb[] Bulbs)
{
    public const string Daylight = "daylight";
}

/// <summary>All the light that can reach one room.</summary>
sealed class LightSources
{
    /// <summary>The direction towards the sun.</summary>
    public Vector3 SunFrom;

    public Vector3 SunColor;
    public LightHole[] Holes = [];

    /// <summary>The first layer is daylight; each of the others is a group of lamps.</summary>
    public LightLayer[] Layers = [];

    /// <summary>Outdoors: the sky's light from straight above and from the horizon. Rooms get theirs only through the windows.</summary>
    public Vector3 SkyAbove,
        SkyRim;

    /// <summary>The light that comes through doorways from the next room.</summary>
    public static readonly Vector3 NextRoom = new(0.26f, 0.22f, 0.19f);

    public Vector3 Sky(Vector3 direction) =>
        direction.Y < -0.02f ? SkyRim * 0.4f : Vector3.Lerp(SkyRim, SkyAbove, MathF.Sqrt(MathF.Max(direction.Y, 0)));

    public static LightSources Of(Room? room, Sky sky, IEnumerable<Opening> openings, IEnumerable<Lamp> lamps)
    {
        var sources = new LightSources { SunFrom = sky.SunFrom, SunColor = sky.SunColor };
        if (room == null)
        {
            sources.SkyAbove = sky.LightAbove;
            sources.SkyRim = sky.LightRim;
        }
        else
        {
            sources.SunFrom = room.SunFrom;
            sources.SunColor = sky.SunIndoors * room.SunStrength;
            var own = openings.Where(o => o.From == room || o.To == room).ToArray();
            var glass = own.Where(o => o.IsWindow).Sum(o => o.Size.X * o.Size.Y);
            // Small windows are brighter, so that each room gets enough light; nobody notices.
            var strength = glass <= 0 ? 0 : Math.Clamp(room.Space.Size.X * room.Space.Size.Z / glass, 6, 18);
            sources.Holes = [.. own.Select(o => Hole(o, room, o.IsWindow ? sky.ThroughWindows * strength : Vector3.Zero))];
        }
        sources.Layers =
        [
            new(LightLayer.Daylight, []),
            .. lamps
                .Where(l => l.Home == room)
                .GroupBy(l => l.LayerName)
                .Select(g => new LightLayer(g.Key, [.. g.Select(l => new LightBulb(l.Object.ToWorld.Translation, l.Light, l.Radius))])),
        ];
        return sources;
    }

    static LightHole Hole(Opening opening, Room room, Vector3 light)
    {
        var pose = opening.Object.ToWorld;
        Vector3 right = new(pose.M11, pose.M12, pose.M13),
            up = new(pose.M21, pose.M22, pose.M23),
            forward = new(pose.M31, pose.M32, pose.M33);
        var into = opening.From == room ? -forward : forward;
        var center = pose.Translation + up * (opening.Size.Y / 2) + into * 0.02f;
        return new(center, right * (opening.Size.X / 2), up * (opening.Size.Y / 2), into, light);
    }
}
