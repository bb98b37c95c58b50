using System.Numerics;

namespace Engine;

public enum PushKind
{
    /// Changes the speed by force / mass x time; call it each physics step.
    Force,

    /// Changes the speed by force x time, whatever the mass.
    Acceleration,

    /// Changes the speed at once by force / mass.
    Impulse,

    /// Changes the speed at once, whatever the mass.
    Speed,
}

/// <summary>Lets an object fall, fly and be pushed; a fixed one is moved by code alone but still counts as a moving thing for contacts.</summary>
public sealed class Body : Component
{
    public float Mass = 1, Drag, SpinDrag = 0.05f;

    /// <summary>Moved by code alone; forces do nothing.</summary>
    public bool IsFixed;

    public bool HasGravity = true;
    public bool KeepsRotation;

    /// <summary>For small fast things, which would pass through thin ones.</summary>
    public bool IsFast;

    public Vector3 Velocity { get; set; }
    public Vector3 Spin { get; set; }

    protected internal override void OnWake() => Colliders.HasNewCarrier(Object);
    protected internal override void OnDestroyed() => Colliders.HasNewCarrier(Object);

    public void Push(Vector3 force, PushKind kind = PushKind.Force) => throw new NotImplementedException();
    public void PushAt(Vector3 force, Vector3 point, PushKind kind = PushKind.Impulse) => throw new NotImplementedException();
    public void Twist(Vector3 torque, PushKind kind = PushKind.Force) => throw new NotImplementedException();
}
