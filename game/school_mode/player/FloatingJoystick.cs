/// <summary>An on-screen joystick that jumps under the finger, and returns to its place when released.</summary>
public class FloatingJoystick : Joystick
{
    public static FloatingJoystick? instance
    {
        // Gives null once the joystick has been destroyed, so callers needn't check for a dead
        // one.
        get => field.IfExists();
        private set;
    }

    Vector3 startingPosition;

    protected override void OnWake() => instance = this;

    /// <summary>
    /// Taken before any touch moves the stick; PointerUp returns it here.
    /// </summary>
    protected override void OnStart() => startingPosition = new(Get<Rect>()!.AnchoredPosition, 0);

    public override void PointerDown()
    {
        Position = InParents<Canvas>()!.FromPixel(Input.Pointer);
        base.PointerDown();
    }

    public override void PointerUp()
    {
        Get<Rect>()!.AnchoredPosition = new(startingPosition.X, startingPosition.Y);
        base.PointerUp();
    }

    public static void ResetHandle()
    {
        // Lets go as if the finger had been lifted, so that ThirdPersonInput.LetGo can stop him in
        // mid-drag.
        if (instance is { IsRunning: true })
            instance.PointerUp();
    }
}
