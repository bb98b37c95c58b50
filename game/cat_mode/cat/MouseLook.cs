namespace Whiskrun;

/// <summary>Turns the cat's body left and right, and its head up and down.</summary>
public class MouseLook
{
    public const float Sensitivity = 15;

    /// <summary>Degrees that the view turns per unit of movement on the look pad. A lesson sets an axis to 0 to freeze it.</summary>
    public float XSensitivity = Sensitivity,
        YSensitivity = Sensitivity;

    public bool clampVerticalRotation = true;

    public float MinimumX = -80,
        MaximumX = 75;

    /// <summary>Whether the view lags behind the pad, and how fast it catches up.</summary>
    public bool smooth;
    public float smoothTime = 5;

    /// <summary>How many degrees the head looks down, and how many it is tilted to the side.</summary>
    public float Pitch,
        Roll;

    /// Degrees to the right and up that the pad has asked for and the view has yet to turn.
    Vector2 owed;

    public void LookRotation(Vector2 drag, SceneObject body)
    {
        owed += drag * new Vector2(XSensitivity, YSensitivity);
        var turn = smooth ? owed * MathF.Min(1, smoothTime * Time.Delta) : owed;
        owed -= turn;
        body.Rotation = Turn.Yaw(Turn.PitchYaw(body.Forward).Yaw + turn.X);
        Pitch = Limited(Pitch - turn.Y);
    }

    float Limited(float pitch) => clampVerticalRotation ? Math.Clamp(pitch, MinimumX, MaximumX) : pitch;

    /// <summary>Turns part of the way towards a direction; with a share of 1, all the way.</summary>
    public void Follow(Vector3 direction, SceneObject body, float share)
    {
        var (pitch, yaw) = Turn.PitchYaw(direction);
        var now = Turn.PitchYaw(body.Forward).Yaw;
        body.Rotation = Turn.Yaw(now + Turn.Signed(yaw - now) * share);
        Pitch += (Limited(pitch) - Pitch) * share;
    }
}
