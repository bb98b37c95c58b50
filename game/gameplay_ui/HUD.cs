using Gloomhall_5;
using static InLevel;

/// <summary>The overlay of a level. Winning, losing and pausing all go through it.</summary>
public partial class HUD : Component
{
    public static HUD? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>True once the level is won and its reward paid. From then on, the level can't be lost.</summary>
    public bool isLevelCompleted;

    public bool isInternetAvailableInGame;

    /// <summary>Covers the screen while the next scene loads.</summary>
    [Required]
    public SceneObject waitingBg = null!;

    public SceneObject? waitingBgCanvas;

    // -- parts that are shown and hidden together

    [Required]
    public SceneObject HUDITems = null!,
        energyPanel = null!,
        TicketBar = null!,
        Assistant = null!;

    // -- other screens

    [Required]
    public SceneObject PauseScreen = null!,
        pauseBtn = null!;

    public SceneObject? LevelWinScreen,
        LevelFailScreen;

    /// <summary>The parent of the offer to play on after being caught. Its first child is the backdrop.</summary>
    [Required]
    public SceneObject levelReviveCanvas = null!;

    /// <summary>The template of the offer to play on after being caught.</summary>
    [Required]
    public SceneObject revivePopup = null!;

    /// <summary>In the capture-the-flag game, the template of the offer to play on after being caught.</summary>
    public SceneObject? reviveEventbase;

    /// <summary>Where the teacher goes after the player has escaped her.</summary>
    public SceneObject? respawnPoint1,
        respawnPoint2;

    [Required]
    public SceneObject EnergyCanFlyAnimation = null!;

    public Label? timerText;

    bool isEnding;

    /// Null in the multiplayer mode.
    static PlayerController? Player => Hub.playerController;

    static bool IsSingleGame => CentralVariables.GAME_TYPE == CentralVariables.gType.single;

    /// <summary>False while a film, a pause or a catch hides the buttons.</summary>
    public bool IsShown => HUDITems.Active;

    public bool ShowsPockets => IsShown && InventoryTrayCanvas.Get<Canvas>() is { Enabled: true };

    /// <summary>True while the player is playing and nothing else wants his attention: the moment for a lesson or an offer.</summary>
    public bool IsQuiet =>
        IsShown
        && Time.Scale == 1
        && JoyStick.ActiveInScene
        && Hub
            is { IsInputAllowed: true, neighbourController: not { isAlert: true }, currentLevelBasedUI: not { Object.ActiveInScene: true } }
        && BackButtonHandler.Instance is { currentState: MenuStates.GAMEPLAY }
        && TutorialsHandler.instance is not { IsTeaching: true };

    public GameManager gameManager => Hub;
    public SceneObject neighborObj => Hub.neighbor;

    /// <summary>The tickets of the capture-the-flag game.</summary>
    public Label? ticketCountText;

    public MediationHandler? mediationHandler => MediationHandler.Instance;

    protected override void OnWake()
    {
        Instance = this;
        Constant.SetLandscapeOnly();
    }

    protected override void OnStart()
    {
        if (PreferenceManager.GetEnergyRefillFlow_Rad() == 0)
            PreferenceManager.SetEnergyRefillFlow_Rad(1);
        if (IsSingleGame)
        {
            InventoryTrayOldPosition = new(0, 52, 0);
            InstructionTextOldPosition = new(0, 138.4f, 0);
            UpdateStarsText();
            // Switching the stick off and on makes it forget that it was held when the last scene ended.
            joystickControl.Object.Switch(false);
            joystickControl.Object.Switch(true);
        }
        if (PreferenceManager.GetFunctionStatus("FirstTimeGiftPopUpShown") == 0)
        {
            PreferenceManager.SetFunctionPerformed("FirstTimeGiftPopUpShown", 1);
            Constant.fromSplashScreen = true;
        }
        isLevelCompleted = CentralVariables.isLocalMultiplayer = false;
        buttonEvent += DummyEvent;
        interactButton.OnClick.AddListener(ButtonEvent);
        isInternetAvailableInGame = Device.IsOnline;
        Later(nameof(LoadAdwithTime), 3);
    }

    public void LoadAdwithTime()
    {
        if (PreferenceManager.GetAdsStatus())
            mediationHandler?.LoadAd();
        if (mediationHandler?.IsAnyRadAvaiable() == false)
            mediationHandler.LoadRewardedVideo();
    }

    // -- winning the level

    /// <summary>Counts the level as won and pays the reward at once,
    /// because the player could leave before the last film and the pages after it are over.</summary>
    public void KeepWin()
    {
        if (isLevelCompleted)
            return;
        isLevelCompleted = true;
        Cancel(nameof(showLevelFailPopup));
        if (!Constant.isEventsBasedGame)
            Hub.levelSpawner.CheckForTutorialLevel();
        LevelReward.Earn();
        if (!Constant.isEventsBasedGame)
            HintManager.ForgetHints();
    }

    /// <summary>Ends the level as won; only the first call counts.</summary>
    public void ShowLevelWin()
    {
        if (isEnding)
            return;
        if (!Constant.isEventsBasedGame)
            Constant.IS_LEVEL_COMPLETE = true;
        ShowEventsBasedLevelWin();
    }

    public void ShowEventsBasedLevelWin()
    {
        if (isEnding)
            return;
        KeepWin();
        neighborObj.Switch(false);
        ToggleInventoryTrayCanvas(false);
        ShowLevelCompleteAfterDelay();
    }

    /// <summary>Stops everybody, reports the win and goes to the end screen.</summary>
    public void ShowLevelCompleteAfterDelay()
    {
        try
        {
            DisableControls();
            if (IsSingleGame)
            {
                Assistant.Switch(false);
                Hub.inventoryManager.CheckForPersistentItemsOnLevelEnd();
                ReportEnd(GAProgressionStatus.Complete, LevelProgressionStatus.level_completed);
            }
            if (Hub.currentLevelBasedUI is { } own && own.Exists())
                own.Object.Active = false;
        }
        finally
        {
            // Even if something above fails, a won level must reach its end screen.
            LoadEndScene();
        }
    }

    static void ReportEnd(GAProgressionStatus status, LevelProgressionStatus level)
    {
        var isLesson = Hub.levelSpawner.currentLevelPlayedIsTutorial;
        if (!Constant.isEventsBasedGame)
            Constant.LogProgressionEvent(
                status,
                Constant.World,
                Constant.Point,
                Constant.Phase + Constant.CurrLevel + (isLesson ? "Tutorial" : ""),
                0
            );
        Constant.FirebaseLevelProgressionEvent(level, Constant.currentEpisode, Economy.LevelName, Constant.LevelProgressionTime);
    }

    /// <summary>Loads the end scene only once, because that scene forgets the result as soon as it has shown it.</summary>
    void LoadEndScene()
    {
        if (isEnding)
            return;
        isEnding = true;
        Cancel(nameof(showLevelFailPopup));
        Constant.levelCollectedStars = Hub.levelCollectedCoins;
        waitingBg.Switch(true);
        SceneNames.LevelCompleteFail.Load();
    }

    // -- losing the level

    /// <summary>Ends the level as lost after <paramref name="delay"/> seconds, unless it has been won by then.</summary>
    public void LevelFailed(float delay, LevelFailCase failCase)
    {
        if (isLevelCompleted)
            return;
        var hasFlagsAtHome = Hub.flagManager?.EndCaught(delay) ?? false;
        if (hasFlagsAtHome)
            return;
        if (IsSingleGame)
        {
            Hub.wayPointMovement.SecondaryCamera.Switch(false);
            ReportEnd(GAProgressionStatus.Fail, LevelProgressionStatus.level_fail);
            Assistant.Switch(false);
            Hub.levelFail.levelFailCase = failCase;
            ClosePanels();
            ToggleHudItems(false);
            ToggleInventoryTrayCanvas(false);
            Hub.inventoryManager.CheckForPersistentItemsOnLevelEnd();
        }
        Later(CentralVariables.isLocalMultiplayer ? nameof(showLevelFailPopupMultiplayer) : nameof(showLevelFailPopup), delay);
    }

    public void showLevelFailPopup() => LoadEndScene();

    public void showLevelFailPopupMultiplayer() =>
        World.Find<GameManagerMultiplayer>()?.MissionComplete(CentralVariables.MP_MODE.Neighbor, CentralVariables.Mission_State.Caught);

    /// <summary>Offers the caught player a chance to play on.</summary>
    public void ShowRevivePopup()
    {
        if (isLevelCompleted)
            return;
        levelReviveCanvas.Child(0).Active = true;
        (Constant.isEventsBasedGame ? reviveEventbase! : revivePopup).Clone(levelReviveCanvas);
    }

    /// <summary>Withdraws the offer to play on, whether it is on the screen or still to come, because the level's last film has begun.</summary>
    public void WithdrawRevive()
    {
        Cancel(nameof(ShowRevivePopup));
        levelReviveCanvas.Child(0).Active = false;
        World.Find<ReviveScreen>()?.Object.Destroy();
    }

    // -- stopping everybody, and letting them move again

    public void DisableControls()
    {
        ClosePanels();
        Hold(true);
        if (!CentralVariables.isLocalMultiplayer)
            Hub.neighbourController.secondaryCamera.Switch(false);
        Controls.Change(this, Control.All, isTaken: true);
        Hub.neighbourController.animationController.ChangeAnimationState(Enemy_States.Idle);
    }

    public void EnableControls()
    {
        Hold(false);
        if (IsSingleGame)
            Controls.Change(this, Control.All, isTaken: false);
    }

    static void Hold(bool on)
    {
        if (on || IsSingleGame)
            Hub.neighbourController.NavAgent.Enabled = !on;
    }

    // -- pause

    public void OnPausePressed()
    {
        if (LevelFailScreen is { ActiveInScene: true } || LevelWinScreen is { ActiveInScene: true } || !pauseBtn.ActiveInScene)
            return;
        // Does nothing while another page has stopped the clock and is waiting for an answer.
        // The player may only have come back to the window, which also calls this.
        if (Time.Scale == 0)
            return;
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);
        ClosePanels();
        PauseScreen.Switch(true);
        BackButtonHandler.Instance?.ChangeState(MenuStates.PAUSE_MENU);
    }

    public void OnPressWithCondition()
    {
        if (HUDITems.ActiveInScene)
            OnPausePressed();
    }

    // -- showing and hiding several parts at once

    /// <summary>Closes every page of the HUD, because something else fills the screen.</summary>
    public void ClosePanels()
    {
        // A player who ran out of coins while buying drinks is two pages deep, and the store closes one page at a time.
        for (var page = 0; page < 2 && StoreMenu.Instance is { storeTabsMenu.Active: true } store; page++)
            store.HideStoreMenu();
        ShowEnergyRefillOnRadPanel(false);
        ShowEnergyRefillOnCoinsPanel(false);
        if (rewardedPanel.Active)
            HideRewardedPanel();
        if (WhiskrunPopUp.Active)
            DisableCatPopUp();
        Hub.hintManager.HideHintPanel();
        Hub.stockInventory.Object.Switch(false);
    }

    public void ToggleHudItems(bool on) => Controls.Change(this, Control.Buttons, !on);

    /// What shows each control on the screen.
    static readonly (Control, Action<HUD, bool>)[] controls =
    [
        (Control.Walk, (h, on) => h.JoyStick.Switch(on)),
        (Control.Look, (h, on) => h.touchControls.Object.Switch(on)),
        (Control.Pockets, (h, on) => h.InventoryTrayCanvas.Get<Canvas>()?.Enabled = on),
        (Control.Aim, (h, on) => new[] { h.economystarspanel, h.crosshairImage.Object }.Switch(on)),
        (Control.Buttons, (h, on) => h.ShowButtons(on)),
    ];

    /// The controls that aren't on the screen now. Some may have been taken before there was a HUD, by the screen that loads the level.
    Control hidden;

    /// <summary>Called when the player loses or gets back some of his controls.</summary>
    internal void ControlsChanged(Control taken)
    {
        var changed = taken ^ hidden;
        hidden = taken;
        foreach (var (control, show) in controls)
            if ((changed & control) != 0)
                show(this, Controls.Has(control));
    }

    void ShowButtons(bool on)
    {
        energyPanel.Switch(on);
        if (!Constant.FootStepRadNew)
            TicketBar.Switch(on);
        HUDITems.Switch(on);
        if (!on)
        {
            HideUseButton();
            return;
        }
        ShowBoosterPopup();
        // A lesson shows only some of the controls that have come back.
        TutorialsHandler.instance?.ShowStepAgain();
    }

    /// <summary>Hides the button at once; otherwise it would still be fading out over whatever fills the screen next.</summary>
    void HideUseButton()
    {
        Player?.interactionWithView.SeeNothing();
        interactButton.Get<FadeGroup>()?.Alpha = 0;
    }

    public void disableAssitant() => Assistant.Switch(false);

    public void EnableAssistant() => Assistant.Switch(true);

    public void ShowAssistant() => Assistant.Get<Assistant>()?.ShowAssistant();

    public void ShowWaitingBg() => waitingBg.Switch(true);
}
