using System.Numerics;

namespace Engine;

/// <summary>The upright capsule of somebody who walks: slides along walls, steps up, keeps to slopes. Writing the object's position moves it there at once.</summary>
public sealed class Walker : Collider
{
    public float Height = 1.1f, Radius = 0.25f, StepHeight = 0.3f, SlopeLimit = 50;
    public Vector3 Center = new(0, 0.55f, 0);

    public bool IsGrounded { get; private set; }

    /// <summary>The speed of the last move.</summary>
    public Vector3 Velocity { get; private set; }

    /// <summary>Moves by a way in metres, as far as the world lets it.</summary>
    public void Move(Vector3 way) => throw new NotImplementedException();

    public override Box WorldBounds => throw new NotImplementedException();
    public override Vector3 Nearest(Vector3 point) => throw new NotImplementedException();
}
