namespace PullTheString;

/// <summary>A lift that is dragged up or down with a character on it. The further the pointer is dragged, the faster it moves.</summary>
public class PinSlider : Component, IPointerTarget
{
    public Characters playerType = Characters.TEACHER;
    public float dragSpeed = 0.02f;

    /// <summary>In world coordinates.</summary>
    public float ydistanceMin,
        ydistanceMax;

    /// <summary>Whether the lift's goal is the top; otherwise it is the bottom.</summary>
    public bool isMaxSuccess;
    public bool reachDest;
    public PinSlider[] preDependantSlider = [],
        postDependantSlider = [];

    /// <summary>Other lifts, which are locked unless this one is released at the end where it started.</summary>
    public PinSlider[] DependentSliders = [];
    public PinHandler[] DependentPins = [];
    public PinState SliderState;
    public SceneEvent onSliderReach = new(),
        onDragStart = new();
    public Slider? slider;

    SceneObject? rider,
        oldParent;
    float? startPosY;

    public bool CanOpenPin => Array.TrueForAll(preDependantSlider, static other => other.SliderState == PinState.OPEN);

    protected override void OnStart()
    {
        if (playerType != Characters.NONE)
        {
            rider = References.Person(playerType);
            oldParent = rider.Parent;
            this.After(0.1f, () => rider.SetParent(Object));
        }
        slider?.Value = isMaxSuccess ? Position.Y : 0.2f - Position.Y;
    }

    public void PointerDown() => startPosY = -Input.Pointer.Y;

    protected override void OnFrame()
    {
        if (startPosY is not { } start || reachDest || SliderState == PinState.LOCK)
            return;
        var y = Position.Y + (-Input.Pointer.Y - start) * dragSpeed * Time.Delta;
        Position = new(Position.X, Math.Clamp(y, ydistanceMin, ydistanceMax), 0);
        slider?.Value = isMaxSuccess ? y : -y;
        if (isMaxSuccess ? y >= ydistanceMax : y <= ydistanceMin)
            Arrive();
        onDragStart.Invoke();
    }

    public void PointerUp()
    {
        startPosY = null;
        if (Position.Y == (isMaxSuccess ? ydistanceMin : ydistanceMax))
            UnLockDepandentSliders();
        else
            LockDepandentSliders();
    }

    void Arrive()
    {
        reachDest = true;
        onSliderReach.Invoke();
        Enabled = false;
        // Ends the drag, because a lift that is switched off doesn't notice when the pointer is released.
        PointerUp();
        rider?.SetParent(oldParent);
        if (SliderState == PinState.CLOSE && CanOpenPin)
            SliderState = PinState.OPEN;
        foreach (var other in postDependantSlider)
            other.LockPin();
    }

    public void ResetPinStatus() => SliderState = PinState.CLOSE;

    public void LockPin() => SliderState = PinState.LOCK;

    public void LockDepandentSliders() => SetDependants(PinState.LOCK);

    public void UnLockDepandentSliders() => SetDependants(PinState.CLOSE);

    void SetDependants(PinState state)
    {
        foreach (var other in DependentSliders)
            other.SliderState = state;
        foreach (var pin in DependentPins)
            pin.pinState = state;
    }
}
