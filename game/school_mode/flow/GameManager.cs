using static badStundent.InSchool;

namespace badStundent;

/// <summary>The hub of a school scene. It knows the player, the teacher and the classmates,
/// and brings in the crowd that a level needs.</summary>
public partial class GameManager : Component
{
    public static GameManager? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public SceneObject player = null!,
        playerControllerTP = null!,
        playerCam = null!,
        teacher = null!,
        respawnPosition = null!;

    [Required]
    public ThirdPersonInput playerController = null!;

    [Required]
    public OurThirdPersonController thirdPersonController = null!;

    [Required]
    public AiLocomotion teacherAiLocomotion = null!;

    public CostumeManager? costumeManager;

    [Required]
    public CloseUp closeUp = null!;

    /// <summary>Places with enough room to stage a film.</summary>
    public List<SceneObject> stages = [];

    // Templates of what the levels need: classmates, rooms, spills, and the film of a detention.
    [Required]
    public SceneObject cafeKidsPrefab = null!,
        nonCafeKidsPrefab = null!,
        genericKidsPrefab = null!,
        playAreaKidsPrefab = null!,
        libraryAreaKidsPrefab = null!,
        cafeteriaPrefab = null!,
        playAreaPrefab = null!,
        libraryPrefab = null!,
        waterPuddle = null!,
        pencilsStack = null!,
        detentionFilm = null!,
        wrongOneFilm = null!;

    public SceneObject? kidsSpawnParent,
        envSpawnParent,
        mainCafeteria,
        playAreaDoor,
        libraryDoor,
        playAreaWps,
        waypointHolder,
        discoFloor,
        classRules,
        puddle,
        disco,
        beeHive,
        dummyTeacher,
        BurgerVFX,
        WaterBalloonVFX;
    public SceneObject? confettiBlastPos,
        confettiRotatePos,
        laughPos,
        laughRot,
        slidePoint,
        slideEnd,
        kidPos;
    public List<SceneObject> blackboardImages = [];
    public List<WayPoint> microwaveBlastWayPoints = [],
        sodaBlastWayPoints = [],
        foodFightWayPoints = [],
        sandBlastWayPoints = [];
    public FoodCounterQueueManager? foodCounterOne,
        vendingMachine;

    /// <summary>All classmates, and those among them who spend time in the cafeteria.</summary>
    public List<SceneObject> AIKids = [],
        AICafeKids = [];

    public List<KidHitReaction> kidsToDance = [],
        PlayAreaKids = [],
        libraryKids = [],
        kidsAfterRagdoll = [];
    public List<SceneObject> objectsToTurnOff = [];
    public KidHitReaction? slidingKid;

    public bool isPlayerCaught,
        isObjectThrownByPlayer,
        slapByAI,
        isHitByAi,
        hitByPlayer,
        isBossModeStart,
        playerCameraCanRotateExternally,
        once;

    protected override void OnWake()
    {
        instance ??= this;
        if (!PrefManagerVovAvuMode.IsFirstGameLaunch)
            return;
        PrefManagerVovAvuMode.IsFirstGameLaunch = false;
        PrefManagerVovAvuMode.CanShowIntroCutScene = true;
    }

    public static KidHitReaction ReactionOf(SceneObject kid) => kid.Get<AiLocomotionKid>()!.Reaction;

    // -- the crowd

    public void SpawnGenericKids() => Spawn(genericKidsPrefab, withCafeteria: false);

    public void SpawnNonCafeKids() => Spawn(nonCafeKidsPrefab, withCafeteria: false);

    public void SpawnCafeKids() => Spawn(cafeKidsPrefab, withCafeteria: true);

    /// <summary>Sends all classmates but the last three out to play.</summary>
    public void SpawnPlayAreaKids()
    {
        OpenPlayArea();
        SendOutToPlay(Spawn(playAreaKidsPrefab, withCafeteria: true)[..^3]);
    }

    /// <summary>Sends the last three classmates out to play, so that the devices outdoors have victims.
    /// The others go to the library.</summary>
    public void SpawnLibraryKids()
    {
        OpenPlayArea();
        libraryPrefab.Clone(envSpawnParent);
        libraryDoor.Switch(false);
        var kids = Spawn(libraryAreaKidsPrefab, withCafeteria: true);
        libraryKids.AddRange(kids[..^3]);
        SendOutToPlay(kids[^3..]);
    }

    void SendOutToPlay(List<KidHitReaction> kids)
    {
        PlayAreaKids.AddRange(kids);
        foreach (var kid in kids)
            kid.kidLocomotion.wayPointsData = playAreaWps!.AllInChildren<WayPoint>();
        slidingKid = kids[^1];
    }

    void OpenPlayArea()
    {
        playAreaPrefab.Clone(envSpawnParent);
        playAreaDoor.Switch(false);
    }

    public void SpawnCafe()
    {
        mainCafeteria = cafeteriaPrefab.Clone(envSpawnParent);
        foodCounterOne = mainCafeteria.Get<AreaFetcherScript>()!.foodCounterOne;
        vendingMachine = mainCafeteria.Get<AreaFetcherScript>()!.vendingMachine;
    }

    List<KidHitReaction> Spawn(SceneObject template, bool withCafeteria)
    {
        if (withCafeteria)
            SpawnCafe();
        var group = template.Clone(kidsSpawnParent);
        var kids = group.AllInChildren<KidHitReaction>();
        objectsToTurnOff.Add(group);
        kidsToDance.AddRange(kids);
        AIKids.AddRange(kids.Select(kid => kid.kidLocomotion.Object));
        if (withCafeteria)
            AICafeKids.AddRange(kids.Select(kid => kid.kidLocomotion.Object));
        return kids;
    }

    public void ResetQueue()
    {
        if (mainCafeteria is not { Active: true })
            return;
        foodCounterOne!.AllResetQueuePoint();
        vendingMachine!.AllResetQueuePoint();
    }

    public void MakeKidsDance() => kidsToDance.ForEach(kid => kid.DanceIndiaDance());

    /// <summary>Makes a puddle under the teacher after a bottle has hit her.</summary>
    public void SpillWater(Vector3 at)
    {
        puddle?.Position = at with { Y = 0.006f };
        puddle.Switch(false);
        puddle.Switch(true);
    }

    public void LayDiscoFloor(Vector3 at)
    {
        discoFloor?.Position = at with { Y = 0.012f };
        discoFloor.Switch(true);
    }

    public void PlayKidsBlastReaction() => Tell(IsFreeInCafe, kid => kid.OnMicrowaveBlastReaction());

    public void PlayKidsSodaBlastReaction() => Tell(IsFreeInCafe, kid => kid.OnSodaBlast());

    public void PlayKidsBlastReactionPlayArea() => Tell(kid => kid.isInPlayArea, kid => kid.OnSandTubBlastReaction());

    static bool IsFreeInCafe(KidHitReaction kid) => kid.isInCafe && !kid.kidLocomotion.soloDancing;

    void Tell(Predicate<KidHitReaction> who, Action<KidHitReaction> what) => kidsToDance.FindAll(who).ForEach(what);

    /// <summary>Called when ketchup is flying. The other classmates get out of the way.</summary>
    public void MoveKidsCafe()
    {
        foreach (var kid in AICafeKids.Select(k => k.Get<AiLocomotionKid>()!))
            if (kid is { IsFree: true, isKetchupHit: false, Reaction.isInCafe: true })
                kid.ComeTo(Chance.Of(microwaveBlastWayPoints).Position, player.Position, 0.75f);
    }

    /// <summary>Makes everybody on the floor get up. Returns false once they are all on their feet.</summary>
    /// <param name="atOnce">True after a film, when nobody can see how they get up.</param>
    public bool HelpsKidsUp(bool atOnce)
    {
        var isAnybodyDown = false;
        foreach (var kid in kidsToDance)
            if (kid.IsDown)
            {
                kid.RestartAfterRagDollEffect();
                if (atOnce)
                    kid.Recover();
                isAnybodyDown |= !atOnce;
            }
        return isAnybodyDown;
    }

    public void ResetAllKidsAfterRagdoll()
    {
        foreach (var kid in kidsAfterRagdoll)
            kid.RestartAfterRagDollEffect();
        kidsAfterRagdoll.Clear();
    }

    public void ResetAllKids()
    {
        kidsToDance.ForEach(kid => kid.RestartKidAI());
        ResetQueue();
    }

    public void DisableKids() => objectsToTurnOff.FindAll(each => each.Tag is not (TeacherTag or PlayerTag)).Switch(false);

    public void DisableObjects() => objectsToTurnOff.Switch(false);

    public void ShowBlackBoardImages() => blackboardImages.Switch(true);

    public void TurnOnBurgerVFX() => BurgerVFX.Flash();

    public void TurnOffBurgerVFX() => BurgerVFX.Switch(false);

    public void TurnOnBallonVFX() => WaterBalloonVFX.Switch(true);

    public void TurnOffBalloonVFX() => WaterBalloonVFX.Switch(false);

    public void RestartAIScene() => SchoolScenes.Load(0);

    // -- teacher and player

    public void ActiveAI()
    {
        if (teacher.Active)
            return;
        waypointHolder.Switch(true);
        teacher.Active = true;
        Band.SetMusicAccordingly();
    }

    public bool IsHitByAi() => teacherAiLocomotion.isMiniGame && !hitByPlayer;

    /// <summary>Returns the teacher if she is in front of the player, and otherwise the nearest classmate there.</summary>
    public SceneObject? GetNearestTarget()
    {
        var seen = playerControllerTP.Get<ConeDetection>()!.detected.Where(target => target.Exists()).ToList();
        return seen.Find(target => target.Tag == TeacherTag)
            ?? seen.MinBy(target => Vector3.DistanceSquared(target.Position, player.Position));
    }

    /// <summary>Moves the player to a marker, upright, and turns the camera the way the marker faces.</summary>
    public void PutPlayer(SceneObject at)
    {
        player.MoveTo(at.Position, Turn.Yaw(at.Angles.Y));
        playerCam.Rotation = at.Rotation;
    }

    public void ToggleCam(bool state) => playerCam.Active = state;

    public void EnablePlayer() => player.Active = true;

    public void DisablePlayer() => player.Active = false;

    public void CameraRotateTutorial() => Later(nameof(CameraRotate), 1.5f);

    public void CameraRotate()
    {
        if (PrefManagerVovAvuMode.isSwipeTutorialShown)
            return;
        if (!once)
        {
            Report("Bonkfest:Tutorial1:Step2:End");
            Controls.Take(Ui.lessons, Control.Pockets);
        }
        Ui.lessons.cameraSwipeTutorial.Switch(false);
        Ui.lessons.JoystickHandTutorial.Switch(false);
    }

    /// <summary>Starts the next task, or ends the level. Only for levels whose tasks follow each other.</summary>
    public void ChangeTask()
    {
        if (++ThisLevel.taskNo >= ThisLevel.totalTasks)
            Later(nameof(TaskComplete), 1.5f);
        else
            Ui.tasks.ObjectiveCompletedUI();
    }

    public void TaskComplete()
    {
        ThisLevel.Finish();
        Ui.ShowLevelCompletePanel();
    }
}
