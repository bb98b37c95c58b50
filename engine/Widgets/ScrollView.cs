using System.Numerics;

namespace Engine;

/// <summary>
/// Shows part of a larger child, scrolled with the wheel or by dragging. After a quick drag, it scrolls on for a moment.
/// </summary>
public sealed class ScrollView : Component, IPointerTarget
{
    const float WheelStep = 90,
        Friction = 0.85f;

    public SceneObject? Inside;
    public bool MovesAcross,
        MovesUp = true;

    /// <summary>Raised whenever the view has scrolled.</summary>
    public SceneEvent OnMoved = new();

    Vector2 speed,
        seen;
    bool isDragged;

    /// <summary>How far the view has scrolled: 0 to 1 from left to right, and from bottom to top.</summary>
    public Vector2 At
    {
        get
        {
            if (Inside?.Get<Rect>() is not { } rect)
                return new(0, 1);
            var (low, room) = Where(rect);
            return new(room.X > 0 ? Math.Clamp(-low.X / room.X, 0, 1) : 0, room.Y > 0 ? Math.Clamp(-low.Y / room.Y, 0, 1) : 1);
        }
        set
        {
            if (Inside?.Get<Rect>() is not { } rect)
                return;
            var (low, room) = Where(rect);
            Roll(-Vector2.Clamp(value, default, Vector2.One) * room - low);
        }
    }

    /// <summary>Ends the scrolling that continues after a quick drag.</summary>
    public void StopMoving() => speed = default;

    /// <summary>
    /// The bottom left corner of the scrolled child relative to that of the view, and how much larger the child is.
    /// </summary>
    (Vector2 Low, Vector2 Room) Where(Rect inside)
    {
        var view = Get<Rect>() is { } own ? own : throw new InvalidOperationException($"{this} needs a Rect on the same object");
        Vector2 size = view.Size,
            at = new(inside.Object.LocalPosition.X, inside.Object.LocalPosition.Y);
        return (at - inside.Pivot * inside.Size + view.Pivot * size, Vector2.Max(default, inside.Size - size));
    }

    void Move(Rect inside, Vector2 by)
    {
        if (!MovesAcross)
            by.X = 0;
        if (!MovesUp)
            by.Y = 0;
        if (by != default)
            inside.Object.LocalPosition += new Vector3(by, 0);
    }

    /// <summary>
    /// Moves the scrolled child, but keeps the view filled. If the child is smaller than the view, it stays at the top left.
    /// </summary>
    void Roll(Vector2 by)
    {
        if (Inside?.Get<Rect>() is not { } rect)
            return;
        var (low, room) = Where(rect);
        var wanted = Vector2.Clamp(low + by, -room, default);
        if (room.Y == 0)
            wanted.Y = Get<Rect>()!.Size.Y - rect.Size.Y;
        Move(rect, wanted - low);
    }

    protected internal override void OnFrame()
    {
        if (!isDragged && speed != default)
        {
            Roll(speed);
            speed *= Friction;
            if (speed.LengthSquared() < 0.2f)
                speed = default;
        }
        if (At == seen)
            return;
        seen = At;
        OnMoved.Invoke();
    }

    bool IPointerTarget.TakesDrag => true;

    void IPointerTarget.DragBegan()
    {
        isDragged = true;
        speed = default;
    }

    void IPointerTarget.Dragged(Vector2 by)
    {
        speed = new Vector2(by.X, -by.Y) / Object.InParents<Canvas>()!.Scale;
        Roll(speed);
    }

    void IPointerTarget.DragEnded() => isDragged = false;

    bool IPointerTarget.Scrolled(float turns)
    {
        var by = -turns * WheelStep;
        Roll(MovesUp ? new(0, by) : new(-by, 0));
        return true;
    }
}
