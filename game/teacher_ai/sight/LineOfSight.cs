using static InLevel;

/// <summary>Her sight: a volume before her eyes. A player in it whom nothing hides is chased. She never hears his steps.</summary>
public class LineOfSight : Component
{
    /// <summary>She looks for nobody. Places of her day switch it.</summary>
    public static bool deactive;

    public bool isPlayerInLineOfSight;

    /// <summary>This time he has been noticed already.</summary>
    public bool foundPlayer;

    public float interval = 0.2f;

    /// <summary>What can hide him.</summary>
    public int layerContainingObjects = Layers.Everything;

    [Required]
    public AlertComponent alertComponent = null!;

    public BotAlertComponent? botAlertComponent;

    [Required]
    public SceneObject pointForRaycast = null!;

    public SceneObject? target;
    public PlayerController? playerController;
    public SceneObject? Intrudor;

    /// <summary>Something has hit her: until then she may look his way, but sees only stars.</summary>
    public float DazedUntil { get; set; }

    static bool IsSingle => CentralVariables.GAME_TYPE == CentralVariables.gType.single;

    /// The very first lesson is not disturbed.
    static bool IsFirstLesson => IsSingle && Constant.CurrLevel == 1 && Hub.levelSpawner.currentLevelObject is { IsTutorialLevel: true };

    /// <summary>Because of what she does, a blow or the level: nobody needs to hide from her.</summary>
    public bool SeesNobody => deactive || IsFirstLesson || Time.Now < DazedUntil;

    /// In a film he could neither see that she has noticed him nor run.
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
        // Each time he shows himself counts anew, unless she is after him already.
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

    /// <summary>While she is off nobody is heard to leave, so whoever is there afterwards comes anew.</summary>
    protected override void OnDisabled() => isPlayerInLineOfSight = false;

    /// <summary>Goes on while she is busy: whoever still stands there when she looks up is seen.</summary>
    public virtual IEnumerator<Wait> LocateTarget()
    {
        yield return Wait.EndOfFrame;
        while (isPlayerInLineOfSight)
        {
            if (!LooksOut)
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

    /// <summary>She forgets him, and after a while looks anew, also for a player who never left.</summary>
    public IEnumerator<Wait> ResetMe(float waitTime)
    {
        isPlayerInLineOfSight = foundPlayer = false;
        yield return Wait.Seconds(waitTime);
        var volumes = Object.AllInChildren<Collider>();
        foreach (var volume in volumes)
            volume.Enabled = false;
        // No end of a contact is heard from them now, and she may turn her back to him meanwhile.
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
