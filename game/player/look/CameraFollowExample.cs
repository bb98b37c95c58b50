using Gloomhall_5;
using static InLevel;

namespace JoyStickNew;

/// <summary>Turns the player's view with the pad or the mouse, by moving the pivot above the camera.
/// He can look 75 degrees down and 45 up at most.</summary>
public class CameraFollowExample : Component
{
    const float SlowestTurn = 160,
        TurnPerArea = 250,
        CommonArea = 15;

    /// The time step for turning the view, in seconds. It is fixed, because the pad already reports how far the hand has
    /// moved in each step. With the real time step, the view would turn further on a slow machine.
    const float CommonStep = 0.02f;

    /// <summary>The pad that turns the view. It is found at the start.</summary>
    public LookPad? RotateJoystick;

    /// <summary>Turning speed with the pad pushed all the way, in degrees per second.</summary>
    public float RotationSpeed = 100;

    public bool isFingerDown;

    /// <summary>While false, the player can't turn his view.</summary>
    public bool isActive => Controls.Has(Control.Look);

    /// <summary>The area of the screen relative to that of a common tablet.</summary>
    public float ratio;

    /// <summary>A label that shows the speed, for tuning.</summary>
    public Label? test;

    public Camera? cameraComponent;
    public float downLookAngleLimit = 75,
        upperLookAngleLimit = -45;

    SceneObject? pivot;

    protected override void OnWake() => SetSensitivity();

    protected override void OnStart()
    {
        RotateJoystick ??= World.Find<LookPad>() ?? World.FindAll<LookPad>(activeOnly: false).FirstOrDefault();
        if (RotateJoystick is { } pad)
        {
            pad.Lifted += Lifted;
            pad.Touched += Touched;
        }
        pivot = Object.Parent;
        test ??= InChildren<Label>();
        cameraComponent = Get<Camera>();
    }

    protected override void OnDestroyed()
    {
        if (RotateJoystick is not { } pad)
            return;
        pad.Lifted -= Lifted;
        pad.Touched -= Touched;
    }

    void Lifted() => isFingerDown = false;

    void Touched() => isFingerDown = true;

    /// <summary>Applies the turning speed that the player chose in the settings.</summary>
    public void SetSensitivity()
    {
        ratio = Screen.Width / Screen.DotsPerInch * (Screen.Height / Screen.DotsPerInch) / CommonArea;
        RotationSpeed = PreferenceManager.GetTouchSensitivityValue() * MathF.Max(SlowestTurn, ratio * TurnPerArea);
    }

    public void ChangeSpeed(float more) => RotationSpeed += more;

    public void SetFar(float far)
    {
        if (cameraComponent.Exists())
            cameraComponent.Far = far;
    }

    protected override void OnStep()
    {
        if (test.Exists())
            test.Text = $"Cam Speed: {RotationSpeed}";
        if (!RotateJoystick.Exists() || !pivot.Exists())
            return;

        RotateJoystick.TurnsView = isActive;
        RotateJoystick.Turns = pivot;
        RotateJoystick.DegreesPerStep = new(RotationSpeed * CommonStep);
        RotateJoystick.PitchLimits = new(upperLookAngleLimit, downLookAngleLimit);

        float across = RotateJoystick.Horizontal,
            up = RotateJoystick.Vertical;
        // The first movement of a mouse arrives before `isFingerDown` is true, but must turn the view too.
        if (!isActive || !isFingerDown && across == 0 && up == 0)
            return;
        var turn = new Vector2(across, -up) * RotationSpeed * CommonStep;
        TurnBy(turn.X, turn.Y);
        LearnToLook();
    }

    /// <summary>Limits the pitch before turning, because past the zenith the view would flip over.</summary>
    void TurnBy(float yaw, float down)
    {
        var pitch = Turn.Signed(pivot!.LocalAngles.X);
        var wanted = Math.Clamp(pitch + down, upperLookAngleLimit, downLookAngleLimit);
        if (yaw != 0 || wanted != pitch)
            pivot.Rotation = Turn.Yaw(yaw) * pivot.Rotation * Turn.Of(wanted - pitch, 0);
    }

    /// <summary>Looks in this direction, with the view level.</summary>
    public void LookAlong(Vector3 direction)
    {
        if (pivot.Exists() && (direction.X != 0 || direction.Z != 0))
            pivot.Rotation = Turn.Towards(direction with { Y = 0 });
    }

    // -- the first lesson in looking around

    void LearnToLook()
    {
        if (TutorialsHandler.instance is { currentTutorial: TutorialType.LOOK_CAMERA_TUTORIAL } && !IsPending(nameof(CheckTuto)))
            Later(nameof(CheckTuto), 0.5f);
    }

    /// <summary>Completes the lesson even if the mouse has already stopped, because a mouse turns the view in short flicks.</summary>
    public void CheckTuto()
    {
        if (TutorialsHandler.instance is { currentTutorial: TutorialType.LOOK_CAMERA_TUTORIAL } lessons)
            lessons.CameraTutorialHandling();
    }
}
