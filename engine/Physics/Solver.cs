using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Moves free bodies: they fall, hit what is in their way, and come to rest.</summary>
/// <remarks>Things that stand still, or that code moves, are added to the solver only when a free body comes near them.</remarks>
static class Solver
{
    /// <summary>How many metres around a body and its path are searched for obstacles.</summary>
    const float Surroundings = 0.2f;

    /// <summary>The resistance with which a body rolls and turns while it touches something.</summary>
    const float RollingDrag = 5;

    /// <summary>
    /// The solver works best with things about one unit in size. Most of ours are smaller than a metre, so they are enlarged.
    /// </summary>
    const float Scale = 5;

    /// <summary>
    /// How many pairs of free bodies can push each other in one step; the others pass through each other. Our own levels stay far below,
    /// but a downloaded chapter could put hundreds of bodies in one place, and the game would stand still.
    /// </summary>
    const int MostPairs = 2000;

    static int pairs;

    public static JVector Enlarge(Vector3 metres) => Geometry.ToJitter(metres * Scale);

    public static Vector3 Metres(in JVector enlarged) => Geometry.FromJitter(enlarged) / Scale;

    // Bodies are enlarged for the solver, so their mass is reduced. Otherwise it would take more force to turn them.
    static float MassOf(Body body) => body.Mass / (Scale * Scale);

    static Jitter2.World world = NewWorld();
    static readonly List<Body> bodies = [];
    static readonly List<Joint> joints = [];
    static readonly List<Obstacle> moving = [];
    static readonly List<Hull> near = [];
    static bool isSorted = true,
        isDisturbed;

    /// <summary>The hits of the last step. The two things may have moved apart again since.</summary>
    public static readonly List<Hit> Hits = [];

    /// <param name="Normal">Points towards the first collider.</param>
    /// <param name="Speed">How fast the two were approaching each other.</param>
    public readonly record struct Hit(Collider First, Collider Second, Vector3 Point, Vector3 Normal, float Speed);

    static Jitter2.World NewWorld() =>
        new()
        {
            SubstepCount = 2,
            BroadPhaseFilter = new WhoMeets(),
            NarrowPhaseFilter = new Listener(),
        };

    public static void Step(float seconds)
    {
        Hits.Clear();
        if (bodies.Count == 0)
            return;
        if (!isSorted)
            bodies.Sort(static (a, b) => a.Object.Order.CompareTo(b.Object.Order));
        isSorted = true;

        Colliders.Follow();
        foreach (var body in bodies)
            try
            {
                Ready(body, seconds);
            }
            catch (Exception e) when (e is ArgumentException or InvalidOperationException)
            {
                // A body without size or weight, or with too much of either, stays where it is, and the game goes on.
                Log.Failure(body, e);
                body.IsFixed = true;
                Release(body);
            }
        if (!isDisturbed && !bodies.Exists(static b => b.IsMoving))
            return;

        isDisturbed = false;
        foreach (var joint in joints)
            joint.Join(world);
        foreach (var body in bodies)
            if (body.IsMoving)
                FindObstacles(body, seconds);
        for (var i = moving.Count - 1; i >= 0; i--)
            if (!moving[i].Move(seconds))
                moving.RemoveAt(i);
        world.Gravity = Enlarge(Physics.Gravity);
        pairs = 0;
        world.Step(seconds, multiThread: false);
        TakeOver();
    }

    /// <summary>
    /// Lets a few boxes fall in a separate world, on any thread. Otherwise the runtime
    /// would compile the solver when it is first needed, which takes as long as three frames.
    /// </summary>
    internal static void Rehearse()
    {
        using var elsewhere = new Jitter2.World { SubstepCount = 2 };
        Place(0).MotionType = MotionType.Static;
        Place(0.9f).EnableCcd = true;
        Place(1.8f);
        for (var step = 0; step < 30; step++)
            elsewhere.Step(Time.PhysicsStep, multiThread: false);

        RigidBody Place(float height)
        {
            var box = elsewhere.CreateRigidBody();
            box.AddShape(new BoxShape(1));
            box.Position = new(0, height, 0);
            return box;
        }
    }

    public static void Add(Body body)
    {
        bodies.Add(body);
        isSorted = false;
    }

    public static void Remove(Body body)
    {
        bodies.Remove(body);
        Release(body);
    }

    public static void Add(Joint joint) => joints.Add(joint);

    public static void Remove(Joint joint) => joints.Remove(joint);

    // -- from the scene into the solver

    static void Ready(Body body, float seconds)
    {
        body.IsMoving = false;
        if (!body.IsFree)
        {
            Release(body);
            return;
        }
        var solid = Solid(body);
        if (solid.AffectedByGravity != body.HasGravity)
        {
            solid.AffectedByGravity = body.HasGravity;
            body.IsPushed = true;
        }
        if (body.KnownPose != body.Object.PoseVersion)
        {
            var rotation = body.Rotation;
            solid.Orientation = Geometry.ToJitter(rotation);
            solid.Position = Enlarge(body.Position + Vector3.Transform(body.Middle, rotation));
            body.KnownPose = body.Object.PoseVersion;
            body.IsPushed = true;
        }
        if (body.IsPushed)
        {
            solid.SetActivationState(true);
            solid.Velocity = Enlarge(body.Velocity);
            solid.AngularVelocity = Geometry.ToJitter(body.Spin);
        }
        body.IsMoving = body.IsPushed || solid.IsActive;
        body.IsPushed = false;
        if (!body.IsMoving)
            return;

        var rolling = body.IsTouching ? RollingDrag : 0;
        body.IsTouching = false;
        solid.Damping = (
            Math.Clamp(body.Drag * seconds / world.SubstepCount, 0, 1),
            Math.Clamp((body.SpinDrag + rolling) * seconds / world.SubstepCount, 0, 1)
        );
        solid.EnableCcd = body.IsFast || body.Velocity.Length() * seconds > body.Slimness;
        solid.Friction = body.Friction;
        solid.Restitution = Math.Clamp(body.Bounce, 0, 1);
        var axes = (body.IsFlat ? MotionAxes.PlaneXY : MotionAxes.All) & (body.KeepsRotation ? MotionAxes.Linear : MotionAxes.All);
        if (solid.AllowedMotion != axes)
            solid.AllowedMotion = axes;
    }

    /// <summary>Returns the solver's body for this one. Makes it if there is none yet, or if the shape has changed.</summary>
    static RigidBody Solid(Body body)
    {
        if (body.Solid is { } known && !body.IsReshaped)
        {
            if (body.KnownMass != body.Mass)
                Weigh(body);
            return known;
        }
        return Make(body);
    }

    static RigidBody Make(Body body)
    {
        var solid = body.Solid ??= world.CreateRigidBody();
        solid.DeactivationThreshold = (angular: 3, linear: 0.2f * Scale);
        solid.DeactivationTime = TimeSpan.FromSeconds(0.5);
        var hulls = body
            .Object.AllInChildren<Collider>()
            .Where(c => c.IsRunning && !c.IsTrigger && c.Carrier == body)
            .SelectMany(c => c.Hulls)
            .ToArray();

        var volume = hulls.Sum(h => h.Volume);
        var middle = volume > 0 ? hulls.Aggregate(Vector3.Zero, (sum, h) => sum + h.Center * (h.Volume / volume)) : body.Position;
        body.Middle = Vector3.Transform(middle - body.Position, Quaternion.Conjugate(body.Rotation));
        body.Slimness = hulls.Length == 0 ? float.MaxValue : hulls.Min(h => h.Slimness) / 2;
        solid.ClearShapes(MassInertiaUpdateMode.Preserve);
        foreach (var hull in hulls)
        {
            Release(hull);
            var piece = hull.SeenFrom(middle, body.Rotation);
            solid.AddShape(new Piece(piece, piece.Center, body), MassInertiaUpdateMode.Preserve);
        }
        Weigh(body);
        body.IsReshaped = false;
        body.KnownPose = -1;
        return solid;
    }

    /// <summary>
    /// Sets the mass. This is slow, because the solver cuts the shapes into facets for it.
    /// The solver rounds the mass that it returns, so we keep our own.
    /// </summary>
    static void Weigh(Body body)
    {
        body.Solid!.SetMassInertia(MassOf(body));
        body.KnownMass = body.Mass;
    }

    static void Release(Body body)
    {
        if (body.Solid == null)
            return;
        WakeNeighbours(body.Solid);
        world.Remove(body.Solid);
        body.Solid = null;
        body.IsReshaped = true;
    }

    // -- from the solver into the scene

    static void TakeOver()
    {
        foreach (var body in bodies)
        {
            // A body at rest is skipped, unless a parent object has moved and carried it along. Then it is put back.
            if (body.Solid is not { } solid || !body.IsMoving && body.KnownPose == body.Object.PoseVersion)
                continue;
            if (solid.IsActive)
                body.TakeSpeed(Metres(solid.Velocity), Geometry.FromJitter(solid.AngularVelocity));
            else
            {
                body.TakeSpeed(default, default);
                // The solver puts a body to sleep once it has hardly moved for a while, even if it
                // lost its support in that very step. Such a body is woken again.
                body.IsPushed = body.HasLostNeighbour || HangsInTheAir(body, solid);
            }
            body.HasLostNeighbour = false;
            var rotation = Geometry.FromJitter(solid.Orientation);
            body.Object.MoveTo(Metres(solid.Position) - Vector3.Transform(body.Middle, rotation), rotation);
        }

        // The poses are noted only now, because a body that moves also moves the bodies on its child objects.
        foreach (var body in bodies)
            if (body.Solid != null)
                body.KnownPose = body.Object.PoseVersion;
    }

    static bool HangsInTheAir(Body body, RigidBody solid) => body.HasGravity && solid.Contacts.Count == 0 && solid.Constraints.Count == 0;

    // -- obstacles

    static void FindObstacles(Body body, float seconds)
    {
        var shapes = body.Solid!.Shapes;
        for (var i = 0; i < shapes.Count; i++)
        {
            var shape = shapes[i];
            near.Clear();
            Vector3 way = body.Velocity * seconds,
                room = new(Surroundings);
            Vector3 min = Metres(shape.WorldBoundingBox.Min),
                max = Metres(shape.WorldBoundingBox.Max);
            Colliders.Near(new(Vector3.Min(min, min + way) - room, Vector3.Max(max, max + way) + room), near);
            foreach (var hull in near)
                if (hull.Obstacle == null && !hull.Owner.IsTrigger && hull.Owner.Carrier is not Body { IsFree: true })
                    hull.Obstacle = new(hull, world);
        }
    }

    /// <summary>Call this when an obstacle has moved, or has become a trigger, which nothing bumps into.</summary>
    public static void HasMoved(Hull hull)
    {
        if (hull.Obstacle is not { } obstacle)
            return;
        if (hull.Owner.IsTrigger)
        {
            Release(hull);
            return;
        }
        if (!obstacle.IsMoving)
            moving.Add(obstacle);
        obstacle.IsMoving = true;
        obstacle.HasNews = true;
        isDisturbed = true;
    }

    public static void Release(Hull hull)
    {
        if (hull.Obstacle is not { } obstacle)
            return;
        WakeNeighbours(obstacle.Solid);
        if (obstacle.IsMoving)
            moving.Remove(obstacle);
        world.Remove(obstacle.Solid);
        hull.Obstacle = null;
    }

    static void WakeNeighbours(RigidBody solid)
    {
        foreach (var contact in solid.Contacts)
        {
            var neighbour = contact.Body1 == solid ? contact.Body2 : contact.Body1;
            neighbour.SetActivationState(true);
            if (neighbour.Shapes is [Piece { Body: { } body }, ..])
                body.HasLostNeighbour = true;
        }
        isDisturbed = true;
    }

    /// <summary>Wakes a body that may be asleep, because something has touched it.</summary>
    public static void Nudge(Component? carrier)
    {
        if (carrier is Body { Solid: { IsActive: false } } body)
            body.IsPushed = true;
    }

    // -- used by bodies

    public static Vector3 MiddleOf(Body body) => body.Position + Vector3.Transform(body.Middle, body.Rotation);

    /// <summary>Returns how much a torque turns the body, which depends on its shape and mass.</summary>
    public static Vector3 TurnBy(Body body, Vector3 torque)
    {
        if (!body.IsFree || !body.IsRunning)
            return default;
        Colliders.Follow();
        var rotation = body.Rotation;
        var own = Geometry.ToJitter(Vector3.Transform(torque, Quaternion.Conjugate(rotation)));
        return Vector3.Transform(Geometry.FromJitter(JVector.Transform(own, Solid(body).InverseInertia)), rotation);
    }

    public static void Reset()
    {
        bodies.Clear();
        joints.Clear();
        moving.Clear();
        Hits.Clear();
        world.Dispose();
        world = NewWorld();
    }

    sealed class WhoMeets : IBroadPhaseFilter
    {
        public bool Filter(IDynamicTreeProxy first, IDynamicTreeProxy second)
        {
            if (first is not Piece a || second is not Piece b || a.Body == null && b.Body == null)
                return false;
            if (a.Body != null && b.Body != null && pairs >= MostPairs)
                return false;
            if (!Layers.Collide(a.Owner.Object.Layer, b.Owner.Object.Layer))
                return false;
            if (a.Body == null || b.Body == null)
                return true;
            foreach (var joint in joints)
                if (joint.Holds(a.Body, b.Body))
                    return false;
            pairs++;
            return true;
        }
    }

    sealed class Listener : INarrowPhaseFilter
    {
        public bool Filter(
            RigidBodyShape first,
            RigidBodyShape second,
            ref JVector onFirst,
            ref JVector onSecond,
            ref JVector normal,
            ref float depth
        )
        {
            RigidBody a = first.RigidBody,
                b = second.RigidBody;
            if (StaysInPlane(first) && StaysInPlane(second) && !Flatten(ref normal))
                return false;
            if (((Piece)first).Body is { } one)
                one.IsTouching = true;
            if (((Piece)second).Body is { } other)
                other.IsTouching = true;
            var closing =
                a.Velocity + a.AngularVelocity % (onFirst - a.Position) - b.Velocity - b.AngularVelocity % (onSecond - b.Position);
            Hits.Add(
                new(
                    ((Piece)second).Owner,
                    ((Piece)first).Owner,
                    Metres(onFirst),
                    Geometry.FromJitter(normal),
                    MathF.Max(0, JVector.Dot(closing, normal) / Scale)
                )
            );

            return true;
        }

        static bool StaysInPlane(RigidBodyShape shape) => ((Piece)shape).Body is null or { IsFlat: true };

        /// <summary>
        /// Turns the direction of a push into the plane of the flat bodies. The solver divides by how far a push would move them, which is
        /// next to nothing for a push that leads out of the plane. Returns false if the push leads straight out of it.
        /// </summary>
        static bool Flatten(ref JVector normal)
        {
            normal.Z = 0;
            var length = normal.Length();
            if (length < 0.001f)
                return false;
            normal *= 1 / length;
            return true;
        }
    }
}

/// <summary>A hull as a part of a body in the solver.</summary>
sealed class Piece(Hull hull, Vector3 center, Body? body) : RigidBodyShape
{
    public Collider Owner => hull.Owner;

    /// <summary>The free body that this piece belongs to, or null for an obstacle.</summary>
    public Body? Body => body;

    public override void SupportMap(in JVector direction, out JVector result) =>
        result = Solver.Enlarge(center + hull.Farthest(Geometry.FromJitter(direction), 0));

    public override void GetCenter(out JVector point) => point = Solver.Enlarge(center);
}

/// <summary>A hull that bodies bump into but don't move.</summary>
sealed class Obstacle
{
    /// <summary>In metres. An obstacle that moved further in one step was teleported, so it pushes nothing.</summary>
    const float LongestPush = 0.5f;

    readonly Hull hull;

    public Obstacle(Hull hull, Jitter2.World world)
    {
        this.hull = hull;
        Solid = world.CreateRigidBody();
        Solid.MotionType = MotionType.Static;
        Solid.AddShape(new Piece(hull, default, null), MassInertiaUpdateMode.Preserve);
        Solid.Position = Solver.Enlarge(hull.Center);
        Solid.Friction = 0.5f;
        Solid.Restitution = 0;
    }

    public RigidBody Solid { get; }
    public bool IsMoving { get; set; }
    public bool HasNews { get; set; }

    /// <summary>Sends the obstacle to where its hull will be at the end of the step. Returns false if it hasn't moved lately.</summary>
    public bool Move(float seconds)
    {
        if (Solid.MotionType != MotionType.Kinematic)
            Solid.MotionType = MotionType.Kinematic;
        var way = hull.Center - Solver.Metres(Solid.Position);
        var isPushing = HasNews && way.Length() < LongestPush;
        Solid.Position = Solver.Enlarge(isPushing ? hull.Center - way : hull.Center);
        Solid.Velocity = Solver.Enlarge(isPushing ? way / seconds : default);
        IsMoving = HasNews;
        HasNews = false;
        return IsMoving;
    }
}
