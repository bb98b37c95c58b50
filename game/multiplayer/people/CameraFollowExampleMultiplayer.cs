namespace JoyStickNew;

/// <summary>The player's eyes in a match. The mouse turns the rig that they hang on.</summary>
public class CameraFollowExampleMultiplayer : Component
{
    const float PitchSpeed = 150;

    /// <summary>The limits of the pitch in degrees: the first for looking down, the second for looking up.
    /// The second is counted down from 360, so 340 lets the player look up by 20 degrees.</summary>
    public float lowerLimit = 2,
        highLimit = 25;

    /// <summary>Turning speed with the pad pushed all the way, in degrees per second.</summary>
    public float RotationSpeed = 100;

    SceneObject Rig => Object.Parent!;

    /// <summary>Lets the pad turn the view, with the same sensitivity as in the house.</summary>
    public void TurnsBy(LookPad pad)
    {
        pad.Turns = Rig;
        pad.DegreesPerStep = new Vector2(RotationSpeed, PitchSpeed) * Time.RealDelta;
        pad.PerPixel = Pointer.DegreesPerPixel / pad.DegreesPerStep.X;
        pad.PitchLimits = new(highLimit - 360, lowerLimit);
    }

    /// <summary>Moves into a person's head, and looks level in the direction that he faces.</summary>
    public void Begin(SceneObject person, float height)
    {
        InParents<PositionSetter>()!.target = person;
        Tween.Stop(Rig);
        Rig.LocalPosition = new(0, height, 0);
        Rig.Rotation = person.Rotation;
        Object.LocalRotation = Quaternion.Identity;
    }

    public void MoveTo(float height) => Tween.Move(Rig, new(0, height, 0), new() { Time = 0.3f, Local = true });

    public void LookAt(Vector3 point) => Rig.Rotation = Turn.Towards(point - Rig.Position);

    public void rotate(float rotationX, float rotationY)
    {
        if (rotationX == 0 && rotationY == 0)
            return;
        var (pitch, yaw) = Turn.PitchYaw(Rig.Forward);
        // The pitch is limited before the turn, because past the zenith the view would flip over.
        pitch = Math.Clamp(pitch - PitchSpeed * rotationY * Time.Delta, MathF.Max(highLimit - 360, -89), lowerLimit);
        Rig.Rotation = Turn.Of(pitch, yaw + RotationSpeed * rotationX * Time.Delta);
    }
}
