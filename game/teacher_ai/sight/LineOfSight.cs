using static InLevel;

/// <summary>The teacher's sight: a volume in front of her eyes. She chases a player in it if nothing hides him.
/// She never hears his steps.</summary>
public class LineOfSight : Component
{
    /// <summary>True while she isn't looking out for anybody. Her tasks switch this on and off.</summary>
    public static bool deactive;

    public bool isPlayerInLineOfSight;

    /// <summary>Whether she has already noticed him since he came into view.</summary>
    public bool foundPlayer;

    public float interval = 0.2f;

    /// <summary>The layers of things that can hide him.</summary>
    public int layerContainingObjects = Layers.Everything;

    [Required]
    public AlertComponent alertComponent = null!;

    public BotAlertComponent? botAlertComponent;

    [Required]
    public SceneObject pointForRaycast = null!;

    public SceneObject? target;
    public PlayerController? playerController;
    public SceneObject? Intrudor;

    /// <summary>After a blow she sees only stars until this time, even if she looks his way.</summary>
    public float DazedUntil { get; set; }

    static bool IsSingle => CentralVariables.GAME_TYPE == CentralVariables.gType.single;

    /// <summary>She never disturbs the very first lesson.</summary>
    public static bool IsFirstLesson =>
        IsSingle && Constant.CurrLevel == 1 && Hub.levelSpawner.currentLevelObject is { IsTutorialLevel: true };

    /// <summary>True if nobody needs to hide from her, because of her task, a blow or the level.</summary>
    public bool SeesNobody => SecondsBlind > 0;

    /// <summary>How long nobody needs to hide from her; infinite if nobody can tell.</summary>
    public float SecondsBlind =>
        IsFirstLesson ? float.PositiveInfinity
        : deactive ? alertComponent.NController.wayPointMovement.SecondsToLookUp
        : MathF.Max(0, DazedUntil - Time.Now);

    /// False during a film, in which he could neither see that she has noticed him nor run.
    bool LooksOut => !deactive && !alertComponent.NController.wayPointMovement.HasScreen;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER || isPlayerInLineOfSight || IsFirstLesson)
            return;

        if (IsSingle)
            playerController = other.Get<PlayerController>();
        else if (CentralVariables.isLocalMultiplayer)
        {
            Intrudor = World.WithTag(Constant.TAG.PLAYER);
            deactive = false;
        }
        target = other.Object;
        isPlayerInLineOfSight = true;
        // Each time he comes into view she can notice him again, unless she is already after him.
        if (!alertComponent.NController.isAlert)
            foundPlayer = false;
        looks?.Stop();
        looks = Run(LocateTarget());
    }

    Routine? looks;

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        isPlayerInLineOfSight = false;
        target = null;
    }

    /// <summary>While this is off, it can't notice that he leaves her sight, so he counts as out of sight at once.</summary>
    protected override void OnDisabled() => isPlayerInLineOfSight = false;

    /// <summary>Keeps running while she is busy, so that she sees a player who is still there when she looks up.</summary>
    public virtual IEnumerator<Wait> LocateTarget()
    {
        yield return Wait.EndOfFrame;
        while (isPlayerInLineOfSight)
        {
            // When he comes out of his hiding place, she may long since be looking elsewhere.
            if (!target.Exists() || !target.ActiveInScene)
                isPlayerInLineOfSight = false;
            else if (!LooksOut)
                foundPlayer &= alertComponent.NController.isAlert;
            else if (!foundPlayer && Time.Now >= DazedUntil && canSeePlayer(target))
            {
                foundPlayer = true;
                (IsSingle ? alertComponent : botAlertComponent)?.Alert(target!);
            }
            yield return Wait.Seconds(interval);
        }
    }

    public bool canSeePlayer(SceneObject? target)
    {
        if (!target.Exists() || Hub.eventsPowerUps is { isInvisible: true })
            return false;
        if (IsSingle)
            return Sees(playerController.IfExists()?.playerPointForRaycasrFromEnemy, Constant.TAG.PLAYER, triggers: false);
        return CentralVariables.isLocalMultiplayer
            && Sees(
                Intrudor.Exists() ? Intrudor.Get<ControlsAdapter>()?.intrudorPointForRaycasrFromEnemy : null,
                Constant.TAG.PlayerTrigger,
                triggers: true
            );
    }

    bool Sees(SceneObject? point, string tag, bool triggers) =>
        point.Exists()
        && Physics.Ray(pointForRaycast.Position, point.Position - pointForRaycast.Position, 100, layerContainingObjects, triggers)
            is { } hit
        && hit.Object.Tag == tag;

    /// <summary>Makes her forget him, and after a while look for him again, even if he never left.</summary>
    public IEnumerator<Wait> ResetMe(float waitTime)
    {
        isPlayerInLineOfSight = foundPlayer = false;
        yield return Wait.Seconds(waitTime);
        var volumes = Object.AllInChildren<Collider>();
        foreach (var volume in volumes)
            volume.Enabled = false;
        // Counts him as gone, because the volumes in which she notices him are off now, and would miss him leaving.
        isPlayerInLineOfSight = false;
        yield return Wait.Seconds(1);
        foreach (var volume in volumes)
            if (volume.Exists())
                volume.Enabled = true;
    }

    public void ResetMeMethod(float waitTime)
    {
        if (Object.ActiveInScene)
            Run(ResetMe(waitTime));
    }
}
