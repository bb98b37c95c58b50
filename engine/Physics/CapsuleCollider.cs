using System.Numerics;

namespace Engine;

/// <summary>A rod with round ends, upright unless <see cref="Axis"/> says otherwise.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.3f,
        Height = 1;

    /// <summary>The direction of the capsule's length, in the object's own space.</summary>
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
