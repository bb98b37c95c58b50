using System.Numerics;

namespace Engine;

/// <summary>Where a walker was touched during its last move.</summary>
[Flags]
public enum Sides
{
    None = 0,
    Around = 1,
    Above = 2,
    Below = 4,
}

/// <summary>
/// The upright capsule of somebody who walks. It slides along walls, climbs steps and
/// can't climb steep slopes. Setting the object's position moves it there at once.
/// </summary>
public sealed class Walker : Collider
{
    public float Height = 1.1f,
        Radius = 0.25f,
        StepHeight = 0.3f,
        SlopeLimit = 50;
    public Vector3 Center = new(0, 0.55f, 0);

    public bool IsGrounded { get; private set; }

    /// <summary>The speed of the last move.</summary>
    public Vector3 Velocity { get; private set; }

    public Sides Touched { get; private set; }

    /// <summary>
    /// Raised in each move for each solid thing that the walker ran into.
    /// <see cref="Component.Collided"/> is called only when a touch begins.
    /// </summary>
    public event Action<Collision>? RanInto;

    // The ground counts as being under the feet up to this distance, in metres.
    const float Probe = 0.02f;

    // Two people who are closer than this touch each other, in metres.
    const float Elbow = 0.03f;

    readonly List<Hull> around = [];
    readonly List<Collision> bumps = [];
    float radius,
        height,
        flattest;

    // A step is climbed at once but shown little by little, so that stairs feel like a ramp.
    float lag;
    Vector3 leftAt;

    // True from when somebody has hemmed the walker in until the two are apart again. In the meantime, nobody is in his way.
    bool slipsPast;

    private protected override (Vector3, Vector3) Measures => (Center, new(Radius, Height, 0));

    private protected override void Shape()
    {
        Measure();
        var foot = Foot;
        Single.Capsule(foot + Vector3.UnitY * radius, foot + Vector3.UnitY * (height - radius), radius);
    }

    // The capsule stays upright however the object leans.
    Vector3 Foot => Position + Center * Object.WorldScale - Vector3.UnitY * (height / 2);

    void Measure()
    {
        var scale = Vector3.Abs(Object.WorldScale);
        radius = Radius * MathF.Max(scale.X, scale.Z);
        height = MathF.Max(Height * scale.Y, 2 * radius);
        flattest = MathF.Cos(SlopeLimit * MathF.PI / 180);
    }

    /// <summary>Moves the walker by a vector in metres, or as far as it can go.</summary>
    public void Move(Vector3 way)
    {
        Velocity = default;
        if (!IsRunning)
            return;

        Measure();
        var shown = Position;
        if (Vector3.DistanceSquared(shown, leftAt) > 1e-8f)
            lag = 0;
        Vector3 start = Foot - Vector3.UnitY * lag,
            foot = start;
        var wasGrounded = IsGrounded;
        FindObstacles(foot, way);
        bumps.Clear();
        Touched = Sides.None;
        IsGrounded = false;

        if (way.Y > 0)
            foot = Rise(foot, way.Y);
        foot = GoAside(foot, way with { Y = 0 }, wasGrounded && way.Y <= 0);
        if (way.Y <= 0)
            foot = Sink(foot, -way.Y);

        var earlierLag = lag;
        lag = wasGrounded && IsGrounded ? (start.Y + lag - foot.Y) * 0.5f : lag * 0.5f;
        if (MathF.Abs(lag) < 0.001f)
            lag = 0;
        Position = leftAt = shown + foot - start + Vector3.UnitY * (lag - earlierLag);

        if (Time.CallbackDelta > 0)
            Velocity = (Position - shown) / Time.CallbackDelta;
        if (RanInto != null)
            TellBumps();
        slipsPast = slipsPast || IsHemmedIn(way, foot - start);
    }

    /// <summary>Returns where a level move by a vector in metres would lead, without moving the walker.</summary>
    public Vector3 WouldReach(Vector3 way)
    {
        if (!IsRunning)
            return Position;
        Measure();
        var touched = Touched;
        FindObstacles(Foot, way);
        var reached = GoAside(Foot, way, mayStep: true) - Foot;
        Touched = touched;
        return Position + reached;
    }

    void FindObstacles(Vector3 foot, Vector3 way)
    {
        Colliders.Follow();
        around.Clear();
        var room = Vector3.Abs(way) + new Vector3(2 * radius, StepHeight + radius, 2 * radius);
        Colliders.Near(new(foot - room, foot + Vector3.UnitY * height + room), around);
        around.RemoveAll(static hull => hull.Owner.IsTrigger);
        for (var i = around.Count - 1; i >= 0; i--)
        {
            var other = around[i].Owner.Object;
            if (other.IsInside(Object) || around[i].Owner.Carrier == Carrier || !Layers.Collide(Object.Layer, other.Layer))
                around.RemoveAt(i);
        }
        slipsPast = slipsPast && TouchesSomebody(foot);
        if (slipsPast)
            around.RemoveAll(static hull => IsSomebody(hull.Owner));
    }

    // -- the three parts of a move: up, aside, down

    Vector3 Rise(Vector3 foot, float way)
    {
        if (Sweep(foot, Vector3.UnitY, way) is { } hit)
        {
            Note(hit.Hull, hit.Normal, hit.Point);
            way = hit.Distance;
        }
        return foot + Vector3.UnitY * way;
    }

    Vector3 GoAside(Vector3 foot, Vector3 way, bool mayStep)
    {
        // The move is cut into short parts, because a long part could jump over a wall.
        var parts = Math.Max(1, (int)MathF.Ceiling(way.Length() / (radius / 2)));
        for (var i = 0; i < parts; i++)
            foot = GoAsideShortly(foot, way / parts, mayStep);
        return foot;
    }

    Vector3 GoAsideShortly(Vector3 foot, Vector3 way, bool mayStep)
    {
        var level = PushOut(foot, foot + way);
        var wanted = way.Length();
        if (!mayStep || wanted < 1e-5f)
            return level;
        var direction = way / wanted;
        if (Vector3.Dot(level - foot, direction) > wanted * 0.98f)
            return level;

        // Something is in the way; perhaps it is only a step.
        var headroom = Sweep(foot, Vector3.UnitY, StepHeight)?.Distance ?? StepHeight;
        var lifted = foot + Vector3.UnitY * headroom;
        var over = PushOut(lifted, lifted + way);
        if (Vector3.Dot(over - lifted, direction) < Vector3.Dot(level - foot, direction) + 0.001f)
            return level;
        if (Sweep(over, -Vector3.UnitY, headroom) is not { } ground)
            return over - Vector3.UnitY * headroom;
        return ground.Point.Y <= foot.Y + StepHeight + 0.001f && CanStandOn(ground) ? over - Vector3.UnitY * ground.Distance : level;
    }

    Vector3 Sink(Vector3 foot, float way)
    {
        if (Sweep(foot, -Vector3.UnitY, MathF.Max(way, Probe)) is not { } ground)
            return foot - Vector3.UnitY * way;
        Note(ground.Hull, ground.Normal, ground.Point);
        Touched |= Sides.Below;
        var sunk = MathF.Min(way, ground.Distance);
        foot -= Vector3.UnitY * sunk;
        IsGrounded = CanStandOn(ground);
        if (IsGrounded || way <= sunk)
            return foot;

        // The ground is too steep, so the walker slides down it for the rest of the way.
        var slide = (ground.Normal * ground.Normal.Y - Vector3.UnitY) * MathF.Min(way - sunk, radius / 2);
        return PushOut(foot, foot + slide);
    }

    /// <summary>True if the ground is flat enough, or is the edge of something that is.</summary>
    bool CanStandOn(Hit ground)
    {
        if (ground.Normal.Y >= flattest)
            return true;
        var inwards = Vector3.Normalize(ground.Normal with { Y = 0 }) * -0.01f;
        var over = ground.Point + inwards + Vector3.UnitY * 0.1f;
        return ground.Hull.Ray(over, -Vector3.UnitY, 0.2f, out _, out var normal) && normal.Y >= flattest && !IsBuiltUp(ground.Hull, over);
    }

    /// <summary>
    /// True if something stands on the edge, such as the next piece of a wall. The edge is then only a joint, without room for a foot.
    /// </summary>
    bool IsBuiltUp(Hull edge, Vector3 over)
    {
        foreach (var hull in around)
            if (hull != edge && hull.Gap(over, over, out _, out _) < 0)
                return true;
        return false;
    }

    // -- getting past somebody who stands in the only way out of a corner

    static bool IsSomebody(Collider other) => other.Carrier is Walker || other.Carrier?.Get<Agent>() != null;

    bool TouchesSomebody(Vector3 foot)
    {
        Vector3 p = foot + Vector3.UnitY * radius,
            q = foot + Vector3.UnitY * (height - radius);
        foreach (var hull in around)
            if (IsSomebody(hull.Owner) && hull.Gap(p, q, out _, out _) < radius + Elbow)
                return true;
        return false;
    }

    /// <summary>True if a move was cut short and, at this pace, no direction leads further than the walker is wide.</summary>
    bool IsHemmedIn(Vector3 wanted, Vector3 moved)
    {
        const int Directions = 8;
        wanted.Y = moved.Y = 0;
        var pace = MathF.Max(wanted.Length(), radius / 8);
        if (wanted == default || moved.Length() > pace / 2 || !TouchesSomebody(Foot))
            return false;

        var touched = Touched;
        FindObstacles(Foot, new(3 * radius, 0, 3 * radius));
        var isFree = false;
        for (var direction = 0; direction < Directions && !isFree; direction++)
        {
            var (sin, cos) = MathF.SinCos(direction * MathF.Tau / Directions);
            var foot = Foot;
            for (var gone = 0f; gone < 3 * radius; gone += pace)
                foot = GoAsideShortly(foot, new Vector3(sin, 0, cos) * pace, mayStep: true);
            isFree = Vector3.Distance(foot, Foot) > 2 * radius;
        }
        Touched = touched;
        return !isFree;
    }

    // -- the capsule among its obstacles

    readonly record struct Hit(Hull Hull, float Distance, Vector3 Normal, Vector3 Point);

    Hit? Sweep(Vector3 foot, Vector3 direction, float length)
    {
        Hit? first = null;
        Vector3 p = foot + Vector3.UnitY * radius,
            q = foot + Vector3.UnitY * (height - radius);
        foreach (var hull in around)
            if (
                hull.Sweep(p, q, radius, direction, first?.Distance ?? length, out var distance, out var normal, out var point)
                && (first is not { } best || distance < best.Distance)
            )
                first = new(hull, distance, normal, point);
        return first;
    }

    /// <summary>Returns the free position nearest to the wanted one, or the old position if there is none.</summary>
    Vector3 PushOut(Vector3 from, Vector3 to)
    {
        to = Clear(to, ofBuildingOnly: false);

        // If something was put down on top of a walker, he gets out of it little by little, and never to the other side of a wall.
        var way = to - from;
        if (way.Length() > radius * 0.8f)
            to = from + way * (radius * 0.8f / way.Length());
        var now = Depth(to);
        if (now < 0.002f)
            return to;
        if (Deepest(from, isFlatCeiling: false)?.Hull.Owner.Carrier != null)
            now = Depth(to = Clear(to, ofBuildingOnly: true));
        return now < Depth(from) + 0.001f ? to : from;
    }

    Vector3 Clear(Vector3 foot, bool ofBuildingOnly)
    {
        // The deepest overlap always comes first, because leaving it ends the others too. That way, the joints of a wall can't be felt.
        for (var tries = 0; tries < 12 && Deepest(foot, isFlatCeiling: false, ofBuildingOnly) is { } hit; tries++)
        {
            Note(hit.Hull, hit.Normal, hit.Point);
            var depth = -hit.Distance;
            var aside = hit.Normal with { Y = 0 };
            foot += hit.Normal.Y >= flattest ? Vector3.UnitY * (depth / hit.Normal.Y) : aside * (depth / aside.LengthSquared());
        }
        return foot;
    }

    float Depth(Vector3 foot) =>
        -MathF.Min(Deepest(foot, isFlatCeiling: false)?.Distance ?? 0, Deepest(foot, isFlatCeiling: true)?.Distance ?? 0);

    /// <param name="isFlatCeiling">True to look only at low ceilings, false to look at everything else. A ceiling
    /// only keeps a walker from standing up; he can still walk out from under a table.</param>
    /// <param name="ofBuildingOnly">Leaves out everything that has a body.</param>
    Hit? Deepest(Vector3 foot, bool isFlatCeiling, bool ofBuildingOnly = false)
    {
        Hit? deepest = null;
        var most = -Geometry.Touch;
        Vector3 p = foot + Vector3.UnitY * radius,
            q = foot + Vector3.UnitY * (height - radius);
        var bounds = new Box(p - new Vector3(radius), q + new Vector3(radius));
        foreach (var hull in around)
        {
            if (!bounds.Touches(hull.Bounds) || ofBuildingOnly && hull.Owner.Carrier != null)
                continue;
            var gap = hull.Gap(p, q, out var normal, out var point) - radius;
            if (gap >= most || normal.Y < -0.8f != isFlatCeiling)
                continue;
            most = gap;
            deepest = new(hull, gap, normal, point);
        }
        return deepest;
    }

    // -- noting touches

    void Note(Hull hull, Vector3 normal, Vector3 point)
    {
        Touched |=
            normal.Y >= flattest ? Sides.Below
            : normal.Y < -0.5f ? Sides.Above
            : Sides.Around;
        if (RanInto == null)
            return;
        foreach (var bump in bumps)
            if (bump.Other == hull.Owner)
                return;
        bumps.Add(new(this, hull.Owner, point, normal, 0));
    }

    void TellBumps()
    {
        for (var i = 0; i < bumps.Count; i++)
        {
            var speed = MathF.Max(0, -Vector3.Dot(Velocity, bumps[i].Normal));
            try
            {
                RanInto?.Invoke(bumps[i] with { Speed = speed });
            }
            catch (Exception e)
            {
                Log.Failure(this, e);
            }
        }
    }
}
