/// <summary>The hub of a level's scene, through which the player, the teacher, the HUD and the level find each other.</summary>
public class GameManager : Component
{
    public delegate void OnLevelStarted();

    public static GameManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    // -- the scene

    [Required]
    public EnvironmentManager environmentManager = null!;

    [Required]
    public LevelSpawner levelSpawner = null!;

    [Required]
    public EnvironemntUtility environmentUtility = null!;

    [Required]
    public DoorLockManager doorLockManager = null!;

    [Required]
    public Gloomhall_5.WindowLockManager windowLockManager = null!;

    [Required]
    public ChockeyLockManager chockeyLockManager = null!;

    [Required]
    public LevelFailCaseManager levelFail = null!;

    /// <summary>Set when this component wakes.</summary>
    public SoundManager soundManager = null!;

    // -- the player

    public PlayerController? playerController;

    [Required]
    public CharacterSelector playerParent = null!;

    public SceneObject? player,
        playerCam,
        camObject;

    [Required]
    public Gloomhall_5.InventoryManager inventoryManager = null!;

    public CameraShake? shakeEffect;

    // -- the teacher

    [Required]
    public NeighbourController neighbourController = null!;

    [Required]
    public WayPointMovement wayPointMovement = null!;

    [Required]
    public AlertComponent alertComponent = null!;

    public StunnModule? stunnModule;

    [Required]
    public EnemyAI enemyAI = null!;

    [Required]
    public SceneObject neighbor = null!;

    public SceneObject? multiplayerNeighbor;

    /// <summary>The camera that follows the teacher, for the small picture on the HUD.</summary>
    [Required]
    public Camera secondaryCamera = null!;

    // -- the screen

    [Required]
    public HUD mhud = null!;

    [Required]
    public SceneObject HUD = null!;

    [Required]
    public HintManager hintManager = null!;

    [Required]
    public Assistant assistant = null!;

    [Required]
    public InventoryTrayCanvas inventoryTrayCanvas = null!;

    [Required]
    public GameplayStockInventory stockInventory = null!;

    public TicketStorePopup? ticketStorePopup;

    /// <summary>The last panel that the level itself opened.</summary>
    public LevelBasedUI? currentLevelBasedUI;

    /// <summary>Found on the HUD when this component wakes.</summary>
    public BoosterController? boosterController;

    // -- the capture-the-flag game and matches

    public LevelTimer? levelTimer;
    public FlagManager? flagManager;
    public EventsPowerUps? eventsPowerUps;
    public SceneObject? checkpoint,
        FlagPlacerConfetti;
    public ControlsAdapter? multiplayerControlerAdpter;

    // -- state of the level

    /// <summary>False while the next instruction has to wait.</summary>
    public bool canUpdateContext = true;

    /// <summary>False while the player can't walk or look around.</summary>
    public bool IsInputAllowed => Controls.Has(Control.Legs);

    /// <summary>The numbers of the door keys that the player has. He always has key 0, for things that need no key.</summary>
    [Fresh]
    public Dictionary<int, bool> DoorKeys = [];

    public int LevelProgressionTime;
    public int levelCollectedCoins;

    /// <summary>The booster that has been chosen but not used yet, or -1 for none.</summary>
    public int availableBooster = -1;

    public bool shouldReleaseMemory;

    /// <summary>Raised once, when the player leaves the objective screen.</summary>
    public OnLevelStarted onLevelStarted = Nothing;

    /// <summary>Stars collected in this level.</summary>
    public int STARS
    {
        get => levelCollectedCoins;
        set => levelCollectedCoins = value;
    }

    protected override void OnWake()
    {
        Instance = this;
        boosterController = mhud.InChildren<BoosterController>() ?? boosterController;
        soundManager = SoundManager.instance!;
        levelCollectedCoins = 0;
        Constant.isLvlProgressionStart = true;
        Run(LevelClock());
        AdmobAdsManagerForSecondInter.isMainMenu = false;
    }

    protected override void OnEnabled()
    {
        if (!Constant.isEventsBasedGame || levelTimer == null)
            return;
        levelTimer.OnTimerEnd += OnTimerEnd;
        levelTimer.OnTimerTick += OnTimerTick;
    }

    protected override void OnStart()
    {
        AddKeyToInventory(0);
        if (CentralVariables.GAME_TYPE == CentralVariables.gType.single)
            stockInventory.Init();
    }

    protected override void OnDisabled()
    {
        if (levelTimer == null)
            return;
        levelTimer.OnTimerEnd -= OnTimerEnd;
        levelTimer.OnTimerTick -= OnTimerTick;
    }

    IEnumerator<Wait> LevelClock()
    {
        while (Constant.isLvlProgressionStart)
        {
            yield return Wait.Seconds(1);
            Constant.LevelProgressionTime = ++LevelProgressionTime;
        }
    }

    static void Nothing() { }

    // -- keys

    public bool hasKey(int keyId) => DoorKeys.ContainsKey(keyId);

    public void AddKeyToInventory(int keyId) => DoorKeys.TryAdd(keyId, true);

    // -- shaking and other effects on the player's screen

    public void ShakeCameraForTime(float seconds)
    {
        if (!shakeEffect.Exists())
            return;
        shakeEffect.Enabled = true;
        shakeEffect.shakeDuration = seconds;
    }

    public void HurtEffect()
    {
        // A film shows the player from outside, so nothing may cover or shake the picture.
        if (Constant.isUnlimitedEnergyBoosterActive || wayPointMovement is { IsFilmed: true })
            return;
        mhud.Toggle_ScreenDamage(true);
        ShakeCameraForTime(0.25f);
        Later(nameof(HideHurtEffect), 0.3f);
    }

    /// <summary>Shows an explosion for some seconds. A second explosion during that time doesn't make it last longer.</summary>
    public void ShowScreenExplosionEffect(float time)
    {
        ShakeCameraForTime(time);
        mhud.Toggle_ScreenExplosion(true);
        if (!IsPending(nameof(HideExplosion)))
            Later(nameof(HideExplosion), time);
    }

    public void ShowScreenElectricEffect(float time)
    {
        ShakeCameraForTime(time);
        mhud.Toggle_ScreenEffect(true);
        Later(nameof(HideShockEffect), time);
    }

    public void HideHurtEffect() => mhud.Toggle_ScreenDamage(false);

    public void HideExplosion() => mhud.Toggle_ScreenExplosion(false);

    public void HideShockEffect() => mhud.Toggle_ScreenEffect(false);

    public void ShowBombExplodeEffect() => mhud.ExplodeBomb();

    // -- the teacher

    public void Toggle_SecondaryCamera(bool on) => secondaryCamera.Enabled = on;

    public void Toggle_SecondaryCamera() => Toggle_SecondaryCamera(!secondaryCamera.Enabled);

    /// <summary>Brings in the teacher, for levels in which she arrives later.</summary>
    public void EnableDameVorla()
    {
        if (levelSpawner.currentLevelObject is not { } level)
            return;
        level.PlaceTeacher();
        levelSpawner.isLevelInstantiated = true;
        neighbourController.SetEnemyTasksForLevel(level.enemyTasksInLevels, level.delayForEnemyMovement);
    }

    // -- the end of the level

    public void ShowLevelWin()
    {
        Constant.IS_EVENTS_BASED_LEVEL_COMPLETE = true;
        mhud.ShowLevelWin();
    }

    /// <summary>Run this as a routine of the caller, so that it stops if the caller is destroyed.</summary>
    public IEnumerator<Wait> ShowLevelFail(float delay, LevelFailCase failCase)
    {
        yield return Wait.Seconds(delay);
        mhud.LevelFailed(0, failCase);
    }

    public void ShowTicketStore() => ticketStorePopup?.Object.Switch(true);

    public void OnTimerTick(string text, Color color)
    {
        if (mhud.timerText is not { } timer)
            return;
        timer.Text = text;
        timer.Color = color;
    }

    public void OnTimerEnd()
    {
        Constant.LogDesignEvent("RuriviRedu:Gameplay:SessionEnd:TimeComplete");
        flagManager?.CheckProgress();
    }
}
