using System.Numerics;

namespace Engine;

/// <summary>The position and size of a widget, anchored to its parent's edges (0,0 bottom left, 1,1 top right); y grows upwards.</summary>
/// <remarks>
/// It sets the object's local position, in canvas units from the parent's pivot to its own. Tweens and code can set that
/// position too: whatever was set last wins, and the widget then keeps its new distance to the anchors.
/// </remarks>
public sealed class Rect : Component
{
    /// A widget that moves no farther than this per step is drawn moving smoothly; otherwise it jumps.
    const float BlendLimit = 400;

    [Authored]
    Vector2 anchorMin = new(0.5f),
        anchorMax = new(0.5f),
        pivot = new(0.5f),
        offset,
        sizeDelta = new(100);

    /// The local position last calculated from the anchors. If the object is elsewhere, something else has moved it.
    [Authored]
    Vector2 placed;

    internal int ShownInStep = -1;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value);
    }
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value);
    }
    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value);
    }

    /// <summary>The offset from the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            TakeOverPosition();
            return offset;
        }
        set => Change(ref offset, value);
    }

    /// <summary>The size if both anchors are the same point; otherwise the size minus the space between them.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Change(ref sizeDelta, value);
    }

    /// <summary>The offset from the bottom left anchor to the bottom left corner.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>The offset from the top right anchor to the top right corner.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    /// <summary>The current size in canvas units.</summary>
    public Vector2 Size => SizeIn(Area.Around(Object));

    protected internal override void OnWake() => Place(Area.Around(Object));

    /// <summary>Moves the object to where its anchors place it. If something else has moved it,
    /// it stays there and the offset is updated instead. Returns the size.</summary>
    internal Vector2 Place(in Area around)
    {
        if (Object.BlendLimit < BlendLimit)
            Object.BlendLimit = BlendLimit;
        var now = Flat(Object.LocalPosition);
        var anchor = AnchorIn(around);
        if (now != placed)
            offset = now - anchor;
        else if (Vector2.DistanceSquared(anchor + offset, now) > 1e-6f)
            Object.Jump(new(now = anchor + offset, Object.LocalPosition.Z));
        placed = now;
        return SizeIn(around);
    }

    void TakeOverPosition()
    {
        if (Object == null || Flat(Object.LocalPosition) == placed)
            return;
        placed = Flat(Object.LocalPosition);
        offset = placed - AnchorIn(Area.Around(Object));
    }

    void Change(ref Vector2 value, Vector2 to)
    {
        TakeOverPosition();
        value = to;
        if (Object == null)
            return;
        if (Object.IsAlive)
            Object.LocalPosition = new(AnchorIn(Area.Around(Object)) + offset, Object.LocalPosition.Z);
        placed = Flat(Object.LocalPosition);
    }

    /// <summary>The offset from the parent's pivot to the point that the widget's own pivot is measured from.</summary>
    Vector2 AnchorIn(in Area around) => (anchorMin + (anchorMax - anchorMin) * pivot - around.Pivot) * around.Size;

    Vector2 SizeIn(in Area around) => (anchorMax - anchorMin) * around.Size + sizeDelta;

    static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}

/// <summary>The space in which a widget is placed.</summary>
readonly record struct Area(Vector2 Size, Vector2 Pivot)
{
    /// <summary>Returns the area of the nearest parent with a size of its own. Plain objects in between only group widgets.</summary>
    public static Area Around(SceneObject widget)
    {
        for (var at = widget.Parent; at != null; at = at.Parent)
        {
            if (at.Get<Canvas>() is { IsSheet: true } canvas)
                return new(canvas.Size, new(0.5f));
            if (at.Get<Rect>() is { } rect)
                return new(rect.Size, rect.Pivot);
        }
        return default;
    }
}
