namespace JoyStickNew;

/// <summary>Moves a player in a match in the direction of his view. He runs three times as fast as he walks,
/// and neither jumps nor gets tired.</summary>
public class Controller3DExampleMultiplayer : Component
{
    const float FallSpeed = 9.8f,
        SprintTimes = 3;

    [Required]
    public AnimController mAnimController = null!;

    /// <summary>How quickly the body turns in the direction of its movement.</summary>
    public float ROTATE_SPEED = 2;

    /// <summary>In metres per second.</summary>
    public float movementSpeed = 5;

    [Fresh]
    public SceneObject? mainCamera;

    [Fresh]
    public WalkingSway? cameraAnimator;

    [Fresh]
    public bool isSprint;

    /// <summary>What the joystick asked for in the last frame, and the step that resulted from it.</summary>
    [Fresh]
    public Vector3 movement,
        vel;

    /// <summary>Stands still, whichever keys are held.</summary>
    public void Stop()
    {
        Show(AnimController.AnimState.IDLE);
        Step(default);
    }

    public void Movement(float horizontalAxis, float verticalAxis)
    {
        var wish = new Vector3(horizontalAxis, 0, verticalAxis);
        if (isSprint && wish == default)
            wish = Vector3.UnitZ;
        Show(
            wish == default ? AnimController.AnimState.IDLE
            : isSprint ? AnimController.AnimState.RUN
            : AnimController.AnimState.WALK
        );
        Step(wish);
    }

    public void MoveWithEvent(Vector2 axes) => Step(new(axes.X, 0, axes.Y));

    void Show(AnimController.AnimState state)
    {
        mAnimController.setAnim((int)state);
        cameraAnimator?.Enabled = state != AnimController.AnimState.IDLE;
        cameraAnimator?.Sprint = isSprint;
    }

    void Step(Vector3 wish)
    {
        if (mainCamera == null)
            return;
        movement = wish;
        var direction = Vector3.Transform(wish, mainCamera.Rotation) with { Y = 0 };
        direction = direction.Length() <= 0.00001f ? default : Vector3.Normalize(direction);
        if (direction != default)
            Rotation = Quaternion.Slerp(Rotation, Turn.Towards(direction), MathF.Min(1, Time.Delta * ROTATE_SPEED));
        vel = (direction * movementSpeed * (isSprint ? SprintTimes : 1) - Vector3.UnitY * FallSpeed) * Time.Delta;
        Get<Walker>()!.Move(vel);
    }

    public void EnableSprint() => isSprint = true;

    public void DisableSprint() => isSprint = false;

    public void OnTrapCollide() => movementSpeed = 1;

    public void DefaultControls() => movementSpeed = 2;
}
