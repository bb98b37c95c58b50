using System.Numerics;

namespace Engine;

/// <summary>Walks by itself to a destination over the walkable mesh, through doors and up the stairs. Nobody gets out of another's way.</summary>
public sealed class Agent : Component
{
    public float Speed = 1.5f, StoppingDistance, TurnSpeed = 360, Acceleration = 8;
    public bool TurnsWithPath = true;

    /// <summary>Stands still but keeps its path.</summary>
    public bool IsStopped;

    /// <summary>Setting it finds the path at once, so that <see cref="Remaining"/> is right in the same frame.</summary>
    public Vector3 Destination { get => default; set => throw new NotImplementedException(); }

    /// <summary>Metres left along the path; endless without one.</summary>
    public float Remaining => throw new NotImplementedException();

    public Vector3 Velocity => default;
    public bool HasPath => false;
    public bool IsOnMesh => false;

    public void ClearPath() => throw new NotImplementedException();

    /// <summary>Puts it down elsewhere on the mesh.</summary>
    public bool Warp(Vector3 position) => throw new NotImplementedException();
}

static class Agents
{
    public static void Frame() { }
}
