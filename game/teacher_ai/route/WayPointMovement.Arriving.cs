/// How she arrives where she was sent. A place on furniture needs a last step,
/// some places move or disappear while she is on her way, and some are out of reach.
public partial class WayPointMovement
{
    /// <summary>The place she is on her way to, or null if she has arrived or has left for something else.</summary>
    WayPoint? headsFor;

    Vector3? settledAt;
    float standsSince;

    /// <summary>If a place on or behind furniture is no more than this many metres away, she reaches it in a last step or two.</summary>
    const float LastSteps = 1.3f;

    /// <summary>Notices when her path ends before she has got where she was going.</summary>
    protected override void OnFrame()
    {
        var stands =
            !neighborController.isAlert
            && !IsPending(nameof(GoToItem))
            && navAgent is { IsRunning: true, IsStopped: false, IsHeld: false, Speed: > 0 } agent
            && (agent.Remaining <= agent.StoppingDistance + 0.1f || !agent.HasPath);
        if (!stands)
            standsSince = Time.Now;
        if (Time.Now - standsSince < 0.15f)
            return;

        if (neighborController.Doing == Doing.Investigating)
        {
            if (navAgent.HasPath && enemyObservence?.GetObservingItem()?.InChildren<Collider>(activeOnly: true) is { } item)
                ReachItem(item);
            else
                StartMovementAfterChaseEnd();
        }
        else if (headsFor.Exists() && headsFor.Get<Collider>() is { Enabled: true })
        {
            var wasPutElsewhere =
                !navAgent.HasPath && navAgent.Destination == Position && Vector3.Distance(headsFor.Position, Position) > LastSteps;
            if (!headsFor.Object.ActiveInScene)
            {
                if (headsFor == distractPoint)
                    CallOff();
            }
            else if (wasPutElsewhere)
                navAgent.Destination = headsFor.Position;
            else
                StepUpTo(headsFor);
        }
    }

    /// <summary>Called when the prank disappears while she is on her way to it.
    /// Makes her look out for the player again, in case the prank had told her not to.</summary>
    void CallOff()
    {
        DistractEnd(true);
        neighborController.alert.lineOfSight.ResetMeMethod(0);
    }

    void StepUpTo(WayPoint place)
    {
        navAgent.ClearPath();
        if (Vector3.Distance(Position, place.Position) <= LastSteps)
        {
            Position += Vector3.Normalize(place.Position - Position + new Vector3(0, 1e-5f, 0)) * navAgent.Speed * Time.Delta;
            if (Vector3.Distance(Position, place.Position) < 0.1f)
                Rearm(place);
            return;
        }
        Log.Error($"The teacher can't reach {place.Object.Path} at {place.Position}: her way ends at {Position}. Move it onto the floor.");
        headsFor = null;
        DistractEnd(true);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ItemObservingPoint && enemyObservence.Exists())
            ReachItem(other);
        else if (other.Tag != Constant.TAG.WayPoint)
            return;
        else if (CentralVariables.GAME_TYPE == CentralVariables.gType.multi || isGhost)
            ReachWanderPoint(other);
        else if (IsSingle)
            ReachTask(other);
    }

    void ReachTask(Collider place)
    {
        if (
            !nextTask.Exists()
            || place.Object != nextTask.Object
            || neighborController is { isAlert: true } or { HoldsHim: true }
            || OnWayPointReached == null
            || isDistracted
            || enemyObservence.Exists()
        )
            return;
        Logger.Log("Waypoint has been reached");
        OnWayPointReached();
        taskManager!.UpdateDoneTasksList(nextTask);
        if (place.Get<WayPoint>() is { } reached)
            DoActionOnEndNavigation(reached);
    }

    /// <summary>
    /// Moves her exactly onto the place of her task, because the furniture and the cameras there expect it.
    /// When the place's trigger notices her, she is still a step or two away.
    /// </summary>
    internal void Settle(WayPoint place, float secondsToTurn)
    {
        headsFor = null;
        settledAt = place.Position;
        navAgent.ClearPath();
        Tween.Move(Object, place.Position, new() { Time = 0.3f });
        lookAtTarget(place.Object.Angles, secondsToTurn, false);
    }

    /// <summary>Switches the place's trigger off and on, so that it notices her even if she is already standing in it.</summary>
    static void Rearm(WayPoint place)
    {
        if (place.Get<Collider>() is not { } trigger)
            return;
        trigger.Enabled = false;
        trigger.Enabled = true;
    }
}
