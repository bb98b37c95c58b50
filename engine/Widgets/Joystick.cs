using System.Numerics;

namespace Engine;

/// <summary>The stick that moves the player, by dragging or with keys. Its axes are 0 while it is hidden.</summary>
/// <remarks>The object's child "Knob" follows the stick.</remarks>
public class Joystick : Component, IPointerTarget
{
    public Key Up = Key.W,
        Down = Key.S,
        Left = Key.A,
        Right = Key.D;

    /// <summary>How far a finger must push the knob for the full value of 1, in canvas units.</summary>
    public float Reach = 90;

    Vector2 dragged;
    bool isHeld;

    /// <summary>-1 (left) to 1 (right).</summary>
    public float Horizontal => Axes.X;

    /// <summary>-1 (backwards) to 1 (forwards).</summary>
    public float Vertical => Axes.Y;

    Vector2 Axes
    {
        get
        {
            if (!IsRunning || !Canvas.Shows(Object))
                return default;
            if (isHeld)
                return dragged;
            var keys = new Vector2(Pushed(Right) - Pushed(Left), Pushed(Up) - Pushed(Down));
            return keys.LengthSquared() > 1 ? Vector2.Normalize(keys) : keys;
        }
    }

    static int Pushed(Key key) => Input.IsDown(key) ? 1 : 0;

    /// <summary>Releases the stick, as if the finger were lifted.</summary>
    public void Release()
    {
        isHeld = false;
        dragged = default;
    }

    public virtual void PointerDown() => isHeld = true;

    public virtual void PointerUp() => Release();

    bool IPointerTarget.TakesDrag => true;

    void IPointerTarget.Dragged(Vector2 by)
    {
        if (!isHeld || Input.Touch is not { } touch)
            return;
        var pushed = (touch.Position - touch.Start) / (Reach * Object.InParents<Canvas>()!.Scale);
        dragged = new(pushed.X, -pushed.Y);
        if (dragged.LengthSquared() > 1)
            dragged = Vector2.Normalize(dragged);
    }

    protected internal override void OnDisabled() => Release();

    protected internal override void OnFrame()
    {
        if (Object.Child("Knob") is { } knob)
            knob.LocalPosition = new(Axes * Reach, 0);
    }
}
