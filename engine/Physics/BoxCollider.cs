using System.Numerics;

namespace Engine;

/// <summary>A box that turns and stretches with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Center;
    public Vector3 Size = Vector3.One;

    private protected override (Vector3, Vector3) Measures => (Center, Size);

    private protected override void Shape() =>
        Single.Box(Object.ToWorldPoint(Center), Vector3.Abs(Size * Object.WorldScale) / 2, Object.Rotation);
}
