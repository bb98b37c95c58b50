using System.Numerics;

namespace Engine;

/// <summary>The place of a widget, hung on its parent's edges by anchors (0,0 lower left, 1,1 upper right); y grows upwards.</summary>
/// <remarks>
/// It sets the object's local position, in canvas units from the parent's pivot to its own. Tweens and code may write that
/// position too: the last one to write it wins, and the widget keeps its new distance to the anchors.
/// </remarks>
public sealed class Rect : Component
{
    /// A widget that moves no farther than this in a step is drawn on its way; otherwise it jumps.
    const float BlendLimit = 400;

    [Authored]
    Vector2 anchorMin = new(0.5f),
        anchorMax = new(0.5f),
        pivot = new(0.5f),
        offset,
        sizeDelta = new(100);

    /// The local position that the anchors gave last. If the object is elsewhere, something else has moved it.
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

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            TakeOverPosition();
            return offset;
        }
        set => Change(ref offset, value);
    }

    /// <summary>The size if both anchors are the same point; otherwise what is added to the space between them.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Change(ref sizeDelta, value);
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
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

    /// <summary>From the upper right anchor to the upper right corner.</summary>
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

    /// <summary>The size now, in canvas units.</summary>
    public Vector2 Size => SizeIn(Area.Around(Object));

    protected internal override void OnWake() => Place(Area.Around(Object));

    /// <summary>Moves the object to where its anchors want it. If something else has moved it,
    /// it stays there, and the offset follows. Returns the size.</summary>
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

    /// <summary>From the parent's pivot to the point that the widget's own pivot is measured from.</summary>
    Vector2 AnchorIn(in Area around) => (anchorMin + (anchorMax - anchorMin) * pivot - around.Pivot) * around.Size;

    Vector2 SizeIn(in Area around) => (anchorMax - anchorMin) * around.Size + sizeDelta;

    static Vector2 Flat(Vector3 v) => new(v.X, v.Y);
}

/// <summary>The space that a widget is placed in.</summary>
readonly record struct Area(Vector2 Size, Vector2 Pivot)
{
    /// <summary>The nearest parent that has a place on a canvas; plain objects in between only group.</summary>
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
