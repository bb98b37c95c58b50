using System.Numerics;

namespace Engine;

/// <summary>A shape that others bump into, or, as a trigger, a volume that notices who enters it.</summary>
public abstract class Collider : Component
{
    public bool IsTrigger;

    /// <summary>The body that carries this collider: on its own object or the nearest parent.</summary>
    public Body? Body => Object.InParents<Body>();

    public abstract Box WorldBounds { get; }

    /// <summary>The point of the collider next to this one.</summary>
    public abstract Vector3 Nearest(Vector3 point);
}

public sealed class BoxCollider : Collider
{
    public Vector3 Center;
    public Vector3 Size = Vector3.One;
    public override Box WorldBounds => new Box(Center - Size / 2, Center + Size / 2).Moved(Object.ToWorld);
    public override Vector3 Nearest(Vector3 point) => Object.ToWorldPoint(Vector3.Clamp(Object.ToLocalPoint(point), Center - Size / 2, Center + Size / 2));
}

public sealed class SphereCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;
    public override Box WorldBounds => throw new NotImplementedException();
    public override Vector3 Nearest(Vector3 point) => throw new NotImplementedException();
}

/// <summary>An upright capsule in the object's own space.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.3f, Height = 1;
    public override Box WorldBounds => throw new NotImplementedException();
    public override Vector3 Nearest(Vector3 point) => throw new NotImplementedException();
}

/// <summary>The triangles of a mesh; for still things only.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh;
    public override Box WorldBounds => throw new NotImplementedException();
    public override Vector3 Nearest(Vector3 point) => throw new NotImplementedException();
}

/// <summary>Two solid colliders that hit each other, as told to one of them.</summary>
public readonly record struct Collision(Collider Own, Collider Other, Vector3 Point, Vector3 Normal, float Speed);
