using System.Numerics;

namespace Engine;

/// <summary>The pad that turns the view, by dragging or with the captured pointer. Its axes are 0 while it is hidden.</summary>
/// <remarks>
/// The pointer is captured (hidden, with all its movement turning the view) while the pad is shown and may turn the view,
/// time is running, and no panel covers the pad. Tab frees it until the next Tab or a click on the pad; Alt frees it while held.
/// </remarks>
public sealed class LookPad : Component, IPointerTarget
{
    /// Anything that covers a tenth of the pad counts as a panel, for which the player needs a free pointer.
    /// Anything smaller counts as part of the HUD.
    const float PanelShare = 0.1f;

    /// A mouse that hasn't moved for this long counts as a lifted finger.
    const float RestSeconds = 0.3f;

    /// <summary>The value of the axes when the pointer moves by one pixel per step.</summary>
    public float PerPixel = 0.015f;

    /// <summary>Switched off by the game while the view mustn't be turned. The pointer is free then.</summary>
    public bool TurnsView = true;

    /// <summary>How many degrees (yaw, pitch) the game turns the view per game step while the axes
    /// are at 1. If this is set, the picture follows the mouse without waiting for the next step.</summary>
    public Vector2 DegreesPerStep;

    /// <summary>The lowest and the highest pitch that the game allows.</summary>
    public Vector2 PitchLimits = new(-90, 90);

    static LookPad? capturing;
    static bool isFreed;
    static int stepsInHand;

    bool isDragged,
        isTouched,
        readInPhysics;
    double movedAt = double.NegativeInfinity;

    /// <summary>True while a finger, or the moving mouse, is on the pad.</summary>
    public bool IsTouched => isTouched;

    /// <summary>True if the player himself has freed the pointer.</summary>
    public static bool IsPointerFreed => isFreed || Input.IsDown(Key.LeftAlt);

    /// <summary>How long the player has been able to look and walk around without
    /// a break, whether or not he has freed the pointer.</summary>
    public static float SecondsInHand => stepsInHand * Time.RealDelta;

    public event Action? Touched,
        Lifted;

    public float Horizontal => Axes.X;

    /// <summary>Above 0 when pushed up.</summary>
    public float Vertical => Axes.Y;

    /// Game steps and physics steps each get the movement since the previous step of their kind, so that nothing is lost or counted twice.
    Vector2 Axes
    {
        get
        {
            readInPhysics = Input.IsPhysicsStep;
            if (!IsRunning || !isDragged && capturing != this || !Canvas.Shows(Object))
                return default;
            return new Vector2(Input.PointerMove.X, -Input.PointerMove.Y) * PerPixel;
        }
    }

    /// <summary>The object that the pad turns, which carries the camera.</summary>
    public SceneObject? Turns;

    /// <summary>The object that is drawn with any mouse movement since the last step
    /// already applied, so that the picture follows the hand at once.</summary>
    internal static SceneObject? TurnedAhead { get; private set; }

    /// <summary>Returns the rotation with which to draw <see cref="TurnedAhead"/>, with the latest mouse movement applied.</summary>
    public static Quaternion TurnAhead(Quaternion rotation)
    {
        if (capturing is not { } pad)
            return rotation;
        var turn = Input.ComingMove(pad.readInPhysics) * pad.PerPixel * pad.DegreesPerStep;
        if (turn == default)
            return rotation;
        var (pitch, _) = Turn.PitchYaw(Vector3.Transform(Vector3.UnitZ, rotation));
        var down = Math.Clamp(pitch + turn.Y, MathF.Min(pitch, pad.PitchLimits.X), MathF.Max(pitch, pad.PitchLimits.Y)) - pitch;
        return Turn.Yaw(turn.X) * rotation * Turn.Of(down, 0);
    }

    // -- the pointer

    /// <summary>Returns true while the pointer is captured. It then belongs to the pad, whatever else is under it.</summary>
    internal static bool Catches(out SceneObject? pad)
    {
        pad = capturing?.Object;
        return pad != null;
    }

    /// <summary>Decides at the end of each step whether a pad captures the pointer, and which one.</summary>
    internal static void DecideCapture()
    {
        var pad = WidgetLayer.TopLookPad;
        if (Input.WasPressed(Key.Tab) && pad != null)
            isFreed = !isFreed;
        var isPlayed =
            pad is { TurnsView: true } && Time.Scale > 0 && !GameLoop.Halted && WidgetLayer.CoveredShare(pad.Object) < PanelShare;
        stepsInHand = isPlayed ? stepsInHand + 1 : 0;
        var next = isPlayed && Input.HasFocus && !IsPointerFreed ? pad : null;
        if (next != capturing)
            capturing?.LetGo();
        capturing = next;
        Input.IsCaptured = next != null;
        TurnedAhead = next is { DegreesPerStep: var degrees } && degrees != default ? next.Turns : null;
    }

    protected internal override void OnFrame()
    {
        if (capturing == this && Input.PointerMove != default)
            movedAt = Time.ExactReal;
        SetTouched(isDragged || capturing == this && Time.ExactReal - movedAt < RestSeconds);
    }

    protected internal override void OnDisabled()
    {
        if (capturing == this)
        {
            capturing = null;
            TurnedAhead = null;
        }
        Input.IsCaptured = capturing != null;
        LetGo();
    }

    void LetGo()
    {
        isDragged = false;
        movedAt = double.NegativeInfinity;
        SetTouched(false);
    }

    void SetTouched(bool touched)
    {
        if (isTouched == touched)
            return;
        isTouched = touched;
        (touched ? Touched : Lifted)?.Invoke();
    }

    void IPointerTarget.PointerDown()
    {
        isDragged = capturing != this;
        isFreed = false;
        if (isDragged)
            SetTouched(true);
    }

    void IPointerTarget.PointerUp() => isDragged = false;

    internal static void Reset()
    {
        capturing = null;
        TurnedAhead = null;
        isFreed = false;
        stepsInHand = 0;
    }
}
