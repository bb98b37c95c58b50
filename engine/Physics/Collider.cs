using System.Numerics;

namespace Engine;

/// <summary>A shape that others bump into, or, as a trigger, a volume that notices whatever enters it.</summary>
public abstract class Collider : Component
{
    public bool IsTrigger;

    /// <summary>The body that carries this collider: on its own object or the nearest parent.</summary>
    public Body? Body => Object.InParents<Body>();

    public Box WorldBounds
    {
        get
        {
            var hulls = Shaped();
            if (hulls.Length == 0)
                return new(Position, Position);
            var bounds = hulls[0].Bounds;
            foreach (var hull in hulls)
                bounds = new(Vector3.Min(bounds.Min, hull.Bounds.Min), Vector3.Max(bounds.Max, hull.Bounds.Max));
            return bounds;
        }
    }

    /// <summary>Returns the point of the collider nearest to the given point, or the given point itself if it is inside.</summary>
    public Vector3 Nearest(Vector3 point)
    {
        var best = float.MaxValue;
        var nearest = Position;
        foreach (var hull in Shaped())
        {
            var gap = hull.Gap(point, point, out _, out var on);
            if (gap <= 0)
                return point;
            if (gap < best)
            {
                best = gap;
                nearest = on;
            }
        }
        return nearest;
    }

    // -- used by the physics

    /// <summary>The pieces of the shape in world space, as of the last update.</summary>
    internal Hull[] Hulls { get; private protected set; } = [];

    /// <summary>
    /// Whatever can move this collider: the nearest body, or the walker itself. Null for parts of the house.
    /// </summary>
    internal Component? Carrier { get; private set; }

    /// <summary>Grows each time the collider is switched on, so that a contact can tell whether the collider has been off since.</summary>
    internal int Life { get; private set; }

    /// <summary>The collider's index in the list of all colliders.</summary>
    internal int Slot { get; set; }

    /// <summary>True if the object has moved since the hulls were last updated.</summary>
    internal bool IsStale { get; set; }

    /// <summary>True if the collider needs to be checked for new contacts.</summary>
    internal bool IsChanged { get; set; }

    /// <summary>The last contact step in which this collider looked for others around it.</summary>
    internal int LookedIn { get; set; }

    (bool, Vector3, Vector3)? seen;
    Vector3 seenScale;

    /// <summary>The measurements of the shape. Changes are applied in the next physics step.</summary>
    private protected abstract (Vector3 Center, Vector3 Size) Measures { get; }

    /// <summary>Updates the hulls to match the object's pose.</summary>
    private protected abstract void Shape();

    internal bool HasNewShape => seen != (IsTrigger, Measures.Center, Measures.Size);

    internal void Refresh()
    {
        Shape();
        var carrier = CarrierOf(Object);
        var scale = Object.WorldScale;
        if (HasNewShape || carrier != Carrier || scale != seenScale)
        {
            TellBody();
            Carrier = carrier;
            TellBody();
        }
        seen = (IsTrigger, Measures.Center, Measures.Size);
        seenScale = scale;
    }

    void TellBody()
    {
        if (Carrier is Body body)
            body.IsReshaped = true;
    }

    Hull[] Shaped()
    {
        if (!IsRunning)
        {
            Shape();
            return Hulls;
        }
        if (HasNewShape)
            Colliders.MarkStale(this);
        Colliders.Follow();
        return Hulls;
    }

    static Component? CarrierOf(SceneObject carried)
    {
        for (var at = carried; at != null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is Engine.Body or Walker && !component.IsDestroyed)
                    return component;
        return null;
    }

    /// <summary>The only hull of a simple shape.</summary>
    private protected Hull Single
    {
        get
        {
            if (Hulls.Length == 0)
                Hulls = [new(this)];
            return Hulls[0];
        }
    }

    protected internal override void OnEnabled()
    {
        Life++;
        Colliders.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Colliders.Remove(this);
        TellBody();
        seen = null;
    }
}

/// <summary>Two solid colliders that hit each other, as reported to one of them.</summary>
/// <param name="Normal">Points from the other collider towards this one.</param>
/// <param name="Speed">How fast the two were approaching each other.</param>
public readonly record struct Collision(Collider Own, Collider Other, Vector3 Point, Vector3 Normal, float Speed);
