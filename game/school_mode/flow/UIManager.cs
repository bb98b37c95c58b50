using static badStundent.InSchool;

namespace badStundent;

/// <summary>The screens of the school, from the start of a level to its end: the chapter panel, the controls, the pause page,
/// the page on which a child who has been caught can wriggle free, and every way out.</summary>
public class UIManager : Component
{
    public static UIManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Each of these components runs one part of the screens.</summary>
    [Required]
    public HandControls controls = null!;

    [Required]
    public FirstLessons lessons = null!;

    [Required]
    public TaskPages tasks = null!;

    [Required]
    public PowerUpOffers offers = null!;

    [Required]
    public SchoolSettings settings = null!;

    [Required]
    public MiniGameFlow miniGame = null!;

    [Required]
    public TemperMeter temper = null!;

    /// <summary>The question that is asked before the player watches an ad for something to throw.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    /// <summary>Everything that is drawn on top of the game during play, and its groups.
    /// Anything that needs the screen for itself doesn't hide a group, but takes the player's <see cref="Controls"/>.</summary>
    [Required]
    public SceneObject canvas = null!,
        hud = null!,
        gameplayUI = null!,
        lookRegion = null!,
        objectiveOverlay = null!;

    public SceneObject? pauseButton,
        hintButtonTaskOne,
        chapterPanel,
        pausePanel,
        reviveScreen,
        failCamera,
        miniGameEntrance,
        levelCompleteCutscene;

    /// <summary>Covers the screen just before an interstitial.</summary>
    [Required]
    public SceneObject noThanksAdScreen = null!;

    public Button? revivePanelNoThanks,
        revivePanelReviveButton,
        homeButton;
    public ReviveTimerScript? reviveScript;

    /// <summary>All labels that show the level's number and its name.</summary>
    public List<Label> levelNumbers = [],
        levelTitles = [];

    public bool isLevelStarted,
        isGamePaused;

    /// <summary>True once the player has chosen a way out. After that, no other choice counts.</summary>
    public bool isLeaving;

    bool isCounted;

    protected override void OnWake()
    {
        instance = this;
        isLevelStarted = false;
    }

    protected override void OnStart()
    {
        if (PrefManagerVovAvuMode.IsTutorialLevel)
            miniGameEntrance.Switch(true);
    }

    // -- what he can see and use during play

    /// <summary>The opening comes first, so he gets the screen only when the level begins.</summary>
    protected override void OnEnabled() => TurnOffUI();

    public void TurnOffUI() => Controls.Take(this, Control.Screen);

    public void TurnOnUI()
    {
        Controls.GiveBack(this);
        ShowWhatHeHas();
    }

    public void DisableHud() => TurnOffUI();

    protected override void OnLateFrame() => ShowWhatHeHas();

    void ShowWhatHeHas()
    {
        hud.Active = Controls.Has(Control.Aim);
        lookRegion.Active = Controls.Has(Control.Look);
        objectiveOverlay.Active = Controls.Has(Control.Buttons);
        gameplayUI.Active = Controls.Has(Control.Pockets);
    }

    public bool IsCameraActive() => lookRegion.Active;

    // -- the start

    public void NameLevel(int number, string title)
    {
        levelNumbers.ForEach(label => label.Text = number == 0 ? "First day" : $"Lesson {number}");
        levelTitles.ForEach(label => label.Text = title);
    }

    public void DelayedStartFirstTime()
    {
        ToggleHintAndPause(false);
        if (!PrefManagerVovAvuMode.ShouldShowChapterPanel)
            chapterPanel.Switch(false);
    }

    public void DelayedStart()
    {
        ToggleHintAndPause(true);
        if (!PrefManagerVovAvuMode.ShouldShowChapterPanel)
        {
            PlayGame();
            PrefManagerVovAvuMode.ShouldShowChapterPanel = true;
        }
        else if (!ConstantDivadizediGame.isGameStarted)
        {
            chapterPanel.Switch(true);
            ConstantDivadizediGame.isGameStarted = true;
        }
    }

    public void PlayGame()
    {
        Admission.Use();
        ReportProgress(GAProgressionStatus.Start, "Bonkfest");
        ConstantDivadizediGame.ShowVGP = ConstantDivadizediGame.isGameStarted = isLevelStarted = true;
        Board.Click();
        chapterPanel.Switch(false);
        if (PrefManagerVovAvuMode.IsTutorialLevel)
            Ui.offers.StartVGPCounter();
        else
            hintButtonTaskOne.Switch(false);
        PlayerSet();
    }

    public void PlayerSet()
    {
        LevelManager.Instance!.CameraSet();
        Hub.EnablePlayer();
        Hub.ToggleCam(true);
    }

    static void ReportProgress(GAProgressionStatus status, string world) =>
        ConstantDivadizediGame.LogProgressionEvent(
            status,
            world,
            "Episode1",
            "Mission" + PrefManagerVovAvuMode.GetCurrentLevelForProgression(),
            0
        );

    // -- the end

    public void ShowLevelCompletePanel()
    {
        if (!Leaves())
            return;
        Hub.playerController.LetGo();
        ConstantDivadizediGame.isGameStarted = true;
        PrefManagerVovAvuMode.ShouldShowChapterPanel = false;
        Ui.offers.HideOfferButtons();
        TurnOffUI();
        noThanksAdScreen.Switch(SchoolAds.AreOn && SchoolAds.HasInterstitial);
        Later(nameof(ShowLevelCompleteWithDelay), 0.5f);
    }

    void ShowLevelCompleteWithDelay()
    {
        Board.PlayAudioClip(SoundManagerdivAdizedi.Sound.Success);
        Hub.DisableObjects();
        Report("Bonkfest:LevelComplete:Show");
        ReportProgress(GAProgressionStatus.Complete, "Thudfest");
        CountLevel();
        PrefManagerVovAvuMode.SetCurrentLevelForProgression(PrefManagerVovAvuMode.GetCurrentLevelForProgression() + 1);
        Report("Bonkfest:TaskPanel:Next:Tap");
        if (SchoolAds.AreOn)
        {
            SchoolAds.Interstitial("Bonkfest:TaskPanel:Next");
            LoadScene();
            return;
        }
        ConstantDivadizediGame.isGameStarted = false;
        Later(nameof(DelayedSceneLoading), 0.25f);
    }

    /// <summary>Saves the win. This happens once, as soon as the last task is done, because the player may leave
    /// before he sees the page that announces it.</summary>
    public void CountLevel(string tutorialEnded = "Bonkfest:Tutorial1:End")
    {
        if (isCounted)
            return;
        isCounted = true;
        PrefManagerVovAvuMode.CompletedLevels++;
        Wardrobe.Earn(Teacher.characterCostumeHandler.costumeData);
        var next = PrefManagerVovAvuMode.IsTutorialLevel ? PrefManagerVovAvuMode.LevelNumber + 1 : 1;
        if (!PrefManagerVovAvuMode.IsTutorialLevel)
            Report(tutorialEnded);
        PrefManagerVovAvuMode.IsTutorialLevel = true;
        var last = ConstantDivadizediGame.totalLevels;
        PrefManagerVovAvuMode.LevelNumber = next > last ? Chance.Between(1, last + 1) : next;
    }

    public bool Leaves()
    {
        if (isLeaving)
            return false;
        return isLeaving = true;
    }

    // -- ways out

    public void LevelCompleteHome() => LeaveToMenu("Bonkfest:LevelComplete:Home", () => CountLevel("Tutorial1:End"));

    public void Home() => LeaveToMenu("Bonkfest:LevelComplete:Home");

    public void ShowAdAndComplete() => LeaveToMenu("Bonkfest:TaskPanel:Next", showsChapterNextTime: false);

    public void LeaveToMenu(string screen, Action? save = null, bool showsChapterNextTime = true, string? adShownAs = null)
    {
        if (!Leaves())
            return;
        EndPlay();
        Report(screen + ":Tap");
        save?.Invoke();
        if (showsChapterNextTime)
            PrefManagerVovAvuMode.ShouldShowChapterPanel = true;
        if (SchoolAds.AreOn)
        {
            homeButton?.IsUsable = false;
            SchoolAds.Interstitial(screen, adShownAs);
        }
        Later(nameof(DelayedSceneLoading), 0.25f, inRealTime: true);
    }

    static void EndPlay() => ConstantDivadizediGame.ShowVGP = ConstantDivadizediGame.isGameStarted = false;

    public void PauseHome()
    {
        EndPlay();
        Report("Bonkfest:PauseScreen:Home:Tap");
        SchoolAds.ReportInterstitial("Bonkfest:PauseScreen:Home");
        if (!PrefManagerVovAvuMode.isFirstTimeAd)
            Report("Bonkfest:Admob:iAd:FirstTimeAdNotShown");
        PrefManagerVovAvuMode.isFirstTimeAd = true;
        LoadScene();
    }

    public void FillerScreenContinuePressed()
    {
        Report("Bonkfest:TaskPanel:Continue:Tap");
        ShowLevelCompletePanel();
    }

    public void LevelComplete()
    {
        Report("Bonkfest:LevelComplete:Next:Tap");
        Later(nameof(LoadScene), 0.25f);
    }

    public void Restart()
    {
        Board.Click();
        LoadScene();
    }

    public void RestartLevelComplete()
    {
        ReportProgress(GAProgressionStatus.Fail, "Thudfest");
        LoadScene();
    }

    public void RestartLevelFail() => SchoolScenes.Load(0);

    public void NextLevel() => LoadScene();

    public void RestartWithIad() => LoadScene();

    public void RestartOnLevelFailHelpPanel() => LoadScene();

    public void OkButtonHintPanel() => LoadScene();

    public void LoadScene() => SchoolScenes.Load(1);

    public void DelayedSceneLoading() => SceneNames.Menu.Load();

    // -- pause

    public void OpenPausePanel()
    {
        Report("Bonkfest:Gameplay:Pause:Tap");
        PauseGame();
    }

    public void PauseGame()
    {
        Board.Click();
        pausePanel.Switch(true);
        isGamePaused = true;
    }

    /// <summary>
    /// Pauses the game when the player returns to the window, unless he is on his way out or a page has already stopped it.
    /// </summary>
    protected override void OnPaused(bool paused)
    {
        if (!paused && !isLeaving && Time.Scale > 0 && pauseButton!.ActiveInScene && !Session.WasInterrupted)
            PauseGame();
    }

    public void ClosePausePanel() => Resume("Bonkfest:Gameplay:Resume:Tap");

    public void Resume(string tapped)
    {
        Board.Click();
        isGamePaused = false;
        Report(tapped);
        TurnPausePanelOff();
    }

    public void TurnPausePanelOff() => pausePanel.Switch(false);

    // -- caught

    public void ReviveKid()
    {
        if (isLeaving)
            return;
        if (SchoolAds.HasRewarded)
        {
            Report("Bonkfest:Gameplay:Revive:rAdLoaded", "Bonkfest:Gameplay:Revive:rAdShow");
            SchoolAds.Rewarded("ReviveScreen", Revive, mayWait: true);
            return;
        }
        Report("Bonkfest:Gameplay:Revive:rAdNotLoaded");
        SchoolAds.LoadRewarded();
        Toast.current?.Show("Ad Not Loaded", 0.5f);
    }

    public void Revive()
    {
        if (!isLeaving)
            Teacher.fieldOfView.LevelFailed();
    }

    public void NoThanksRevivePanel()
    {
        if (!Leaves())
            return;
        PrefManagerVovAvuMode.IsLevelFailed = PrefManagerVovAvuMode.ShouldShowChapterPanel = true;
        Report("Bonkfest:Gameplay:Revive:NoThanks:Tap");
        Rhythm.Decline();
        revivePanelNoThanks!.IsUsable = revivePanelReviveButton!.IsUsable = false;
        reviveScript!.Stop(reviveScript.timerCoroutine);
        Later(nameof(DelayedSceneLoading), 0.25f);
    }

    /// <summary>Restarts the same level, without a page in between.</summary>
    public void TryAgain()
    {
        if (!Leaves())
            return;
        EndPlay();
        PrefManagerVovAvuMode.ShouldShowChapterPanel = false;
        LoadScene();
    }

    public void ToggleReviveScreen(bool state) => reviveScreen.Switch(state);

    public void EnableFailCamera() => failCamera.Switch(true);

    public void DisableFailCamera() => failCamera.Switch(false);

    public void EnableLevelCompleteCutscene() => levelCompleteCutscene.Switch(true);

    public void ToggleHintAndPause(bool state) => pauseButton.Switch(state);
}
