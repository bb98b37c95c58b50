using System.Numerics;

namespace Engine;

/// <summary>
/// A route that isn't on the ground, such as a ladder or a slide. It leads from the object to another place, in that direction only.
/// </summary>
public sealed class WayLink : Component
{
    /// <summary>Where the link leads to, in the object's own space.</summary>
    public Vector3 To;

    public Vector3 Start { get; private set; }
    public Vector3 End { get; private set; }

    internal int StartField { get; private set; }
    internal int EndField { get; private set; }
    internal float Length => Vector3.Distance(Start, End);

    /// <summary>Finds the ground at both ends.</summary>
    internal void Join(WalkableMesh mesh)
    {
        StartField = mesh.Nearest(Position, 1, out var start);
        EndField = mesh.Nearest(Object.ToWorldPoint(To), 1, out var end);
        Start = start;
        End = end;
        if (StartField < 0 || EndField < 0)
            Log.Warn($"{this} has no walkable ground within 1 m of its {(StartField < 0 ? "start" : "end")}");
    }

    protected internal override void OnEnabled() => Navigation.Add(this);

    protected internal override void OnDisabled() => Navigation.Remove(this);
}
