using Gloomhall_5;

/// What she does about things that the player left in her way: she goes to them, or passes them with a remark.
public partial class WayPointMovement
{
    /// <summary>Set while she deals with something that she has noticed. Meanwhile, reaching the place of a task has no effect.</summary>
    public EnemyObservence? enemyObservence;

    public void StartDistractionToObserveableItem(EnemyObservence observer)
    {
        if (isDistracted || !neighborController.Begin(Doing.Investigating))
        {
            observer.StopObserving();
            return;
        }
        const float Longest = 10;
        enemyObservence = observer;
        observer.DisableMyCollider();
        lookAtTarget(Vector3.Zero, 0.3f, true);
        if (
            observer.itemToObserve is { IsDestroyed: false } heard
            && HerWay.SecondsToWait(observer.GetNavPointToReachItem(), heard.navAgentSpeedToStartNavigation) is > 0 and var seconds
        )
            ListenTo(heard, MathF.Min(seconds, Longest));
        else
            GoToItem();
    }

    /// When she goes to what she has heard.
    float listensUntil;

    /// Where she will go, and in how many seconds, if she has heard something and still stands there and listens.
    (Vector3 Place, float SetsOutAfter)? Noise =>
        enemyObservence is { } observer && IsPending(nameof(GoToItem))
            ? (observer.GetNavPointToReachItem(), MathF.Max(0, listensUntil - Time.Now))
            : null;

    /// She stops, says so and looks round, so that whoever has lured her knows that it worked, and has time to hide.
    void ListenTo(EnemyObserveableItem item, float seconds)
    {
        enemyAnimationController.resetRotations();
        enemyAnimationController.ChangeAnimationState(Enemy_States.LookAround);
        Say(item.OnTheWay);
        LookOut(true);
        navAgent.ClearPath();
        navAgent.Speed = item.navAgentSpeedToStartNavigation;
        listensUntil = Time.Now + seconds;
        Later(nameof(GoToItem), seconds);
    }

    void GoToItem()
    {
        if (enemyObservence is not { } observer)
            return;
        if (observer.GetObservingItem()?.Get<EnemyObserveableItem>() is { } item)
            ActionsOnStartNavigationToItem(item);
        if (navAgent.Enabled)
            navAgent.Destination = observer.GetNavPointToReachItem();
    }

    public void ActionsOnStartNavigationToItem(EnemyObserveableItem item)
    {
        enemyAnimationController.resetRotations();
        Do(item.OnTheWay, item.navAgentSpeedToStartNavigation, looksOut: true);
    }

    public void ActionsOnEncounterItem(EnemyObserveableItem item, EnemyObservence? observer = null)
    {
        if (observer != null)
            enemyObservence = observer;
        enemyObservence?.ActionOnReachedItemToObserve(item.itemName);
        Do(item.Encounter, item.navAgentSpeedOnReachPointAndEncounterItem, looksOut: false);
        ResumeAfter(item.waitTimeOnEncounterWithMe);
    }

    /// <summary>She isn't fooled by the thing: she makes a remark about it, and walks on to where she was going.
    /// If she is sitting over her tea or stuck in a trap, she only makes the remark.</summary>
    public void ActionsOnDodgeItem(EnemyObserveableItem item)
    {
        if (navAgent.Speed > 0 && navAgent.Destination != Position)
            Do(item.Dodge, item.navAgentSpeedOnReachPointAndDodgeItem, looksOut: true);
        else
            Say(item.Dodge);
    }

    void Do(Act act, float pace, bool looksOut)
    {
        LookOut(looksOut);
        navAgent.Speed = pace;
        act.Move(enemyAnimationController);
        Say(act);
        act.Film(this);
        act.SwitchThings(this, enemyAnimationEvents);
    }

    /// <summary>Called when she stands in front of what she noticed.</summary>
    void ReachItem(Collider place)
    {
        var observer = enemyObservence!;
        if (observer.GetObservingItem() is { } seen)
            FaceTowards(seen.Position);

        var ringing = place.InParents<EnemyObserveableItemBySound>();
        var item = ringing ?? place.Get<EnemyObserveableItem>();
        if (item != null)
            ActionsOnEncounterItem(item);
        var done = ringing != null ? place.Object.Parent : place.Object;
        if (done != null)
            done.Active = false;
        StopObserving();
    }

    /// <summary>
    /// Makes her forget what she had noticed. Whatever sends her elsewhere must call this;
    /// otherwise reaching the place of her next task would have no effect.
    /// </summary>
    internal void StopObserving()
    {
        enemyObservence?.StopObserving();
        enemyObservence = null;
    }

    void FaceTowards(Vector3 point)
    {
        var (_, yaw) = Turn.PitchYaw(point - Position);
        Object.Rotation = Turn.Yaw(yaw);
    }
}
