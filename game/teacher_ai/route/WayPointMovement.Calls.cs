/// What calls her away from her day: a prank or a lure, which she runs to and comes back to after a chase.
public partial class WayPointMovement
{
    /// <summary>What has called her away from her day. After a chase or a pause she comes back to it.</summary>
    public RedirectToMe? distractPoint;

    public bool isDistracted => distractPoint != null;

    /// When she goes back to her day; infinite until she has come to the place that has called her.
    float callEndsAt = float.PositiveInfinity;

    /// <summary>Called when she has come to a place that keeps her only for a while.</summary>
    public void StaysAtTheCall(float seconds) => callEndsAt = Time.Now + seconds;

    /// What had called her when something else did, before she got there. She goes there afterwards, to the latest first.
    readonly List<RedirectToMe> putOff = [];

    bool IsOnHerWayToACall => distractPoint.Exists() && distractPoint.Get<Collider>() is { Enabled: true };

    public void DistractStart(RedirectToMe? point)
    {
        // A booster remembers by itself what it has interrupted.
        if (IsOnHerWayToACall && distractPoint != point && point is { myRedirectType: RedirectType.SimpleRedirect })
            putOff.Add(distractPoint!);
        putOff.RemoveAll(call => call == point);
        neighborController.Begin(Doing.Answering);
        enemyAnimationController.resetRotations();
        StopAll();
        headsFor = distractPoint = point;
        settledAt = null;
        callEndsAt = float.PositiveInfinity;
        if (point.Exists())
        {
            Rearm(point);
            enemyAnimationEvents.DisableAllHoldingItems();
            point.OnTheWay.Move(enemyAnimationController);
            point.OnTheWay.Film(this);
            navAgent.Speed = point.navAgentSpeedToStartNavigation;
            if (navAgent.IsOnMesh)
                navAgent.Destination = point.Position;
            Hurry(point);
        }
        lookAtTarget(Vector3.Zero, 0.3f, true);
    }

    void Hurry(RedirectToMe point)
    {
        if (!navAgent.HasPath || point.PaceOver(navAgent.Remaining) is var pace && pace <= navAgent.Speed)
            return;
        navAgent.Speed = pace;
        point.animationSpeedToStartNavigation = pace / point.navAgentSpeedToStartNavigation;
        point.OnTheWay.Move(enemyAnimationController);
    }

    /// <param name="shouldStartMovement">Whether she goes back to the task that she was called away from, for the rest of its time.</param>
    public void DistractEnd(bool shouldStartMovement)
    {
        putOff.RemoveAll(static call => call is not { Object.ActiveInScene: true });
        distractPoint = shouldStartMovement ? putOff.LastOrDefault() : null;
        neighborController.End(Doing.Answering);
        if (shouldStartMovement && neighborController.Doing <= Doing.Chasing)
            Later(nameof(StartMovementAfterChaseEnd), 0);
    }

    /// <summary>The place that has called her; if nothing has, an empty place that belongs to no object.</summary>
    public RedirectToMe GetCurrentRedirectPoint() => isDistracted && distractPoint.Exists() ? distractPoint : new();

    public bool GetDistract() => isDistracted;

    public bool GetDistractStatus() => isDistracted;

    public void SetDistract(bool on)
    {
        if (!on)
            DistractEnd(false);
    }

    void GoToDistraction() => DistractStart(distractPoint);
}
