using System.Numerics;

namespace Engine;

/// <summary>
/// Arranges the object's active children in a row, a column or a grid, and does so again whenever a child is added, removed or resized.
/// </summary>
public sealed class Arrange : Component
{
    public bool Down;

    /// <summary>If above 0, the children form a grid with this many per row.</summary>
    public int Columns;

    public float Gap = 12;

    /// <summary>Left, top, right and bottom.</summary>
    public Vector4 Padding;

    /// <summary>True if the object resizes itself to fit its children.</summary>
    public bool FitsItself;

    /// <summary>How the children are aligned when there is room to spare: 0 left or top, 0.5 centre, 1 right or bottom.</summary>
    public Vector2 Align = new(0.5f);

    int arranged;

    internal Area Place(in Area own)
    {
        var state = new HashCode();
        state.Add(own);
        state.Add(HashCode.Combine(Down, Columns, Gap, Padding, FitsItself, Align));
        foreach (var child in Object.ChildList)
        {
            if (!child.Active || child.Get<Rect>() is not { } rect)
                continue;
            if (child.Get<Arrange>() is { FitsItself: true } inner)
                inner.Place(new(rect.Size, rect.Pivot));
            state.Add(child);
            state.Add(rect.Size);
        }
        if (state.ToHashCode() == arranged)
            return own;

        var size = Set(FitsItself ? null : own.Size);
        if (FitsItself)
            Get<Rect>()!.SizeDelta += size - own.Size;
        arranged = state.ToHashCode();
        return new(size, own.Pivot);
    }

    /// <summary>Places the children within the given size, or within the smallest size that holds them. Returns that size.</summary>
    Vector2 Set(Vector2? given)
    {
        var perLine =
            Columns > 0 ? Columns
            : Down ? 1
            : int.MaxValue;
        var padding = new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        var all = new Vector2(0, -Gap);
        for (var from = 0; Line(from, perLine) is { Count: > 0 } line; from = line.End)
            all = new(MathF.Max(all.X, line.Size.X), all.Y + line.Size.Y + Gap);
        var size = given ?? Vector2.Max(default, all) + padding;

        var top = Padding.Y + (size.Y - padding.Y - all.Y) * Align.Y;
        for (var from = 0; Line(from, perLine) is { Count: > 0 } line; from = line.End)
        {
            var left = Padding.X + (size.X - padding.X - line.Size.X) * Align.X;
            for (var i = from; i < line.End; i++)
            {
                if (Child(i) is not { } rect)
                    continue;
                var own = rect.Size;
                rect.AnchorMin = rect.AnchorMax = new(0, 1);
                rect.AnchoredPosition = new(left + own.X * rect.Pivot.X, -(top + (line.Size.Y - own.Y) / 2 + own.Y * (1 - rect.Pivot.Y)));
                left += own.X + Gap;
            }
            top += line.Size.Y + Gap;
        }
        return size;
    }

    /// <summary>Returns the next children that fit on one line.</summary>
    (int Count, int End, Vector2 Size) Line(int from, int most)
    {
        var count = 0;
        var end = from;
        var size = new Vector2(-Gap, 0);
        for (; end < Object.ChildCount && count < most; end++)
        {
            if (Child(end) is not { } rect)
                continue;
            count++;
            size = new(size.X + rect.Size.X + Gap, MathF.Max(size.Y, rect.Size.Y));
        }
        return (count, end, size);
    }

    Rect? Child(int index) => Object.ChildList[index] is { Active: true } child ? child.Get<Rect>() : null;
}
