/// <summary>An area of the screen that the player drags to aim something.</summary>
[Spare("The mouse aims")]
public class MoveAim : Component, IPointerTarget
{
    /// <summary>Pixels dragged in this frame, to the right and up.</summary>
    public Vector2 touchDirection;
    public Vector2 previoustouchPosition;
    public bool isPressed;

    public void SetState(bool pressed)
    {
        isPressed = pressed;
        touchDirection = default;
        previoustouchPosition = Input.Pointer;
    }

    public void PointerDown() => SetState(true);

    public void PointerUp() => SetState(false);

    protected override void OnFrame()
    {
        if (!isPressed)
            return;
        touchDirection = (Input.Pointer - previoustouchPosition) * new Vector2(1, -1);
        previoustouchPosition = Input.Pointer;
    }
}
