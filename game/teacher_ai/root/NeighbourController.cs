using static InLevel;

/// <summary>The teacher. She chases the player when she sees him, and goes back to her day once she has caught him or lost him.</summary>
public partial class NeighbourController : Component
{
    /// <summary>Beyond this Z the player is in the front garden, where she throws an egg after him.</summary>
    const float FrontGarden = 25.45f;

    /// <summary>How long she leaps on the spot before she starts running.</summary>
    const float LeapSeconds = 0.5f;

    /// <summary>How far she can reach onto the furniture in front of her, and how near its edge she must be for that, in metres.</summary>
    const float ReachesUp = 2.2f,
        AtTheEdge = 0.3f;

    /// <summary>
    /// If she is this near when he slips into a hiding place, she pulls him out. From further away she only looks around in front of it.
    /// </summary>
    public const float SeesWhereHeHides = 2.5f;

    const float AwakeSeconds = 6;

    /// <summary>The longest that she goes on gasping, in seconds, while the player is reading.
    /// That gives him time to notice her and put the page away.</summary>
    const float LooksUpWithin = 10;

    public bool stunned;

    /// <summary>How near she must be to catch him, in metres.</summary>
    public float StoppingDistance = 1.1f;

    /// <summary>
    /// How many seconds she stands and gasps when she notices him, and how many must pass before she can catch him, however near he is.
    /// </summary>
    public float gaspsFor,
        grabsAfter;

    [Required]
    public Animator EnemyAnimator = null!;

    [Required]
    public EnemyAnimationController animationController = null!;

    [Required]
    public RotateHumanBodyToLook myBodyForRotation = null!;

    [Required]
    public SecondaryCam intellegentSecondaryCam = null!;

    [Required]
    public SceneObject secondaryCamera = null!,
        cameraForFullScreenReaction = null!;

    [Required]
    public SkinnedModel bodyMesh = null!;

    /// <summary>Where a caught player has to look.</summary>
    [Required]
    public SceneObject face = null!;

    public SceneObject?[] RespawnPosition = [];

    /// <summary>The player's camera. Its parent is the rig that turns the view.</summary>
    public SceneObject? playerCam;

    /// <summary>The player she is chasing.</summary>
    public SceneObject? target;

    public EnemyAI? enemyAI;

    [Required]
    public AlertComponent alert = null!;

    [Required]
    public Agent NavAgent = null!;

    public TaskManager? taskManager;
    public Vector3 cameraAngleOnChase,
        cameraPositionOnChase;
    public float fieldOfViewOnChase = 43.5f;

    [Required]
    public AnimationEvents enemyAnimationEvents = null!;

    [Required]
    public WayPointMovement wayPointMovement = null!;

    /// <summary>The film of something that he throws at her. While it is on, she neither sees nor catches him.</summary>
    [Required]
    public ThrowFilm throwFilm = null!;

    /// <summary>
    /// What she says when she catches him, and when he gets away. She also starts a chase with the first line of the second list.
    /// </summary>
    public AudioClip[] dialogueOnCatchPlayer = [],
        dialoguesOnPlayerEscape = [];

    [Required]
    public Speech lipSyncReference = null!;

    public BoosterController? boosterController;
    public SceneObject? boosterCollider;

    /// <summary>If true, she finds him without seeing him, so he can't shake her off.</summary>
    public bool continuousChase;

    public MediationHandler? mediationHandler;

    [Required]
    public SceneObject eggSplat = null!;

    [Required]
    public ThrowableItems throwItemsList = null!;

    public bool isThrowingEgg;
    public SceneObject? hitItem;

    static bool IsSingle => CentralVariables.GAME_TYPE == CentralVariables.gType.single;
    static bool IsHiding => HideSystem.instance is { isHidden: true };

    protected override void OnStart()
    {
        boosterController = World.Find<BoosterController>();
        mediationHandler = World.Find<MediationHandler>();
        playerCam = CentralVariables.isLocalMultiplayer ? World.WithTag("IntruderCamera") : Hub.playerCam;
        target = Hub.player;
    }

    /// <summary>Gives her the level's tasks and sends her on her way.</summary>
    public void SetEnemyTasksForLevel(List<EnemyTasksInLevel> tasks, float delay)
    {
        if (taskManager != null)
            taskManager.specificTasksInLevel = tasks;
        EnableSecondaryCamera();
        wayPointMovement.Init(0);
    }

    public void EnableSecondaryCamera() => secondaryCamera.Active = true;

    public void EnableLineOfSight() => LineOfSight.deactive = false;

    public void DisableLineOfSight() => LineOfSight.deactive = true;

    // -- the chase

    /// <param name="because">What gave him away, if she hasn't seen him herself.</param>
    public void Alert(SceneObject pTarget, bool continuous, Giveaway? because = null)
    {
        if (Doing > Doing.Chasing)
            return;
        if (IsSingle)
            Sprint(true);
        if (isAlert)
            return;
        if (IsSingle)
            gaveHimAway = because ?? Giveaway.Seen(this);
        isThrowingEgg = false;
        Watch(pTarget);
        continuousChase = continuous;
        Begin(Doing.Chasing);
        wayPointMovement.Enabled = false;
        if (IsSingle)
        {
            wayPointMovement.SetSecondaryCameraProperties(cameraAngleOnChase, cameraPositionOnChase, fieldOfViewOnChase);
            lipSyncReference.Say(dialoguesOnPlayerEscape.FirstOrDefault());
        }
        seesHim = true;
        knowsWhere = false;
        chase?.Stop();
        chase = Run(Chase());
    }

    Routine? chase;
    Giveaway? gaveHimAway;

    /// Whether she can see him, and whether she is so close that hiding won't help him.
    bool seesHim,
        knowsWhere;

    /// <summary>
    /// True while she is running to where she last saw him. If she doesn't see him again before she gets there, he has got away.
    /// </summary>
    public bool HasLostSight => isAlert && !continuousChase && !seesHim && !(IsHiding && knowsWhere);

    /// <summary>True while a panel of the level, such as a page to read, keeps him from running away.</summary>
    static bool LooksAtPage => IsSingle && Hub.currentLevelBasedUI is { IsRunning: true, isTrivialLevelBasedUI: true };

    IEnumerator<Wait> Chase()
    {
        yield return Wait.EndOfFrame;
        // Turns her to him, because he has to see her face.
        if (target.Exists())
            wayPointMovement.lookAtTarget(new(0, Turn.PitchYaw(target.Position - Position).Yaw, 0), 0.3f, false);
        default(Act).SetLayers(this, animationController);

        var noticedAt = Time.Now;
        var waitsUntil = noticedAt + LooksUpWithin;
        while (isAlert && target.Exists())
        {
            var since = Time.Now - noticedAt;
            var gasps = since < gaspsFor - LeapSeconds;
            animationController.ChangeAnimationState(
                gasps ? Enemy_States.ReactionOnSeeingRats : Enemy_States.Run,
                1,
                gasps ? Enemy_Face_States.ShockedFace : Enemy_Face_States.AngryFace
            );
            NavAgent.Speed = since < gaspsFor || wayPointMovement.HasScreen ? 0 : 4;
            if (!continuousChase)
                seesHim = alert.lineOfSight.canSeePlayer(target);
            var walks = NavAgent.Enabled;
            if (walks && (continuousChase || seesHim))
            {
                enemyAnimationEvents.DisableAllHoldingItems();
                NavAgent.Destination = Before(target.Position);
            }

            var away = Vector3.Distance(Position, target.Position);
            if (!IsHiding)
                knowsWhere = away <= SeesWhereHeHides;
            // Jumping onto a table doesn't save him from her.
            var standsBefore = walks && NavAgent.Remaining <= AtTheEdge && alert.lineOfSight.canSeePlayer(target);
            if (
                away <= (standsBefore ? ReachesUp : StoppingDistance)
                && since >= grabsAfter
                && (knowsWhere || continuousChase)
                && boosterController is not { isBoosterState: true }
                && !wayPointMovement.HasScreen
            )
            {
                Catch();
                yield break;
            }
            // Without a path she can't get any nearer, so she has lost him, unless she saw him hide and isn't allowed to grab him yet.
            var hasHim = knowsWhere && since < grabsAfter;
            if (!continuousChase && walks && !seesHim && !hasHim && (NavAgent.Remaining < 1 || !NavAgent.HasPath))
            {
                Escape();
                yield break;
            }
            var before = Time.Now;
            yield return Wait.Seconds(0.2f);
            // The time since she noticed him doesn't count up during a film, in which he can neither see her nor run,
            // nor while he still has to put a page away.
            if (wayPointMovement.HasScreen || LooksAtPage && before < waitsUntil)
                noticedAt += Time.Now - before;
        }
        // Something else has ended the chase, such as a trap or a prank, so everything that belongs to the chase has to end too.
        // She still counts as having seen him until he leaves her view; otherwise she would run after him again at once.
        Sprint(false);
        wayPointMovement.Enabled = true;
        alert.EndChaseSound();
        Watch(null);
    }

    /// <summary>
    /// Where she has to stand to grab him. If he is on a counter, the floor nearest to him may be
    /// behind the wall, so the place is moved towards her.
    /// </summary>
    Vector3 Before(Vector3 place)
    {
        const float Counter = 0.6f;
        var towardsHer = (Position - place) with { Y = 0 };
        return Navigation.Nearest(place, AtTheEdge) != null ? place : place + towardsHer * MathF.Min(1, Counter / towardsHer.Length());
    }

    /// <summary>Ends the chase almost at once; the caller decides what she does next.</summary>
    public void StopContinuousChase()
    {
        continuousChase = false;
        End(Doing.Chasing);
    }

    protected virtual void Catch()
    {
        End(Doing.Chasing);
        if (IsHiding)
            gaveHimAway = Giveaway.SlippedIn;
        if (HUD.Instance is { isLevelCompleted: true })
            return;
        if (mediationHandler is { } ads && !ads.IsRewardedAdReady())
            ads.LoadRewardedVideo();
        onLevelFailed(true);
        alert.StopLookingForTarget();
    }

    void Escape()
    {
        var player = Hub.player;
        var away = player.Exists() ? Vector3.DistanceSquared(Position, player.Position) : float.MaxValue;
        Logger.Log($"Player escaped and not showing.__{NavAgent.Remaining}__{away}");
        OnPlayerEscapeTheRange();
        if (!player.Exists() || player.Position.Z <= FrontGarden || away >= 7 * 7)
            return;
        FaceThePlayer();
        animationController.ChangeAnimationState(Enemy_States.ThrowBackItem);
        isThrowingEgg = true;
    }

    public virtual void OnPlayerEscapeTheRange()
    {
        Sprint(false);
        StandStill();
        StepOutOfTheDoor();
        wayPointMovement.ResumeAfter(5);
        if (dialoguesOnPlayerEscape.Length > 0)
            lipSyncReference.Say(Chance.Of(dialoguesOnPlayerEscape));
        animationController.ChangeAnimationState(Enemy_States.LookAround, 1, Enemy_Face_States.AngryFace);
        LookForHimAgain(2);
    }

    readonly Collider[] leaf = new Collider[1];

    /// <summary>Moves her out of an open door. She runs through doors, and may have stopped inside one.</summary>
    void StepOutOfTheDoor()
    {
        const int Ways = 8;
        if (!IsInALeaf(Position))
            return;
        foreach (var metres in (ReadOnlySpan<float>)[0.4f, 0.7f])
            for (var way = 0; way < Ways; way++)
                if (
                    Navigation.Nearest(Position + Vector3.Transform(metres * Vector3.UnitZ, Turn.Yaw(way * 360f / Ways)), 0.2f) is { } clear
                    && !IsInALeaf(clear)
                )
                {
                    NavAgent.Warp(clear);
                    return;
                }
    }

    bool IsInALeaf(Vector3 place)
    {
        const float Chest = 1.2f,
            Girth = 0.3f;
        return Physics.InSphere(place + Chest * Vector3.UnitY, Girth, leaf, Layers.Mask(Constant.LAYER.DOOR)) > 0;
    }

    /// <summary>Called when something has hit her. She stops, and moves on after a while.</summary>
    public virtual void EnemyActionsOnItemHitting(float resumeMovementTime)
    {
        Sprint(false);
        StandStill();
        wayPointMovement.ResumeAfter(resumeMovementTime);
        alert.lineOfSight.DazedUntil = Time.Now + resumeMovementTime;
        LookForHimAgain(resumeMovementTime);
    }

    /// <summary>Called when something has hit her during her nap.
    /// She sits up to see who it was, and nods off again if she sees nobody.</summary>
    public void WakeUp()
    {
        enemyAnimationEvents.PlayDialogueOnGetUp();
        enemyAnimationEvents.TakeOffLooks();
        enemyAnimationEvents.DisableAllHoldingItems();
        StandStill();
        wayPointMovement.ResumeAfter(AwakeSeconds);
        animationController.ChangeAnimationState(Enemy_States.Sit, 1, Enemy_Face_States.AngryFace);
        EnableLineOfSight();
        alert.lineOfSight.ResetMeMethod(0);
    }

    public virtual bool CheckIfPlayerEscapeTheRange()
    {
        if (!NavAgent.IsRunning || isPlayerVisible())
            return false;
        StandStill(1.5f);
        NavAgent.Destination = Position;
        wayPointMovement.redowayPointsMovement();
        animationController.ChangeAnimationState(Enemy_States.Idle);
        ForgetTarget();
        return true;
    }

    public bool isPlayerVisible()
    {
        if (!target.Exists())
            return false;
        var direction = target.Position + new Vector3(0, 0.1f, 0) - Position;
        return Physics.Ray(Position + new Vector3(0, 1.4f, 0), direction, 15) is { } hit && hit.Object.Tag == Constant.TAG.PLAYER;
    }

    protected void StandStill(float speed = 0)
    {
        End(Doing.Chasing);
        // Whatever stops her also stops a throw that she had begun.
        isThrowingEgg = false;
        NavAgent.Speed = speed;
        NavAgent.StoppingDistance = 0.2f;
        wayPointMovement.Enabled = true;
    }

    /// Sets the target of her chase, which her eyes follow.
    void Watch(SceneObject? whom)
    {
        target = whom;
        if (EnemyAnimator.Get<Figure>() is { } body)
            body.LooksAt = whom.Exists() ? Hub.playerController?.playerPointForRaycasrFromEnemy ?? whom : null;
    }

    protected void ForgetTarget()
    {
        alert.StartLookingForTarget();
        Watch(null);
    }

    void LookForHimAgain(float afterSeconds)
    {
        alert.lineOfSight.ResetMeMethod(afterSeconds);
        ForgetTarget();
    }

    static void Sprint(bool on)
    {
        if (Hub.playerController?.controller3DExample is { } legs)
            legs.isSprinting = on;
    }

    /// <summary>Puts her elsewhere and lets her day go on.</summary>
    public void RespawnNeighbour()
    {
        if (RespawnPosition.ElementAtOrDefault(Chance.Between(0, RespawnPosition.Length - 1)) is { } place)
            Position = place.Position;
        End(Doing.Chasing);
        End(Doing.Holding);
        animationController.ChangeAnimationState(Enemy_States.Walk);
        EnableSecondaryCamera();
        NavAgent.StoppingDistance = 0.5f;
        wayPointMovement.Enabled = true;
        wayPointMovement.redowayPointsMovement();
        ForgetTarget();
    }
}
