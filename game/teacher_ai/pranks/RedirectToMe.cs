using Gloomhall_5;
using static InLevel;

public enum RedirectType
{
    SimpleRedirect,
    BoosterRedirect,
}

/// <summary>
/// The place that a prank calls the teacher to. As soon as it is switched on,
/// she drops what she is doing and comes. What happens to her here can win or lose the level.
/// </summary>
/// <remarks>A booster interrupts a prank, which starts again when the booster is over.</remarks>
public class RedirectToMe : WayPoint
{
    public RedirectType myRedirectType;
    public bool alterContextUpdation;

    /// <summary>Seconds until she sets out.</summary>
    public float waitTimeBeforeAction;

    /// <summary>Only for a booster: the prank that it has interrupted, which is switched on again when the booster is over.</summary>
    public RedirectToMe? previousRedirectPoint;

    /// <summary>Whether she is sent here and filmed. If false, the rest of the prank still happens.</summary>
    public bool isCamTranform = true;

    public bool hasGenericEndCinematics;

    /// <summary>The longest that her walk here may take, in seconds; 0 leaves her pace alone.</summary>
    public float longestWalk;

    public NeighbourController neighbourController => Hub.neighbourController;
    public Speech lipSyncReference => neighbourController.lipSyncReference;
    protected WayPointMovement Route => neighbourController.wayPointMovement;

    protected override void OnEnabled()
    {
        (callsAt, comesAt) = (Time.Now + waitTimeBeforeAction, null);
        timeToHide = LeavesTimeToHide ? SecondsToHide : 0;
        Later(nameof(ActionOnStart), waitTimeBeforeAction);
        if (myRedirectType != RedirectType.SimpleRedirect || BoosterThatHoldsHer is not { } booster || HasBoosterMarker)
            return;
        booster.previousRedirectPoint = this;
        Object.Active = false;
        Cancel(nameof(ActionOnStart));
    }

    protected override void OnDisabled() => Cancel(nameof(ActionOnStart));

    /// <summary>True until she sets out for it, if that is soon and she will look out for the player on her way or there.</summary>
    public bool IsCallingHer => isCamTranform && LooksOut && waitTimeBeforeAction <= Soon && IsPending(nameof(ActionOnStart));

    bool LooksOut => shouldDetectOnStartNavigation || shouldDetectOnReachNavigationPoint;

    RedirectToMe? BoosterThatHoldsHer =>
        Route.GetCurrentRedirectPoint() is { myRedirectType: RedirectType.BoosterRedirect } point && point != this ? point : null;

    bool HasBoosterMarker => InParents<EnableCollider>() != null;

    // -- calling her

    const float Soon = 5;

    /// The speed of her fastest walk, in metres per second.
    const float Fastest = 3.6f;

    /// When the prank calls her, and until when she then leaves him time to hide.
    float callsAt;
    float? comesAt;

    /// Seconds that she will probably leave him, as far as that is known before the prank calls her.
    float timeToHide;

    /// <summary>From far away she walks faster, so that nobody waits long for the joke.</summary>
    public float PaceOver(float metres) =>
        longestWalk > 0
            ? MathF.Max(navAgentSpeedToStartNavigation, MathF.Min(Fastest, metres / longestWalk))
            : navAgentSpeedToStartNavigation;

    /// <summary>Seconds that she still leaves him to hide before she sets out.</summary>
    public float SetsOutAfter => MathF.Max(0, (comesAt ?? callsAt + timeToHide) - Time.Now);

    bool LeavesTimeToHide => isCamTranform && myRedirectType != RedirectType.BoosterRedirect && LooksOut;

    float SecondsToHide => HerWay.SecondsToWait(Position, PaceOver(Navigation.Metres(Hub.neighbor.Position, Position)));

    /// <summary>Whether she should still leave him time, because he isn't hidden yet and would be in her sight.
    /// If she is about to look for him, the prank had better call her at once.</summary>
    bool IsTooEarly =>
        LeavesTimeToHide
        && HideSystem.instance is not { isHidden: true }
        && !Route.isMovingToPlayer
        && Time.Now < (comesAt ??= Time.Now + SecondsToHide);

    public virtual void ActionOnStart()
    {
        if (Route.IsFilmed)
            return;
        if (IsTooEarly || neighbourController.HoldsHim)
        {
            Later(nameof(ActionOnStart), 0.5f);
            return;
        }
        if (BoosterThatHoldsHer is { } booster)
        {
            Hub.mhud.instructionManager.ShowCurrentInstruction();
            if (!HasBoosterMarker)
            {
                booster.previousRedirectPoint = this;
                return;
            }
        }
        ResetHerVisit();
        ShowHud(!shouldDisableHudOnNavStart);
        if (Route is { isDistracted: true } busy && myRedirectType == RedirectType.BoosterRedirect && busy.distractPoint != this)
            previousRedirectPoint = busy.distractPoint;
        if (isCamTranform)
            Route.DistractStart(this);
        LookOut(shouldDetectOnStartNavigation);

        var way = OnTheWay;
        if (isCamTranform)
            way.Film(Route);
        if (shouldSecondaryCameraLargeOnStart)
            FillScreen(isLevelEnding: false);
        Do(way);
        SwitchThings(way);
        SwitchItems(way);
        way.SwitchHeld(this, neighbourController.enemyAnimationEvents);
        if (hasGenericEndCinematics)
            Run(InstantiateEndCinematic(3));
    }

    // -- her arrival

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY || other.Get<NeighbourController>() is not { } she)
            return;
        if (she.HoldsHim)
            return;
        if (she.isAlert)
        {
            if (myRedirectType != RedirectType.BoosterRedirect)
                return;
            EndChase(she);
        }
        // She is only passing by: she hasn't been called yet, or something else is calling her.
        if (isCamTranform && she.wayPointMovement.distractPoint != this)
            return;
        if (Get<Collider>() is { } trigger)
            trigger.Enabled = false;
        if (myRedirectType == RedirectType.BoosterRedirect && Hub.boosterController is { } booster)
            booster.isBoosterState = true;
        ActionOnReach();
    }

    /// <summary>
    /// Called when she walks into the prank itself, perhaps during a chase. It then strikes at once, without calling her.
    /// </summary>
    /// <returns>False if the prank has to wait, because she has caught him, or because a film or a booster is on.</returns>
    public bool Strikes()
    {
        if (neighbourController.HoldsHim || Route.IsFilmed || Route.HasScreen || BoosterThatHoldsHer != null)
            return false;
        Object.Active = true;
        Cancel(nameof(ActionOnStart));
        Get<Collider>()?.Enabled = false;
        EndChase(neighbourController);
        neighbourController.Begin(Doing.Answering);
        ActionOnReach();
        return true;
    }

    static void EndChase(NeighbourController she)
    {
        Player.controller3DExample.isSprinting = false;
        she.StopContinuousChase();
        she.animationController.ChangeAnimationState(Enemy_States.Idle);
    }

    public virtual void ActionOnReach()
    {
        Player.playerEnergyHandler.isDrain = true;
        Hub.mhud.EnergyCanFlyAnimation.Active = false;
        ResetHerVisit();
        Run(neighbourController.animationController.ChangeLayerWeights(AnimationLayerNames.FaceLayer, 0, 0));
        LookOut(shouldDetectOnReachNavigationPoint);
        ShowHud(!shouldDisableHud);

        var here = AtThePlace;
        if (isCamTranform)
            here.Film(Route);
        if (shouldSecondaryCameraLargeOnReach)
        {
            FillScreen(isLevelEnding: true);
            SetPlayersView(1);
        }
        if (shouldSecondaryCameraSmallOnReach)
        {
            Route.ReduceCamera();
            SetPlayersView(60);
        }
        if (shouldPan)
            Route.makePanSecondaryCamera(navigationEndCameraPanAngle, navigationEndCameraPanPosition, timeToPan, delayBeforePan);
        if (Route is { distractPoint: { } wanted } sent && wanted == this)
            sent.Settle(this, 1);
        else
            Route.lookAtTarget(Object.Angles, 1, false);
        Do(here);
        if (shouldLevelComplete)
            Hub.Later(nameof(GameManager.ShowLevelWin), waitToCompleteLevel);
        else if (shouldLevelFail)
            Run(Hub.ShowLevelFail(waitToFailLevel, failCase));
        SwitchItems(here);
        SwitchThings(here);
        SwitchHeldOrBroken(here);
        BeginPunchline();
        if (!previousRedirectPoint.Exists() && !shouldContinueMovementOnReachNavigation)
            return;
        Route.StaysAtTheCall(timeForDoingTask);
        Run(OnDistractEnd(timeForDoingTask));
    }

    // -- her return to her day

    public IEnumerator<Wait> OnDistractEnd(float delay)
    {
        yield return Wait.Seconds(delay);
        // Another prank is keeping her here, or she has already gone back to her day.
        if (isCamTranform && Route.distractPoint != this)
            yield break;
        Route.DistractEnd(true);
        // If she wasn't looking out for him here, she must start again now, or she would stay blind for the rest of the level.
        if (!shouldDetectOnReachNavigationPoint)
            neighbourController.alert.lineOfSight.ResetMeMethod(0);
        if (!previousRedirectPoint.Exists())
            yield break;
        var waiting = previousRedirectPoint;
        waiting.Object.Active = false;
        yield return Wait.Seconds(0.1f);
        if (!waiting.Exists())
            yield break;
        if (waiting.Get<Collider>() is { } trigger)
            trigger.Enabled = true;
        waiting.waitTimeBeforeAction = 0;
        waiting.Object.Active = true;
    }

    public void CallDistractEnd() => Run(OnDistractEnd(0));

    // -- what she does while she is here

    void Do(Act act)
    {
        var front = neighbourController.animationController;
        act.Move(front);
        act.SetLayers(this, front);
        Run(PlayDialogueWithWait(act.Line, act.LineAfter, false));
    }

    void ResetHerVisit()
    {
        if (Hub.levelSpawner.currentLevelObject is { } level)
            Route.remainingTimeToMoveToPlayer = level.remainingTimeValueForMovingToPlayer;
    }

    void ShowHud(bool shown)
    {
        if (!shown)
            Hub.mhud.ClosePanels();
        Controls.Change(Route, Control.Hud, isTaken: !shown);
    }

    void LookOut(bool on)
    {
        var (she, alert) = (neighbourController, neighbourController.alert);
        var sight = alert.lineOfSight;
        // Counts him as out of sight, because her sight doesn't notice him leaving while it is off.
        if (!on)
            sight.isPlayerInLineOfSight = sight.foundPlayer = false;
        if (sight.Get<Collider>() is { } volume)
            volume.Enabled = on;
        if (on)
        {
            alert.StartLookingForTarget();
            she.EnableLineOfSight();
        }
        else
        {
            alert.StopLookingForTarget();
            she.DisableLineOfSight();
        }
    }

    void FillScreen(bool isLevelEnding)
    {
        neighbourController.cameraForFullScreenReaction.Active = true;
        Route.ActionForFullScreenCinematics(isLevelEnding);
    }

    static void SetPlayersView(float degrees)
    {
        if (Hub.playerCam?.Get<Camera>() is { } eye)
            eye.FieldOfView = degrees;
    }

    public IEnumerator<Wait> PlayDialogueWithWait(AudioClip? clip, float delay, bool isLoop)
    {
        yield return Wait.Seconds(delay);
        this.SayAloud(lipSyncReference, clip);
    }

    void SwitchThings(Act act)
    {
        DelayedSwitch.RunByFirstPlace(this, act.Shown.Things.ConvertAll(GetActualObject), act.Shown.After, true);
        DelayedSwitch.RunByFirstPlace(this, act.Hidden.Things.ConvertAll(GetActualObject), act.Hidden.After, false);
    }

    void SwitchItems(Act act)
    {
        Switch(act.Usable, true);
        Switch(act.Useless, false);

        void Switch((List<InteractableItem?> Things, List<float> After) items, bool on)
        {
            for (var i = 0; i < items.Things.Count; i++)
                Run(InteractablesManipulation(GetActualObject(items.Things[i]), on, DelayedSwitch.DelayAt(this, items.After, i)));
        }
    }

    /// <summary>Shows and hides things in her hands, and the broken chair, which stands in the house.</summary>
    void SwitchHeldOrBroken(Act act)
    {
        var hands = neighbourController.enemyAnimationEvents;
        DelayedSwitch.Run(this, act.Taken.Things.ConvertAll(Held), act.Taken.After, true);
        DelayedSwitch.Run(this, act.PutAway.Things.ConvertAll(Held), act.PutAway.After, false);

        SceneObject? Held(EnemyHoldingItems item) =>
            item == EnemyHoldingItems.BrokenChair ? Hub.environmentUtility.brokenChair : hands.GetEnemyObject(item);
    }

    public IEnumerator<Wait> ObjectManipulation(SceneObject? thing, float time, bool enableStatus) =>
        DelayedSwitch.After(thing, time, enableStatus);

    public IEnumerator<Wait> InteractablesManipulation(InteractableItem? item, bool status, float wait)
    {
        yield return Wait.Seconds(wait);
        if (item.Exists())
            item.isInteractable = status;
    }

    /// <summary>If the thing is a level's stand-in, returns the thing in the house that it stands for.</summary>
    public SceneObject? GetActualObject(SceneObject? thing) =>
        thing?.Get<InteractableItem>() is { isLevelObject: true } standIn ? standIn.referringGameObject : thing;

    public InteractableItem? GetActualObject(InteractableItem? item) =>
        item is { isLevelObject: true } ? item.referringGameObject?.Get<InteractableItem>() : item;

    /// <summary>Fetches the film that ends the level, and attaches it to the first thing that appears when she arrives.</summary>
    public IEnumerator<Wait> InstantiateEndCinematic(float delay)
    {
        yield return Wait.Seconds(delay);
        if (!shouldLevelComplete && !shouldLevelFail)
            yield break;
        var name = $"Ep{Constant.currentEpisode}Lvl{Constant.CurrLevel}{(shouldLevelComplete ? "Success" : "Fail")}";
        SceneObject? film = null;
        if (
            Constant.myPerformance != DevicePerformance.Low
            && EpisodeMetaManager.instance?.IsLevelDLC(Constant.currentEpisode, Constant.CurrLevel) == true
            && DLCHandler.Instance is { } chapter
        )
        {
            chapter.FetchGameObject(name);
            yield return Wait.Seconds(0.2f);
            // If the download never arrives, the film that comes with the game takes its place.
            for (var tries = 0; chapter.fetchedGameObject == null && tries < 10; tries++)
                yield return Wait.Seconds(0.5f);
            film = chapter.fetchedGameObject?.Clone();
        }
        film ??= Resources.Clone("EndCinematics/" + name);
        if (film == null)
            yield break;
        film.SetParent(objectsToEnableOnNavEnd.FirstOrDefault(), keepWorldPose: false);
        film.Active = true;
        film.Get<LoadCinematicFromAssetBundle>()?.LoadCinematic();
    }
}
