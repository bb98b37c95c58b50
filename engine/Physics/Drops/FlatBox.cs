using System.Numerics;

namespace Engine;

/// <summary>The cross-section of a box in the plane in which drops flow.</summary>
readonly record struct FlatBox(BoxCollider Owner, Vector2 Center, Vector2 Along, Vector2 Half, Vector2 Reach)
{
    /// <summary>Returns null if the box doesn't reach the plane.</summary>
    public static FlatBox? Of(BoxCollider box)
    {
        var at = box.Object;
        var half = Vector3.Abs(box.Size * at.WorldScale) / 2;
        var center = at.ToWorldPoint(box.Center);
        // Drops flow in the plane of x and y. If a box was turned to look at something in
        // that plane, its forward axis lies in the plane; otherwise its right axis does.
        var looksAlong = MathF.Abs(at.Right.Z) > 0.5f;
        if (MathF.Abs(center.Z) > (looksAlong ? half.X : half.Z))
            return null;
        var along = Vector2.Normalize((looksAlong ? at.Forward : at.Right).AsVector2());
        var flat = new Vector2(looksAlong ? half.Z : half.X, half.Y);
        var lean = Vector2.Abs(along);
        return new(box, center.AsVector2(), along, flat, lean * flat.X + new Vector2(lean.Y, lean.X) * flat.Y);
    }

    /// <summary>Returns the shortest move that takes a circle out of the box, or zero if they don't touch.</summary>
    public Vector2 WayOut(Vector2 middle, float radius)
    {
        var off = middle - Center;
        if (MathF.Abs(off.X) >= Reach.X + radius || MathF.Abs(off.Y) >= Reach.Y + radius)
            return default;
        var across = new Vector2(-Along.Y, Along.X);
        var local = new Vector2(Vector2.Dot(off, Along), Vector2.Dot(off, across));
        var beyond = local - Vector2.Clamp(local, -Half, Half);
        var distance = beyond.Length();
        if (distance >= radius)
            return default;
        if (distance > 0)
            return (Along * beyond.X + across * beyond.Y) * (radius / distance - 1);
        var depth = Half - Vector2.Abs(local) + new Vector2(radius);
        return depth.X < depth.Y ? Along * MathF.CopySign(depth.X, local.X) : across * MathF.CopySign(depth.Y, local.Y);
    }
}
