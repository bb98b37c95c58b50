/// How she comes to where she was sent: places on furniture take a last step, others move or go away meanwhile, and one may be out of reach.
public partial class WayPointMovement
{
    /// <summary>Where she was sent last, unless she left it for something else.</summary>
    WayPoint? headsFor;

    Vector3? settledAt;
    float standsSince;

    /// <summary>Metres from the end of her way to a place on or behind furniture, which she still makes in a step or two.</summary>
    const float LastSteps = 1.3f;

    /// <summary>Notices that her way has ended before she came to her place.</summary>
    protected override void OnFrame()
    {
        var stands =
            !neighborController.isAlert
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

    /// <summary>The prank went away while she was on her way, perhaps with her eyes shut.</summary>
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

    /// <summary>She comes to rest on the very spot, as the furniture and the cameras there expect it; her trigger is felt some steps before.</summary>
    internal void Settle(WayPoint place, float secondsToTurn)
    {
        headsFor = null;
        settledAt = place.Position;
        navAgent.ClearPath();
        Tween.Move(Object, place.Position, new() { Time = 0.3f });
        lookAtTarget(place.Object.Angles, secondsToTurn, false);
    }

    /// <summary>Switches the place's trigger off and on, so that it notices her also when she stands in it already.</summary>
    static void Rearm(WayPoint place)
    {
        if (place.Get<Collider>() is not { } trigger)
            return;
        trigger.Enabled = false;
        trigger.Enabled = true;
    }
}
