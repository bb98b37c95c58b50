using System.Numerics;

namespace Engine;

/// <summary>A shape that others bump into, or, as a trigger, a volume that notices who enters it.</summary>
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
            if (hulls.Length == 0) return new(Position, Position);
            var bounds = hulls[0].Bounds;
            foreach (var hull in hulls) bounds = new(Vector3.Min(bounds.Min, hull.Bounds.Min), Vector3.Max(bounds.Max, hull.Bounds.Max));
            return bounds;
        }
    }

    /// <summary>The point of the collider next to this one; the point itself when it lies inside.</summary>
    public Vector3 Nearest(Vector3 point)
    {
        var (best, nearest) = (float.MaxValue, Position);
        foreach (var hull in Shaped())
        {
            var gap = hull.Gap(point, point, out _, out var on);
            if (gap <= 0) return point;
            if (gap < best) (best, nearest) = (gap, on);
        }
        return nearest;
    }

    // -- as the world of colliders sees it

    /// <summary>The pieces as they stand in the world, as of the last look.</summary>
    internal Hull[] Hulls { get; private protected set; } = [];

    /// <summary>Who moves this collider by itself: the nearest body, or the walker itself. House things have none.</summary>
    internal Component? Carrier { get; private set; }

    /// <summary>Grows each time the collider is switched on.</summary>
    internal int Life { get; private set; }

    /// <summary>Its place in the list of all colliders.</summary>
    internal int Slot { get; set; }

    /// <summary>The hulls don't stand where the object does.</summary>
    internal bool IsStale { get; set; }

    /// <summary>Waits to be looked at for contacts.</summary>
    internal bool IsChanged { get; set; }

    /// <summary>The contact step that last looked around from here.</summary>
    internal int LookedIn { get; set; }

    (bool, Vector3, Vector3)? seen;
    Vector3 seenScale;

    /// <summary>What the shape is made from; a change of it is taken over at the next physics step.</summary>
    private protected abstract (Vector3 Center, Vector3 Size) Measures { get; }

    /// <summary>Fits the hulls to where the object stands.</summary>
    private protected abstract void Shape();

    internal bool HasNewShape => seen != (IsTrigger, Measures.Center, Measures.Size);

    internal void Refresh()
    {
        Shape();
        var (carrier, scale) = (CarrierOf(Object), Object.WorldScale);
        if (HasNewShape || carrier != Carrier || scale != seenScale)
        {
            TellBody();
            Carrier = carrier;
            TellBody();
        }
        (seen, seenScale) = ((IsTrigger, Measures.Center, Measures.Size), scale);
    }

    void TellBody()
    {
        if (Carrier is Body body) body.IsReshaped = true;
    }

    Hull[] Shaped()
    {
        if (!IsRunning)
        {
            Shape();
            return Hulls;
        }
        if (HasNewShape) Colliders.MarkStale(this);
        Colliders.Follow();
        return Hulls;
    }

    static Component? CarrierOf(SceneObject carried)
    {
        for (var at = carried; at != null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component is Engine.Body or Walker && !component.IsDestroyed) return component;
        return null;
    }

    /// <summary>The only hull of a simple shape.</summary>
    private protected Hull Single
    {
        get
        {
            if (Hulls.Length == 0) Hulls = [new(this)];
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

public sealed class BoxCollider : Collider
{
    public Vector3 Center;
    public Vector3 Size = Vector3.One;

    private protected override (Vector3, Vector3) Measures => (Center, Size);

    private protected override void Shape() =>
        Single.Box(Object.ToWorldPoint(Center), Vector3.Abs(Size * Object.WorldScale) / 2, Object.Rotation);
}

public sealed class SphereCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;

    private protected override (Vector3, Vector3) Measures => (Center, new(Radius));

    private protected override void Shape()
    {
        var center = Object.ToWorldPoint(Center);
        var scale = Vector3.Abs(Object.WorldScale);
        Single.Capsule(center, center, Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}

/// <summary>A rod with round ends, upright if nothing else is said.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.3f, Height = 1;

    /// <summary>The way along which it is long, in the object's own space.</summary>
    public Vector3 Axis = Vector3.UnitY;

    private protected override (Vector3, Vector3) Measures => (Center, new(Radius, Height, Axis.X + 2 * Axis.Z));

    private protected override void Shape()
    {
        var scale = Vector3.Abs(Object.WorldScale);
        var radius = Radius * MathF.Max(scale.X, scale.Z);
        var axis = Vector3.Transform(Axis, Object.Rotation) * MathF.Max(Height * scale.Y / 2 - radius, 0);
        var center = Object.ToWorldPoint(Center);
        Single.Capsule(center - axis, center + axis, radius);
    }
}

/// <summary>The triangles of a mesh; for still things only. They are solid from the side they face.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh;

    private protected override (Vector3, Vector3) Measures => (new(Mesh?.Triangles.Length ?? 0), Mesh?.Bounds.Size ?? default);

    private protected override void Shape()
    {
        var corners = Mesh?.Triangles ?? [];
        if (Hulls.Length != corners.Length / 3)
        {
            Hulls = new Hull[corners.Length / 3];
            for (var i = 0; i < Hulls.Length; i++) Hulls[i] = new(this);
        }
        var toWorld = Object.ToWorld;
        for (var i = 0; i < Hulls.Length; i++) Hulls[i].Triangle(Corner(3 * i), Corner(3 * i + 1), Corner(3 * i + 2));

        Vector3 Corner(int i) => Vector3.Transform(Mesh!.Positions[corners[i]], toWorld);
    }
}

/// <summary>Two solid colliders that hit each other, as told to one of them.</summary>
/// <param name="Normal">Points from the other one to the own one.</param>
/// <param name="Speed">How fast they closed in on each other.</param>
public readonly record struct Collision(Collider Own, Collider Other, Vector3 Point, Vector3 Normal, float Speed);
