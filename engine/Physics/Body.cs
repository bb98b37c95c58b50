using System.Numerics;
using Jitter2.Dynamics;

namespace Engine;

public enum PushKind
{
    /// Changes the speed by force / mass x time. For forces that are applied in every physics step.
    Force,

    /// Changes the speed by force x time, whatever the mass.
    Acceleration,

    /// Changes the speed at once by force / mass.
    Impulse,

    /// Changes the speed at once, whatever the mass.
    Speed,
}

/// <summary>
/// Lets an object fall, fly, bounce and come to rest. A fixed body is moved by code alone, but contacts still treat it as a moving thing.
/// </summary>
/// <remarks>Its shape is made of the solid colliders on the object and below it, except those that belong to another body.</remarks>
public sealed class Body : Component
{
    public float Mass = 1,
        Drag,
        SpinDrag = 0.05f;

    /// <summary>0 slides like ice; 1 hardly slides.</summary>
    public float Friction = 0.5f;

    /// <summary>How much of the speed is left after a hit, 0 to 1.</summary>
    public float Bounce = 0.15f;

    /// <summary>In metres per second; no push makes the body go faster than this.</summary>
    public float TopSpeed = 100;

    /// <summary>True if the body is moved by code alone; forces then do nothing.</summary>
    public bool IsFixed;

    public bool HasGravity = true;
    public bool KeepsRotation;

    /// <summary>
    /// True if the body checks its whole path for hits at any speed. Other bodies do so only when they are fast for their size.
    /// </summary>
    public bool IsFast;

    /// <summary>True if the body moves only in the plane of x and y.</summary>
    public bool IsFlat;

    Vector3 velocity,
        spin;

    /// <summary>In metres per second.</summary>
    public Vector3 Velocity
    {
        get => velocity;
        set
        {
            velocity = IsFixed ? default : value * MathF.Min(1, TopSpeed / MathF.Max(value.Length(), 1e-6f));
            IsPushed = true;
        }
    }

    /// <summary>In radians per second, around each axis of the world.</summary>
    public Vector3 Spin
    {
        get => spin;
        set
        {
            spin = IsFixed ? default : value;
            IsPushed = true;
        }
    }

    public void Push(Vector3 force, PushKind kind = PushKind.Force) => Velocity += force * Effect(kind);

    /// <summary>Pushes at a point in the world, which also turns the body.</summary>
    public void PushAt(Vector3 force, Vector3 point, PushKind kind = PushKind.Impulse)
    {
        Push(force, kind);
        Twist(Vector3.Cross(point - Solver.MiddleOf(this), force), kind);
    }

    public void Twist(Vector3 torque, PushKind kind = PushKind.Force)
    {
        if (kind is PushKind.Force or PushKind.Impulse)
            torque = Solver.TurnBy(this, torque) * Mass;
        Spin += torque * Effect(kind);
    }

    float Effect(PushKind kind) =>
        (kind is PushKind.Force or PushKind.Acceleration ? Time.PhysicsStep : 1) / (kind is PushKind.Force or PushKind.Impulse ? Mass : 1);

    // -- used by the solver

    /// <summary>True unless code moves the body, as it does with anything that walks.</summary>
    internal bool IsFree => !IsFixed && Get<Walker>() is not { IsRunning: true } && Get<Agent>() is not { IsRunning: true };

    internal RigidBody? Solid { get; set; }

    /// <summary>The offset from the object's origin to the centre of mass, along the object's own axes.</summary>
    internal Vector3 Middle { get; set; }

    /// <summary>
    /// Half the width of the body's thinnest part. A body that moves further than this in one step could pass through something.
    /// </summary>
    internal float Slimness { get; set; }

    /// <summary>True if the solver moves the body in this step.</summary>
    internal bool IsMoving { get; set; }

    /// <summary>True if the body touched something in the last step.</summary>
    internal bool IsTouching { get; set; }

    /// <summary>True if the body's colliders have changed.</summary>
    internal bool IsReshaped { get; set; } = true;

    /// <summary>True if the solver must wake the body in the next step, for example because code has changed its speed.</summary>
    internal bool IsPushed { get; set; }

    /// <summary>True if something that the body touched has just been taken away, so that the body may have to fall.</summary>
    internal bool HasLostNeighbour { get; set; }

    /// <summary>The version of the object's pose that the solver knows.</summary>
    internal int KnownPose { get; set; }

    internal float KnownMass { get; set; }

    internal void TakeSpeed(Vector3 newVelocity, Vector3 newSpin)
    {
        velocity = newVelocity;
        spin = newSpin;
        IsPushed = false;
    }

    protected internal override void OnWake() => Colliders.HasNewCarrier(Object);

    protected internal override void OnEnabled() => Solver.Add(this);

    protected internal override void OnDisabled() => Solver.Remove(this);

    protected internal override void OnDestroyed() => Colliders.HasNewCarrier(Object);
}
