using System.Numerics;

namespace Engine;

/// <summary>Foretells the path of a small thing that flies through the air, until something solid stops it.</summary>
/// <param name="solid">The layers that stop it.</param>
public struct Flight(Vector3 at, Vector3 speed, float radius, int solid)
{
    public Vector3 At { get; private set; } = at;
    public bool IsStopped { get; private set; }

    /// <summary>Moves on by one step of the physics.</summary>
    public void Step()
    {
        speed += Physics.Gravity * Time.PhysicsStep;
        var way = speed * Time.PhysicsStep;
        var obstacle = Physics.SphereSweep(At, radius, way, way.Length(), solid);
        At += obstacle is { Distance: var free } ? Vector3.Normalize(way) * free : way;
        IsStopped = obstacle != null;
    }
}
