namespace Whiskrun;

/// <summary>Turns the cat's body left and right, and its head up and down.</summary>
public class MouseLook
{
    public const float Sensitivity = 15;

    /// <summary>Degrees for 1 on the pad; a lesson freezes an axis with 0.</summary>
    public float XSensitivity = Sensitivity,
        YSensitivity = Sensitivity;

    public float MinimumX = -80,
        MaximumX = 75;

    /// <summary>Degrees that the head looks down, and that it lies on its side.</summary>
    public float Pitch,
        Roll;

    public void LookRotation(LookPad pad, SceneObject body)
    {
        body.Rotation = Turn.Yaw(Turn.PitchYaw(body.Forward).Yaw + pad.Horizontal * XSensitivity);
        Pitch = Math.Clamp(Pitch - pad.Vertical * YSensitivity, MinimumX, MaximumX);
    }

    /// <summary>Turns a share of the way to a direction.</summary>
    public void Follow(Vector3 direction, SceneObject body, float share)
    {
        var (pitch, yaw) = Turn.PitchYaw(direction);
        var now = Turn.PitchYaw(body.Forward).Yaw;
        body.Rotation = Turn.Yaw(now + Turn.Signed(yaw - now) * share);
        Pitch += (Math.Clamp(pitch, MinimumX, MaximumX) - Pitch) * share;
    }
}
