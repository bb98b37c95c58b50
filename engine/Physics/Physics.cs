using System.Numerics;

namespace Engine;

public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Rays, sweeps and overlaps in the world of colliders. They skip triggers unless asked, and never hit a collider that they start in.</summary>
public static class Physics
{
    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    public static RayHit? Ray(Vector3 from, Vector3 direction, float length = float.MaxValue, int mask = Layers.Everything, bool triggers = false) =>
        throw new NotImplementedException();

    public static RayHit? SphereSweep(Vector3 from, float radius, Vector3 direction, float length, int mask = Layers.Everything, bool triggers = false) =>
        throw new NotImplementedException();

    /// <summary>Fills the buffer with colliders that touch the ball and gives their number.</summary>
    public static int InSphere(Vector3 center, float radius, Span<Collider> found, int mask = Layers.Everything, bool triggers = false) =>
        throw new NotImplementedException();

    internal static void Step(float seconds) { }
}
