using System.Numerics;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Holds a free body to another one, like a shoulder, a knee or a hinge.</summary>
public sealed class Joint : Component
{
    /// <summary>
    /// The body that this one is attached to.
    /// If there is none, or while code moves that body, this one is attached to a fixed point in the world.
    /// </summary>
    public Body? To;

    /// <summary>Where the two bodies meet, in the object's own space.</summary>
    public Vector3 Place;

    /// <summary>The line around which a hinge turns, or along which a limb points, in the object's own space.</summary>
    public Vector3 Axis = Vector3.UnitY;

    public bool IsHinge;

    /// <summary>
    /// The object's rotation relative to the other body at rest. If null, the rotation that the object has when it wakes is used.
    /// </summary>
    public Quaternion? Rest;

    /// <summary>
    /// Degrees from rest. A hinge turns between <see cref="Least"/> and
    /// <see cref="Most"/>; a limb twists between them and leans up to <see cref="Most"/>.
    /// </summary>
    public float Least = -45,
        Most = 45;

    readonly List<Constraint> holds = [];
    Body? own;
    RigidBody? from,
        held;

    protected internal override void OnWake()
    {
        own = InParents<Body>();
        if (To.Exists())
            Rest ??= Quaternion.Conjugate(To.Rotation) * Rotation;
    }

    protected internal override void OnEnabled() => Solver.Add(this);

    protected internal override void OnDisabled()
    {
        Solver.Remove(this);
        Part(held?.World);
    }

    internal bool Holds(Body? a, Body? b) => To != null && (a == own && b == To || a == To && b == own);

    /// <summary>Joins the two bodies, unless the solver has already joined these very bodies.</summary>
    internal void Join(Jitter2.World world)
    {
        var solid = own?.Solid;
        var other = To is { IsDestroyed: false, Solid: { } free } ? free : world.NullBody;
        if (solid == held && (solid == null || other == from))
            return;
        Part(world);
        if (solid == null)
            return;
        held = solid;
        from = other;

        // The limits are relative to the pose in which they are created, so the body is put into its rest pose for a moment.
        var place = solid.Position;
        var turn = solid.Orientation;
        Vector3 point = Object.ToWorldPoint(Place),
            axis = Vector3.Transform(Axis, Rotation);
        if (other != world.NullBody)
        {
            var rest = To!.Rotation * Rest!.Value;
            var back = rest * Quaternion.Conjugate(Rotation);
            solid.Orientation = Geometry.ToJitter(Quaternion.Normalize(back * Geometry.FromJitter(turn)));
            solid.Position = Solver.Enlarge(point + Vector3.Transform(Solver.Metres(place) - point, back));
            axis = Vector3.Transform(Axis, rest);
        }
        Hold(world, other, solid, Solver.Enlarge(point), Geometry.ToJitter(Vector3.Normalize(axis)));
        solid.Position = place;
        solid.Orientation = turn;
    }

    void Hold(Jitter2.World world, RigidBody other, RigidBody solid, JVector point, JVector axis)
    {
        var socket = world.CreateConstraint<BallSocket>(other, solid);
        socket.Initialize(point);
        holds.Add(socket);
        if (IsHinge)
        {
            var hinge = world.CreateConstraint<HingeAngle>(other, solid);
            hinge.Initialize(axis, AngularLimit.FromDegree(Least, Most));
            holds.Add(hinge);
            return;
        }
        if (Most >= 180)
            return;
        var cone = world.CreateConstraint<ConeLimit>(other, solid);
        cone.Initialize(axis, AngularLimit.FromDegree(0, Most));
        var twist = world.CreateConstraint<TwistAngle>(other, solid);
        twist.Initialize(axis, axis, AngularLimit.FromDegree(Least, Most));
        holds.AddRange([cone, twist]);
    }

    void Part(Jitter2.World? world)
    {
        foreach (var hold in holds)
            if (hold.IsValid)
                world?.Remove(hold);
        holds.Clear();
        from = null;
        held = null;
    }
}
