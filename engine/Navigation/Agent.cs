using System.Numerics;

namespace Engine;

/// <summary>
/// Walks by itself to a destination over the walkable mesh, through doors and up the stairs. Agents don't avoid each other.
/// </summary>
/// <remarks>
/// An agent that is switched off and on, moved elsewhere or pushed aside continues to its
/// destination from there. If it can't reach the destination, it goes as near as it can.
/// </remarks>
public sealed class Agent : Component
{
    public float Speed = 1.5f,
        StoppingDistance,
        TurnSpeed = 360,
        Acceleration = 8;
    public bool TurnsWithPath = true;

    /// <summary>True makes the agent stand still but keep its path.</summary>
    public bool IsStopped;

    /// <summary>True makes the agent stand still, whatever it is told in the meantime.</summary>
    public bool IsHeld;

    /// <summary>The agent begins to turn this many metres before a corner.</summary>
    const float Rounding = 0.35f;

    readonly List<Vector3> corners = [];
    readonly List<(int Corner, WayLink Link)> links = [];
    Vector3 destination,
        leftAt;
    float pace,
        beyond;
    int next;
    bool isUnderWay,
        isStale;

    /// <summary>
    /// Where the agent is walking to, or its own position if it isn't walking.
    /// <see cref="Remaining"/> is up to date as soon as this is set.
    /// </summary>
    public Vector3 Destination
    {
        get => isUnderWay ? destination : Position;
        set
        {
            if (isUnderWay && value == destination)
                return;
            destination = value;
            isUnderWay = true;
            isStale = true;
        }
    }

    /// <summary>Metres left along the path; infinite without a path.</summary>
    public float Remaining => HasPath ? Vector3.Distance(Position, corners[next]) + beyond : float.PositiveInfinity;

    /// <summary>
    /// How many metres the agent will walk before it is within <paramref name="within"/>
    /// metres of somebody who is standing still; infinite if it never gets that near.
    /// </summary>
    public float WayTo(Vector3 somebody, float within)
    {
        if (!HasPath)
            return float.PositiveInfinity;
        var walked = 0f;
        var from = Position;
        for (var corner = next; corner < corners.Count; corner++)
        {
            var way = corners[corner] - from;
            var length = way.Length();
            var share = length > 0 ? Math.Clamp(Vector3.Dot(somebody - from, way) / (length * length), 0, 1) : 0;
            if (Vector3.Distance(from + way * share, somebody) <= within)
                return walked + length * share;
            walked += length;
            from = corners[corner];
        }
        return float.PositiveInfinity;
    }

    /// <summary>Fills <paramref name="way"/> with the rest of the path, beginning at the agent.
    /// An agent that isn't walking adds only its own position.</summary>
    public void Foretell(List<Vector3> way)
    {
        way.Clear();
        way.Add(Position);
        if (isUnderWay && HasPath)
            way.AddRange(corners[next..]);
    }

    /// <summary>Returns where the agent will be once it has walked some metres further along its path.</summary>
    public Vector3 PlaceAfter(float metres)
    {
        var at = Position;
        if (!isUnderWay || !HasPath || IsStopped || IsHeld)
            return at;
        for (var corner = next; corner < corners.Count; corner++)
        {
            var length = Vector3.Distance(at, corners[corner]);
            if (length > metres)
                return at + (corners[corner] - at) * (metres / length);
            metres -= length;
            at = corners[corner];
        }
        return at;
    }

    public Vector3 Velocity { get; private set; }

    /// <summary>True while the agent is walking, and afterwards while it stands at the end of its path.</summary>
    public bool HasPath
    {
        get
        {
            if (isStale && IsRunning)
                FindWay();
            return !isStale && corners.Count > 0;
        }
    }

    public bool IsOnMesh => IsRunning && Navigation.Nearest(Position, 1) != null;

    /// <summary>The ladder or slide that the agent is crossing, or null.</summary>
    public WayLink? OnLink
    {
        get
        {
            foreach (var (corner, link) in links)
                if (corner + 1 == next)
                    return link;
            return null;
        }
    }

    public void ClearPath()
    {
        corners.Clear();
        links.Clear();
        isUnderWay = false;
        isStale = false;
        pace = 0;
        Velocity = default;
    }

    /// <summary>Moves the agent to another place on the mesh, where it stays. Returns false if there is no ground near.</summary>
    public bool Warp(Vector3 position)
    {
        if (Navigation.Nearest(position, Navigation.Reach) is not { } ground)
            return false;
        ClearPath();
        Position = ground;
        return true;
    }

    protected internal override void OnEnabled()
    {
        isStale = isUnderWay;
        Agents.Walking.Add(this);
    }

    protected internal override void OnDisabled()
    {
        pace = 0;
        Velocity = default;
        Agents.Walking.Remove(this);
    }

    // -- walking

    internal void Step(float seconds)
    {
        var before = Position;
        if (isUnderWay)
        {
            if (before != leftAt && OnLink == null)
                isStale = true;
            if (HasPath)
                Walk(seconds);
        }
        leftAt = Position;
        Velocity = (leftAt - before) / seconds;
        if (TurnsWithPath && Velocity.X * Velocity.X + Velocity.Z * Velocity.Z > 1e-4f)
            Rotation = Turn.Yaw(Heading + Math.Clamp(Aside(Velocity), -TurnSpeed * seconds, TurnSpeed * seconds));
    }

    void Walk(float seconds)
    {
        var rest = Remaining - StoppingDistance;
        if (IsStopped || IsHeld || Speed <= 0 || rest <= 0)
        {
            pace = 0;
            if (rest <= 0.001f)
                isUnderWay = false;
            return;
        }
        pace = MathF.Min(pace + Acceleration * seconds, Speed);
        var way = MathF.Min(pace, 0.1f + MathF.Sqrt(2 * Acceleration * rest)) * seconds;

        // An agent that needs to turn round does so almost on the spot.
        if (TurnsWithPath)
            way *= Math.Clamp(1.75f - MathF.Abs(Aside(corners[next] - Position)) / 90, 0.2f, 1);
        way = MathF.Min(way, rest);
        for (var to = corners[next]; ; to = corners[next])
        {
            var distance = Vector3.Distance(Position, to);
            if (distance > way)
            {
                Position += (to - Position) * (way / distance);
                return;
            }
            Position = to;
            way -= distance;
            if (next == corners.Count - 1)
                break;
            PassCorner();
        }
        isUnderWay = false;
    }

    void PassCorner()
    {
        if (next == corners.Count - 1)
            return;
        beyond = MathF.Max(0, beyond - Vector3.Distance(corners[next], corners[next + 1]));
        next++;
    }

    float Heading => Turn.PitchYaw(Object.Forward).Yaw;

    /// <summary>Returns how many degrees to the right of the agent's heading a direction points.</summary>
    float Aside(Vector3 direction) =>
        direction.X * direction.X + direction.Z * direction.Z < 1e-8f ? 0 : Turn.Signed(Turn.PitchYaw(direction).Yaw - Heading);

    // -- finding the path

    void FindWay()
    {
        isStale = false;
        leftAt = Position;
        if (!Navigation.Approach(leftAt, destination, corners, links))
        {
            Log.Once($"{this} finds no walkable ground near {destination}");
            return;
        }
        if (Vector3.DistanceSquared(leftAt, corners[0]) > 1e-4f)
        {
            // An agent on a chair or a bed first steps down to the ground.
            corners.Insert(0, leftAt);
            for (var i = 0; i < links.Count; i++)
                links[i] = links[i] with { Corner = links[i].Corner + 1 };
        }
        RoundCorners();
        beyond = Navigation.Length(corners) - (corners.Count > 1 ? Vector3.Distance(corners[0], corners[1]) : 0);
        next = Math.Min(1, corners.Count - 1);
    }

    static readonly List<Vector3> sharp = [];

    void RoundCorners()
    {
        sharp.Clear();
        sharp.AddRange(corners);
        corners.Clear();
        var link = 0;
        for (var i = 0; i < sharp.Count; i++)
        {
            var leavesLink = link > 0 && links[link - 1].Corner == corners.Count - 1;
            var entersLink = link < links.Count && links[link].Corner == i;
            if (entersLink)
            {
                links[link] = links[link] with { Corner = corners.Count };
                link++;
            }
            if (i > 0 && i < sharp.Count - 1 && !leavesLink && !entersLink)
                Round(sharp[i - 1], sharp[i], sharp[i + 1]);
            else
                corners.Add(sharp[i]);
        }
    }

    void Round(Vector3 before, Vector3 corner, Vector3 after)
    {
        float reach = Vector3.Distance(before, corner),
            leave = Vector3.Distance(corner, after);
        var cut = MathF.Min(Rounding, MathF.Min(reach, leave) / 2);
        Vector3 from = corner + (before - corner) * (cut / reach),
            to = corner + (after - corner) * (cut / leave);
        if (cut < 0.02f || Vector3.Distance(from, to) > 1.98f * cut)
        {
            corners.Add(corner);
            return;
        }
        for (var share = 0f; share <= 1; share += 0.25f)
            corners.Add(Vector3.Lerp(Vector3.Lerp(from, corner, share), Vector3.Lerp(corner, to, share), share));
    }
}

static class Agents
{
    public static readonly CallbackList Walking = new(c => ((Agent)c).Step(Time.Delta));

    public static void Frame()
    {
        if (Time.Delta > 0)
            Walking.Raise();
    }
}
