using Gloomhall_5;

/// What she does about things that the player left in her way: she goes to them, or passes them with a remark.
public partial class WayPointMovement
{
    public void StartDistractionToObserveableItem(EnemyObservence observer)
    {
        if (isDistracted || !neighborController.Begin(Doing.Investigating))
        {
            observer.StopObserving();
            return;
        }
        enemyObservence = observer;
        if (observer.GetObservingItem()?.Get<EnemyObserveableItem>() is { } item)
            ActionsOnStartNavigationToItem(item);
        observer.DisableMyCollider();
        if (navAgent is { Enabled: true } agent)
            agent.Destination = observer.GetNavPointToReachItem();
        lookAtTarget(Vector3.Zero, 0.3f, true);
    }

    public void ActionsOnStartNavigationToItem(EnemyObserveableItem item)
    {
        enemyAnimationController?.resetRotations();
        Do(OnTheWayTo(item), item.navAgentSpeedToStartNavigation, looksOut: true);
    }

    public void ActionsOnEncounterItem(EnemyObserveableItem item, EnemyObservence? observer = null)
    {
        if (observer != null)
            enemyObservence = observer;
        enemyObservence?.ActionOnReachedItemToObserve(item.itemName);
        Do(Encounter(item), item.navAgentSpeedOnReachPointAndEncounterItem, looksOut: false);
        ResumeAfter(item.waitTimeOnEncounterWithMe);
    }

    /// <summary>She passes it and goes on where she was going. Over her tea, or in a trap, she has only the remark for it.</summary>
    public void ActionsOnDodgeItem(EnemyObserveableItem item)
    {
        var dodge = Dodge(item);
        if (navAgent is { Speed: > 0 } agent && agent.Destination != Position)
            Do(dodge, item.navAgentSpeedOnReachPointAndDodgeItem, looksOut: true);
        else
            Say(dodge);
    }

    void Do(Act act, float pace, bool looksOut)
    {
        LookOut(looksOut);
        if (navAgent != null)
            navAgent.Speed = pace;
        act.Move(enemyAnimationController);
        Say(act);
        act.Film(this);
        act.SwitchThings(this, enemyAnimationEvents);
    }

    /// <summary>She stands before what she noticed.</summary>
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

    /// <summary>Whatever sends her elsewhere ends her interest in things, or no place of her day would count any more.</summary>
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

    static Act OnTheWayTo(EnemyObserveableItem item) =>
        new()
        {
            State = item.animationOnStartNavigation,
            Speed = item.animationSpeedToStartNavigation,
            Camera = (item.navigationStartCameraAngle, item.navigationStartCameraPosition, item.fieldOfViewOnStartNavigation),
            Line = item.startDialogue,
            LineAfter = item.waitToPlayStartDialogue,
            Shown = (item.objectsToEnableOnNavStart, item.timeForEnableObjectsOnNavStart),
            Hidden = (item.objectsToDisableOnNavStart, item.timeForDisableObjectsOnNavStart),
            Taken = (item.enemyObjectsToEnableOnNavStart, item.timeForEnableEnemyObjectsOnNavStart),
            PutAway = (item.enemyObjectsToDisableOnNavStart, item.timeForDisableEnemyObjectsOnNavStart),
        };

    static Act Encounter(EnemyObserveableItem item) =>
        new()
        {
            State = item.animationOnReachPointAndEncounterItem,
            Speed = item.animationSpeedOnReachPointAndEncounterItem,
            Camera = (
                item.cameraAngleOnNavEndAndEncounterItem,
                item.cameraPositionOnNavEndAndEncounterItem,
                item.fieldOfViewOnNavEndAndEncounterItem
            ),
            Line = item.endDialogueOnEncounter,
            LineAfter = item.waitToPlayEndDialogueOnEncounter,
            Shown = (item.objectsToEnableOnEndAndEncounter, item.timeForEnableObjectsOnEndAndEncounter),
            Hidden = (item.objectsToDisableOnEndAndEncounter, item.timeForDisableObjectsOnEndAndEncounter),
            Taken = (item.enemyObjectsToEnableOnEndAndEncounter, item.timeForEnableEnemyObjectsOnEndAndEncounter),
            PutAway = (item.enemyObjectsToDisableOnEndAndEncounter, item.timeForDisableEnemyObjectsOnEndAndEncounter),
        };

    static Act Dodge(EnemyObserveableItem item) =>
        new()
        {
            State = item.animationOnReachPointAndDodgeItem,
            Speed = item.animationSpeedOnReachPointAndDodgeItem,
            Camera = (item.cameraAngleOnNavEndAndDodgeItem, item.cameraPositionOnNavEndAndDodgeItem, item.fieldOfViewOnNavEndAndDodgeItem),
            Line = item.endDialogueOnDodge,
            LineAfter = item.waitToPlayEndDialogueOnDodge,
            Shown = (item.objectsToEnableOnEndAndDodge, item.timeForEnableObjectsOnEndAndDodge),
            Hidden = (item.objectsToDisableOnEndAndDodge, item.timeForDisableObjectsOnEndAndDodge),
            Taken = (item.enemyObjectsToEnableOnEndAndDodge, item.timeForEnableEnemyObjectsOnEndAndDodge),
            PutAway = (item.enemyObjectsToDisableOnEndAndDodge, item.timeForDisableEnemyObjectsOnEndAndDodge),
        };
}
