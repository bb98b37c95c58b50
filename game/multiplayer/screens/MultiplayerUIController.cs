using static CentralVariables;

/// <summary>Everything that a match shows on top of the house: the search, the clock, the buttons, the pause and the results.</summary>
public partial class MultiplayerUIController : Component
{
    const float CheckAfter = 5,
        SilentAfter = 5;

    /// <summary>A neighbour who is alone in the house waits this many seconds for a thief who is still in the room.
    /// He may have minimised his window during the countdown.</summary>
    const int WaitsForThief = 40;

    [Required]
    public GameManagerMultiplayer gameManagerMultiplayer = null!;

    /// <summary>Holds everything that is shown before and during play. It is hidden as soon as the match is decided,
    /// which also stops the countdowns that would let a player in.</summary>
    [Required]
    public SceneObject untilTheEnd = null!;

    // -- before the match

    [Required]
    public SceneObject ConnectingMultiplayerPopup = null!,
        gameModePopup = null!,
        selectTrapPopup = null!,
        ObjectivePopup = null!,
        InternetNotAvailablePopup = null!;

    // -- during the match

    [Required]
    public SceneObject HUDItems = null!,
        PauseScreenMultiplayer = null!,
        ConfirmationPopup = null!,
        TutorialPopup = null!,
        ErrorPopup = null!;

    [Required]
    public SceneObject StandButton = null!,
        SitButton = null!,
        ObjectiveButton = null!,
        ObjectiveInGameplay = null!,
        Assistant = null!,
        Caution = null!;

    [Required]
    public Label TimerText = null!,
        AssistantText = null!;

    [Required]
    public Button DoorOpenCloseButton = null!;

    /// <summary>The small view of the other player, and the picture that his camera draws into.</summary>
    [Required]
    public SceneObject secondaryView = null!;

    [Required]
    public RenderPicture secondaryPicture = null!;

    public Image? crosshairImage,
        crosshairChild1,
        crosshairChild2;
    public Color normalCrosshairColor = Color.White,
        focusedCrosshairColor = new(1, 0, 0);
    public float normalSize = 1,
        focusedSize = 1.5f;

    [Fresh]
    public SceneObject? ThiefSecondaryCamera,
        NeighbourSecondaryCamera;

    [Fresh]
    public ControlsAdapter? mControlAdapter;

    [Fresh]
    public bool isCrossHairFocused;

    /// <summary>Seconds left in the match.</summary>
    [Fresh]
    public int levelTime;

    const float NoticeSeconds = 5;

    public static string ThiefsTask => Constant.IsGiftBoxAlreadyCollected ? "Now escape from the house." : "Find one of her gift boxes.";

    float followsUntil;

    static bool IsThief => GAME_MODE == MP_MODE.Theif;

    public void StartGameplay(int pTimer)
    {
        levelTime = pTimer;
        ShowTime();
        ObjectivePopup.Active = false;
        Assistant.Active = true;
        AssistantText.Text = IsThief ? ThiefsTask : "Catch the thief!";
        ControlsChanged();
        // This match has already been counted, so the number is 1 in the player's first match.
        TutorialPopup.Active = PreferenceManager.getPlayedMultiplayer() <= 1;
        Run(nameof(LevelTimer));
        // A neighbour who is quick with her traps enters the house before the thief's countdown ends,
        // so the check whether her opponent is there waits for the countdown.
        Later(nameof(checkErrorInGameplay), CheckAfter + gameModePopup.Get<GameModePopup>()!.SecondsLeft);
    }

    /// <summary>Shows the thief a message for a few seconds, in place of his task.</summary>
    public void TellThief(string news)
    {
        AssistantText.Text = news;
        Cancel(nameof(ShowTask));
        Later(nameof(ShowTask), NoticeSeconds);
    }

    public bool HasNewsForThief => IsPending(nameof(ShowTask));

    void ShowTask() => AssistantText.Text = ThiefsTask;

    /// No two machines run equally fast, so the thief's clock counts for both.
    /// The neighbour's clock runs by itself only while it hears nothing from the thief's.
    IEnumerator<Wait> LevelTimer()
    {
        yield return Wait.Seconds(1);
        while (levelTime > 0)
        {
            yield return Wait.Seconds(1);
            if (Time.Now < followsUntil)
                continue;
            levelTime--;
            ShowTime();
            if (IsThief)
                gameManagerMultiplayer.TellTime(levelTime);
        }
        gameManagerMultiplayer.MissionComplete(MP_MODE.None, Mission_State.TimeUp);
    }

    public void FollowClock(int secondsLeft)
    {
        followsUntil = Time.Now + SilentAfter;
        levelTime = secondsLeft;
        ShowTime();
    }

    /// <summary>Subtracts the time for which this window was minimised, because the match went on.</summary>
    protected override void OnPaused(bool paused)
    {
        if (paused || isLocalMultiplayer || gameManagerMultiplayer.Now != GameManagerMultiplayer.Stage.Running)
            return;
        // At least one second is left, because only the running clock may end the match.
        levelTime = (int)Math.Clamp(levelTime - Session.Away.TotalSeconds, 1, Math.Max(1, levelTime));
        ShowTime();
    }

    /// <summary>Stops play once the match is decided, even if the result is shown later.
    /// After that, no clock, pause or key can change the result.</summary>
    public void StopPlay()
    {
        StopAll();
        CancelAll();
        Controls.Take(this, Control.All);
        untilTheEnd.Active = false;
    }

    public void ShowNobodyCame()
    {
        StopPlay();
        ErrorPopup.Active = true;
    }

    void ShowTime() => TimerText.Text = levelTime.ToString();

    /// <summary>Refunds the entry fee if the match has no thief, or two neighbours.</summary>
    public void checkErrorInGameplay()
    {
        if (IsThief ? World.AllWithTag(Constant.TAG.ENEMY).Count < 2 : World.WithTag(Constant.TAG.PLAYER) != null)
        {
            EnableMultiplayerSecondaryCamera();
            return;
        }
        var mayStillCome = !IsThief && !GameManagerMultiplayer.HasOpponentGone;
        if (mayStillCome && levelTime > GameManagerMultiplayer.MatchSeconds - WaitsForThief)
        {
            Later(nameof(checkErrorInGameplay), CheckAfter);
            return;
        }
        Constant.LogDesignEvent(IsThief ? "Multiplayer:Error:Code2" : "Multiplayer:Error:Code1");
        gameManagerMultiplayer.CallOff();
    }

    public void EnableMultiplayerSecondaryCamera()
    {
        ThiefSecondaryCamera = World.WithTag(Constant.TAG.ThiefSecondaryCam);
        NeighbourSecondaryCamera = World.WithTag(Constant.TAG.NeighbourSecondaryCam);
        ShowSecondaryView(HUDItems.Active);
        // Tries again, because the neighbour, and her camera with her, appears only once she has laid her traps.
        if (IsThief && NeighbourSecondaryCamera == null)
            Later(nameof(EnableMultiplayerSecondaryCamera), 1);
    }

    public void ShowSecondaryView(bool isShown)
    {
        var camera = (IsThief ? NeighbourSecondaryCamera : ThiefSecondaryCamera)?.Get<Camera>();
        secondaryView.Active = isShown && camera != null;
        camera?.Target = secondaryPicture;
        camera?.Enabled = isShown;
    }

    // -- controls

    /// <summary>Shows everything that he plays with, or hides it while somebody has taken his controls.</summary>
    internal void ControlsChanged()
    {
        var plays = gameManagerMultiplayer.Now == GameManagerMultiplayer.Stage.Running && Controls.Has(Control.All);
        HUDItems.Active = gameManagerMultiplayer.CnControls.Active = plays;
        crosshairImage?.Object.Active = plays;
        ObjectiveButton.Active = IsThief;
        gameManagerMultiplayer.mControlsAdapter?.view.Toggle_CheckingWith_View(plays);
        ShowSecondaryView(plays);
        if (plays)
            return;
        Toggle_Interact_Btn(false);
        gameManagerMultiplayer.mControlsAdapter?.player.Stop();
    }

    public void OnPauseBtnPressed() => PauseScreenMultiplayer.Active = true;

    public void ResumeGame() => PauseScreenMultiplayer.Active = false;

    public void OnResumePressed() => Object.Active = false;

    public void OnSitPressed()
    {
        mControlAdapter?.OnSitPressed();
        SitButton.Active = false;
        StandButton.Active = true;
    }

    public void OnStandPressed()
    {
        mControlAdapter?.OnStandPressed();
        SitButton.Active = true;
        StandButton.Active = false;
    }

    public void HideStartTutorial() => TutorialPopup.Active = false;

    public void ShowObjectiveInGameplay() => ObjectiveInGameplay.Active = IsThief;

    public void showObjectivePopup() => ObjectivePopup.Active = true;

    public void ShowTrapSelectScrean() => selectTrapPopup.Active = true;

    public void ShowConfirmationPopup() => ConfirmationPopup.Active = true;

    public void ShowGameLaunchPopup() => gameManagerMultiplayer.SpawnLevel();

    public void Toggle_Interact_Btn(bool b) => DoorOpenCloseButton.IsUsable = b;

    public void ChangeCrossHairToHighlightedModeMultiplayer(bool b)
    {
        if (b == isCrossHairFocused)
            return;
        isCrossHairFocused = b;
        if (crosshairImage == null)
            return;
        crosshairImage.Object.LocalScale = new(b ? focusedSize : normalSize);
        crosshairImage.Color = b ? focusedCrosshairColor : normalCrosshairColor;
        crosshairChild1?.Color = crosshairImage.Color;
        crosshairChild2?.Color = crosshairImage.Color;
    }

    // -- leaving

    public void OnHomePressed()
    {
        MediationHandler.Instance?.ShowAdForMultiplayer();
        Connection.DisableConnection();
        SceneNames.IntermediateToMenu.Load();
    }

    /// <summary>Looks for another opponent, if the player can pay the fee.</summary>
    public void OnRetryPressed()
    {
        if (!EntryFee.CanBePaid)
        {
            NotEnoughCoins.Active = true;
            return;
        }
        Connection.DisableConnection();
        Constant.FirebaseLevelProgressionEvent(LevelProgressionStatus.level_retry, Constant.currentEpisode, Economy.LevelName);
        EntryFee.Enter();
    }
}
