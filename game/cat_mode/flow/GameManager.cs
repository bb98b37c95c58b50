using static Whiskrun.InCatGame;

namespace Whiskrun;

public enum LevelFailCase
{
    PrankFailed,
    CaughtByTeacher,
}

/// <summary>Gives access to the cat, the teacher and the dog, and brings each of them into the house when the level needs it.</summary>
public class GameManager : Component
{
    public static GameManager? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public FirstPersonController playerController = null!;

    [Required]
    public ObjectPicker picker = null!;

    [Required]
    public HideSystem hiding = null!;

    [Required]
    public AiLocomotion teacherAiLocomotion = null!;

    [Required]
    public DogAiLocomotion dog = null!;

    [Required]
    public CostumeManager costumeManager = null!;

    [Required]
    public CostumeFillerManager costumeFillerManager = null!;

    [Required]
    public EnvData environment = null!;

    [Required]
    public CameraTransition eventCamera = null!;

    [Required]
    public SceneObject PowerupsInEnv = null!,
        waypointHolder = null!,
        CostumeChangePrefeb = null!,
        changeCostumePlace = null!;

    /// <summary>Replaces the opening film for a player who has seen it, but quit before the end of the first level.</summary>
    public Video? firstTimeTutorialVideo;

    public bool isLevelCompleted;

    public bool isPlayerCaught => teacherAiLocomotion.fieldOfView.HasCat;

    /// <summary>True while the game, not the player, turns the cat's head.</summary>
    public bool playerCameraCanRotateExternally => playerController.IsWatching;

    /// <summary>True if something has hit her and she hasn't complained yet.</summary>
    public bool activeAlertSound;

    public LevelFailCase levelFailReason;

    public SceneObject player => playerController.Object;
    public SceneObject teacher => teacherAiLocomotion.Object;
    public SceneObject DogAI => dog.Object;

    protected override void OnWake()
    {
        instance = this;
        ConstantCat.isInHideNSeekGame = ConstantCat.isCostumeChanging = false;
        if (!PrefManager.IsFirstGameLaunch)
            return;
        PrefManager.IsFirstGameLaunch = false;
        PrefManager.CanShowIntroCutScene = true;
    }

    protected override void OnStart() => Run(Board.IdleCatSoundPlayer());

    public void ActiveAI()
    {
        waypointHolder.Active = teacher.Active = true;
        if (PrefManager.EnableDog)
            ActiveDogAI();
        Board.music.SetMusicAccordingly();
    }

    public void ActiveDogAI() => DogAI.Active = true;

    public void TurnPlayerOn()
    {
        if (IsHiding)
            hiding.UnhidePlayer();
        player.Active = true;
    }

    public void DisablePlayer() => player.Active = false;

    /// <summary>Goes back to the splash screen, as if the program had just been started.</summary>
    public void RestartAIScene() => SceneNames.SplashScene.Load();
}
