using static badStundent.InSchool;

namespace badStundent;

/// <summary>Moves the child at school, seen from behind.
/// The stick moves him relative to the view, and the pad turns the camera around him.</summary>
public class ThirdPersonInput : Component
{
    const float DegreesPerUnit = 9,
        Highest = -35,
        Lowest = 42;

    [Required]
    public Joystick stick = null!;

    [Required]
    public LookPad pad = null!;

    [Required]
    public Animator animator = null!;

    /// <summary>The rig that carries the camera.</summary>
    [Required]
    public SceneObject rig = null!;

    public float speed = 2.7f;

    Walker Legs => field ??= Get<Walker>()!;
    Vector3 velocity;

    /// <summary>Makes him stop, as if the player had let go of the stick.</summary>
    public void LetGo()
    {
        velocity = default;
        FloatingJoystick.ResetHandle();
    }

    protected override void OnEnabled() => pad.PerPixel = Pointer.DegreesPerPixel / DegreesPerUnit;

    protected override void OnFrame()
    {
        if (Time.Delta <= 0)
            return;
        var yaw = Look();
        var push = Controls.Has(Control.Walk) ? new Vector3(stick.Horizontal, 0, stick.Vertical) : default;
        if (push.Length() > 1)
            push = Vector3.Normalize(push);
        velocity = Vector3.Lerp(velocity, Vector3.Transform(push, Turn.Yaw(yaw)) * speed, MathF.Min(1, 14 * Time.Delta));
        Legs.Move((velocity + AwayFromTheWall(yaw) - Vector3.UnitY * 3) * Time.Delta);
        animator.Set("Speed", velocity.Length());

        // With something in his hand, he faces his target.
        var heading =
            push != default ? Turn.PitchYaw(velocity).Yaw
            : Thrower.IsHolding ? yaw
            : Object.Angles.Y;
        Rotation = Quaternion.Slerp(Rotation, Turn.Yaw(heading), MathF.Min(1, 12 * Time.Delta));
    }

    /// <summary>Moves him away from a wall at his back, where the camera would see everything but him.</summary>
    Vector3 AwayFromTheWall(float yaw)
    {
        const float Seen = 0.8f;
        var lacks = Seen - rig.Get<ShoulderCamera>()!.RoomBehind(Seen);
        return Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw)) * MathF.Min(speed, lacks * 12);
    }

    float Look()
    {
        pad.Turns = rig;
        pad.PitchLimits = new(Highest, Lowest);
        pad.DegreesPerStep = new(DegreesPerUnit);
        var (pitch, yaw) = Turn.PitchYaw(rig.Forward);
        yaw += pad.Horizontal * DegreesPerUnit;
        rig.Rotation = Turn.Of(Math.Clamp(pitch - pad.Vertical * DegreesPerUnit, Highest, Lowest), yaw);
        return yaw;
    }
}
