/// For levels and matches in which she has no tasks: she wanders from one place near the player to the next.
public partial class WayPointMovement
{
    /// <summary>True if she has no tasks and wanders about near the player.</summary>
    public bool isGhost;

    /// <summary>Her way points. The first one is moved to each place that she wanders to.</summary>
    public WayPoint?[] wayPointsData = [];

    public bool moveRandomInWayPoints;

    [Fresh]
    public Vector3 randomPosition;
    public float minDistanceFromPlayer,
        maxDistanceFromPLayer = 10;

    /// <summary>While she wanders and hasn't noticed him, her path stays at least this many metres away from him.</summary>
    public float passesHimAt;

    /// <summary>How far towards the street, where Z is higher, her path may lead while she wanders.</summary>
    public float wandersUpTo = float.PositiveInfinity;

    /// <summary>
    /// Ends of the stairs that are the only way off their floor. She doesn't stop there or on
    /// the steps while she wanders, because a player hiding on that floor could never leave it.
    /// </summary>
    public Vector3[] onlyWaysOut = [];

    /// She never stops within this many metres of the stairs in <see cref="onlyWaysOut"/>, so that he can get past her.
    const float LeavesFree = 5;

    /// Two places that differ in height by fewer metres than this are on the same floor or its stairs.
    const float OneStorey = 3;

    const float WalkingPace = 1.5f,
        RunningPace = 3;

    /// After this many tries she takes a path past him after all. Otherwise he could lock her in by standing in a doorway.
    const int MostDetours = 40;

    /// If he has moved fewer metres than this since her last walk, she passes him a metre closer each time, until she finds him.
    const float StaysWithin = 3;

    readonly List<Vector3> wayThere = [];
    Routine? search;
    Vector3 heWasAt;
    float detour;

    WayPoint? WanderPoint => wayPointsData.ElementAtOrDefault(0);

    public IEnumerator<Wait> PickRandomTargetLocation(Vector3 center, float range)
    {
        // Starts from the floor below him, because he may be in the air or standing on a piece of furniture.
        center.Y = Navigation.Nearest(center, 3)?.Y ?? center.Y;
        detour = Vector3.Distance(center, heWasAt) < StaysWithin ? detour - 1 : passesHimAt;
        heWasAt = center;
        for (var tries = 0; ; tries++)
        {
            var aside = Chance.InSphere(1) * range;
            // If the point were higher, `FloorNear` wouldn't find the floor below it, and she would never find a place to go to.
            var spot = center + aside with { Y = MathF.Min(0.1f * range, 0.5f) };
            // There is ground beyond the fence too, but no path to it, so she would get stuck at the fence.
            if (
                FloorNear(spot) is not { } place
                || !Navigation.Path(Position, place, wayThere)
                || LeadsTooFar()
                || StandsInHisWay(place)
                || tries < MostDetours && ComesTooNear(center)
            )
            {
                yield return Wait.Seconds(0.1f);
                continue;
            }
            randomPosition = place;
            if (WanderPoint is not { } point)
                yield break;
            point.Position = place;
            if (point.Get<BoxCollider>() is { } trigger)
            {
                trigger.Enabled = true;
                trigger.Size = new(1, 20, 1);
            }
            if (navAgent.Enabled)
            {
                if (CentralVariables.isLocalMultiplayer)
                    ChoosePace();
                else if (navAgent.Speed == 0)
                    WalkOn();
                navAgent.Destination = point.Position;
            }
            yield return Wait.EndOfFrame;
            if (navAgent is { Enabled: true, Remaining: > 10000 })
                continue;

            yield return Wait.Seconds(0.1f);
            if (navAgent.Enabled)
                point.Position = navAgent.Destination;
            yield break;
        }
    }

    /// While he is halfway up the stairs, both floors are out of reach of the first search. The lower one is then used.
    static Vector3? FloorNear(Vector3 spot) => Navigation.Nearest(spot, 1) ?? Navigation.Nearest(spot - Vector3.UnitY * 1.6f, 1);

    /// After a catch she may be in the street. Then any path back will do.
    bool LeadsTooFar() => wayThere.Exists(corner => corner.Z > MathF.Max(wandersUpTo, Position.Z + 0.5f));

    /// If she is already nearer to him than she should be, any path that doesn't lead towards him will do.
    bool ComesTooNear(Vector3 him)
    {
        var nearest = MathF.Min(detour, Vector3.Distance(Position, him) - 0.5f);
        for (var i = 1; i < wayThere.Count; i++)
        {
            var (from, step) = (wayThere[i - 1], wayThere[i] - wayThere[i - 1]);
            var along = Math.Clamp(Vector3.Dot(him - from, step) / MathF.Max(step.LengthSquared(), 1e-6f), 0, 1);
            if (Vector3.Distance(him, from + step * along) < nearest)
                return true;
        }
        return false;
    }

    bool StandsInHisWay(Vector3 place)
    {
        foreach (var way in onlyWaysOut)
            if (MathF.Abs(way.Y - place.Y) < OneStorey && Vector3.Distance(way, place) < LeavesFree)
                return true;
        return false;
    }

    /// Makes her walk again after something has stopped her. Usually her next task does that, but while she wanders she has none.
    void WalkOn()
    {
        navAgent.Speed = Level?.EnemySpeed ?? WalkingPace;
        enemyAnimationController.OnMoveStart(Enemy_States.Walk);
    }

    void ChoosePace()
    {
        var walks = Chance.Between(0, 100) < 30;
        enemyAnimationController.OnMoveStart(walks ? Enemy_States.Walk : Enemy_States.Run);
        navAgent.Speed = walks ? WalkingPace : RunningPace;
    }

    /// <summary>In a match, interrupts her wandering and sends her somewhere in a hurry.</summary>
    public void HurriesTo(Vector3 place)
    {
        search?.Stop();
        nextStep?.Stop();
        setWaypointAtLastSightening(place);
        enemyAnimationController.OnMoveStart(Enemy_States.Run);
        navAgent.Speed = RunningPace;
        navAgent.Destination = place;
    }

    /// <summary>Moves her goal to where she last saw the thief.</summary>
    public void setWaypointAtLastSightening(Vector3 position)
    {
        if (WanderPoint is not { } point)
            return;
        point.Position = position;
        // This trigger notices her arrival. It is off if she was resting at the point when she saw him.
        point.Get<BoxCollider>()?.Enabled = true;
    }

    void ReachWanderPoint(Collider place)
    {
        if (IsSingle && neighborController.isAlert)
            return;
        Logger.Log("Trigger Enter mein a gaya hai");
        if (OnWayPointReached == null || isDistracted)
            DistractEnd(false);
        else
        {
            Logger.Log("Waypoint has been reached");
            OnWayPointReached();
        }
        if (place.Get<BoxCollider>() is { } trigger)
            trigger.Enabled = false;
        if (place.Get<WayPoint>() is { } reached)
            enemyAnimationController.ChangeAnimationState(reached.animationOnReachNavigationPoint);
        GoOnAfter(WanderPoint?.timeForDoingTask ?? 0);
    }
}
