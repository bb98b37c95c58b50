using System.Numerics;

namespace Engine;

/// <summary>A solid block, such as a whole building, that hides everything behind it from a viewer outdoors.</summary>
public sealed class Bulk : Component
{
    internal static readonly List<Bulk> Running = [];

    /// <summary>The block in the object's own axes. If it were larger than the building, things in plain sight would vanish.</summary>
    public Box Space;

    /// <summary>
    /// True if the whole of a thing is behind the block. Since both are boxes, checking the eight corners is enough.
    /// </summary>
    internal bool Hides(in Box bounds, Vector3 eye)
    {
        var space = Space.Moved(Object.ToWorld);
        if (space.Contains(eye))
            return false;
        for (var corner = 0; corner < 8; corner++)
        {
            var at = new Vector3(
                (corner & 1) == 0 ? bounds.Min.X : bounds.Max.X,
                (corner & 2) == 0 ? bounds.Min.Y : bounds.Max.Y,
                (corner & 4) == 0 ? bounds.Min.Z : bounds.Max.Z
            );
            if (!IsBetween(space, eye, at))
                return false;
        }
        return true;
    }

    static bool IsBetween(in Box space, Vector3 eye, Vector3 at)
    {
        var way = at - eye;
        way += new Vector3(way.X == 0 ? 1e-6f : 0, way.Y == 0 ? 1e-6f : 0, way.Z == 0 ? 1e-6f : 0);
        Vector3 one = (space.Min - eye) / way,
            other = (space.Max - eye) / way,
            near = Vector3.Min(one, other),
            far = Vector3.Max(one, other);
        var enters = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        return enters < MathF.Min(far.X, MathF.Min(far.Y, far.Z)) && enters is > 0 and < 1;
    }

    protected internal override void OnEnabled() => Running.Add(this);

    protected internal override void OnDisabled() => Running.Remove(this);
}
