using static badStundent.InSchool;

namespace badStundent;

/// <summary>Keeps the camera behind the child's shoulder, and nearer where a wall is in the way.</summary>
public class ShoulderCamera : Component
{
    const float Clearance = 0.22f;

    [Required]
    public SceneObject eye = null!;

    public float height = 1.2f;
    public Vector3 behind = new(0.5f, 0.2f, -2.3f);
    public int walls;

    float share = 1;

    protected override void OnLateFrame()
    {
        Position = Hub.player.Position + Vector3.UnitY * height;
        var way = Vector3.Transform(behind, Rotation);
        var free = Physics.SphereSweep(Position, Clearance, way, way.Length(), walls) is { } wall ? wall.Distance / way.Length() : 1;
        // It gives way at once, and comes back gently.
        share = MathF.Min(free, share + 1.5f * Time.Delta);
        // From close by it looks over his head, not into it.
        eye.LocalPosition = behind * share + Vector3.UnitY * (0.3f * (1 - share));
    }
}
