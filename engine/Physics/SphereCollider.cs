using System.Numerics;

namespace Engine;

/// <summary>A sphere. If its object is scaled unevenly, it stays round and follows the largest scale.</summary>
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
