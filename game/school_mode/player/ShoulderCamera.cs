using static badStundent.InSchool;

namespace badStundent;

/// <summary>Keeps the camera behind the child's shoulder, and moves it nearer if a wall is in the way.</summary>
public class ShoulderCamera : Component
{
    const float Clearance = 0.22f;

    [Required]
    public SceneObject eye = null!;

    public float height = 1.2f;
    public Vector3 behind = new(0.5f, 0.2f, -2.3f);
    public int walls;

    float aside = 1,
        back = 1;

    Vector3 Shoulder => Object.ToWorldPoint(new(behind.X * aside, 0, 0));

    /// <summary>Returns how many metres are free behind his head and his shoulder, up to a limit.</summary>
    public float RoomBehind(float upTo)
    {
        var back = -Vector3.Normalize(Object.Forward with { Y = 0 });
        var free = Physics.SphereSweep(Shoulder, Clearance, back, upTo, walls)?.Distance ?? upTo;
        return Physics.Ray(Position, back, free, walls)?.Distance ?? free;
    }

    protected override void OnLateFrame()
    {
        Position = Hub.player.Position + Vector3.UnitY * height;
        // The camera gives way sideways first, so that the child stays visible beside the crosshair when he has his back to a wall.
        GiveWay(ref aside, Position, behind with { Y = 0, Z = 0 });
        GiveWay(ref back, Shoulder, behind with { X = 0 });
        // Beside the end of a bookcase there is room for the camera, but it would see only the bookcase.
        var sight = Shoulder + Vector3.Transform(behind with { X = 0 }, Rotation) * back - Position;
        if (Physics.Ray(Position, sight, sight.Length(), walls) is { } cover)
            back *= cover.Distance / sight.Length();
        // If there is no room beside or behind him, the camera looks over his head instead of into it.
        eye.LocalPosition =
            behind * new Vector3(aside * (0.6f + 0.4f * back), back, back) + Vector3.UnitY * (0.3f * (1 - back) * (1 - aside));
    }

    /// <summary>Moves the camera out of a wall at once, and back again gently.</summary>
    void GiveWay(ref float share, Vector3 from, Vector3 to)
    {
        var way = Vector3.Transform(to, Rotation);
        var free = Physics.SphereSweep(from, Clearance, way, way.Length(), walls) is { } wall ? wall.Distance / way.Length() : 1;
        share = MathF.Min(free, share + 1.5f * Time.Delta);
    }
}
