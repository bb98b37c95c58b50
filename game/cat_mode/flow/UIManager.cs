using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The screens of the cat game, from the chapter panel through play and pause to the next costume, and every exit.</summary>
public class UIManager : Component
{
    public static UIManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Components that each run one part of the screens.</summary>
    [Required]
    public PawButtons buttons = null!;

    [Required]
    public TaskStrip tasks = null!;

    [Required]
    public LessonPlan plan = null!;

    [Required]
    public LessonSteps lessons = null!;

    [Required]
    public ThingOffers offers = null!;

    [Required]
    public Dressing dressing = null!;

    [Required]
    public CatSettings settings = null!;

    /// <summary>Everything that is drawn over the picture during play.</summary>
    [Required]
    public SceneObject canvas = null!;

    [Required]
    public SceneObject chapterPanel = null!,
        shopTutorialPanel = null!,
        miniGameAdBtn = null!,
        costumeFillerPanel = null!,
        levelCompletePanel = null!,
        againButton = null!,
        pausePanel = null!;

    /// <summary>The word "Caught!", shown when the teacher has hit the cat with the bat.</summary>
    [Required]
    public SceneObject caughtOverlay = null!;

    /// <summary>The cat on the teacher's bed, shown behind the pages before and after a level.</summary>
    [Required]
    public SceneObject levelCompleteCutscene = null!;

    /// <summary>Swallows every key press and click while another scene is being loaded.</summary>
    [Required]
    public SceneObject DisableControls = null!;

    [Required]
    public Label CoinsValueInLevel = null!;

    [Required]
    public badStundent.Toast toast = null!;

    /// <summary>The dog's speech bubbles: the one during play, and the one beside the chapter panel.</summary>
    [Required]
    public badStundent.BullDogInstructions guide = null!,
        storeGuide = null!;

    public bool isLevelStarted;

    public bool isGamePaused => pausePanel.Active;

    public bool IsFilming => TheScreen.IsFilmed;

    /// <summary>True while the player controls the cat.</summary>
    public bool IsPlayed => canvas.Active && !TheScreen.IsCovered && !IsFilming && !isGamePaused;

    protected override void OnWake() => instance = this;

    protected override void OnEnabled() => TurnOffUI();

    internal void HideButtons()
    {
        canvas.Active &= !TheScreen.IsCovered;
        canvas.Get<Canvas>()?.Enabled &= !IsFilming;
    }

    /// The buttons come back only here. At the end of a scene, everybody gives the screen back, and nothing may be switched on any more.
    protected override void OnLateFrame()
    {
        canvas.Active = !TheScreen.IsCovered;
        canvas.Get<Canvas>()?.Enabled = !IsFilming;
    }

    // -- the start

    public void Begin()
    {
        Teaching.Teach(Lesson.None);
        Later(nameof(PreloadAds), 3);
        Hub.PowerupsInEnv.Active = PrefManager.IsTutorialLevel;
        if (!PrefManager.IsTutorialLevel || ConstantCat.isGameStarted && !ConstantCat.fromMenuToMini)
            PlayGame();
        else
            ShowChapterPanel();
    }

    void PreloadAds() => CatAds.StockUp();

    void ShowChapterPanel()
    {
        chapterPanel.Active = levelCompleteCutscene.Active = ConstantCat.isGameStarted = true;
        ConstantCat.fromMenuToMini = ConstantCat.IsGPBackButton = false;
        miniGameAdBtn.Active = !ArcadeTrigger.IsFree;
        if (!PrefManager.isShopTutorialShown)
            storeGuide.ShowInstructionStore("Check out some new costumes here!");
        PrefManager.isShopTutorialShown = true;
    }

    public void PlayBtnLog() => Report("MainMenu:PlayButton:Tap");

    public void PlayGame()
    {
        ConstantCat.showAppOpenAd = ConstantCat.IsGPBackButton = ConstantCat.ShowVGP = ConstantCat.isGameStarted = isLevelStarted = true;
        Admission.Use();
        ReportProgress(GAProgressionStatus.Start);
        offers.Begin();
        Board.Click();
        chapterPanel.Active = levelCompleteCutscene.Active = false;
        ScreenFade.instance!.FadeIn();
        if (ThisLevel.isCutSceneAvailable)
            plan.ShowIntroCutScene();
        else if (!dressing.ChangesCostume())
            BeginPlay();
    }

    public void BeginPlay()
    {
        plan.TutorialsAfterVideo();
        plan.ShowPageLater();
        plan.ActiveObjectAfterTutorial();
        tasks.titleCard.Active = Teaching.Now == Lesson.None;
        Board.PlayerStartingSelfTalk();
    }

    static void ReportProgress(GAProgressionStatus status) =>
        ConstantCat.LogProgressionEvent(status, "Whiskrun", "Episode1", "Mission" + PrefManager.GetCurrentLevelForProgression(), 0);

    /// <summary>Shows the buttons of play, unless something else has taken the screen.</summary>
    public void TurnOnUI() => TheScreen.GiveBack(this);

    public void TurnOffUI() => TheScreen.Take(this);

    public void ObjectiveInstructorScenerio(bool isShown)
    {
        if (isShown)
            TurnOnUI();
        else
            TurnOffUI();
    }

    // -- pause

    public void OpenPausePanel()
    {
        Report("Pause:Tap");
        PauseGame();
    }

    public void PauseGame()
    {
        Board.Click();
        pausePanel.Active = true;
    }

    /// <summary>A player who comes back to the window finds the game paused.</summary>
    protected override void OnPaused(bool paused)
    {
        if (!paused && IsPlayed && !Session.WasInterrupted)
            PauseGame();
    }

    public void ClosePausePanel()
    {
        Board.Click();
        pausePanel.Active = false;
        Report("Resume:Tap");
    }

    // -- the end

    public void LevelCompleteUIScenerio()
    {
        ReportProgress(GAProgressionStatus.Complete);
        CoinsValueInLevel.Text = LevelReward.Earn() + " Coins";
        Teaching.Teach(Lesson.None);
        Run(AfterTheLastPrank());
    }

    bool IsBusy => TheScreen.IsTakenFrom(this) || DisableControls.Active;

    IEnumerator<Wait> AfterTheLastPrank()
    {
        ConstantCat.showAppOpenAd = false;
        yield return Wait.Seconds(1.3f);
        while (IsBusy)
            yield return Wait.NextFrame;
        TurnOffUI();
        if (Hub.teacher.Active)
        {
            // Hides the things of all tasks, because the final film has its own props.
            ThisLevel.tasks.ForEach(task => task.taskRelatedItems.Switch(false));
            Teacher.Mourn(ThisLevel.finale);
            while (ThisLevel.finale.IsPlaying)
                yield return Wait.NextFrame;
        }
        if (PrefManager.IsAllCostumePurchased)
            ShowLevelCompletePanel();
        else
            costumeFillerPanel.Active = PrefManager.isFirstTimeAd = true;
    }

    public void ShowLevelCompletePanel()
    {
        if (Hub.isLevelCompleted)
            return;
        Hub.isLevelCompleted = true;
        costumeFillerPanel.Active = false;
        Later(nameof(ShowLevelCompleteWithDelay), 0.4f);
    }

    void ShowLevelCompleteWithDelay()
    {
        Board.WinAudioPlay();
        Report("LevelComplete:Show");
        ScreenFade.instance!.FadeIn();
        Hub.DisablePlayer();
        Hub.teacher.Active = Hub.DogAI.Active = false;
        ThisLevel.finale.camera?.Object.Active = false;
        againButton.Active = LevelManager.Instance!.Number > 0;
        levelCompletePanel.Active = levelCompleteCutscene.Active = true;
    }

    // -- exits

    public void LevelComplete()
    {
        Report("LevelComplete:Next:Tap");
        NextLevel();
    }

    public void NextLevel()
    {
        CatAds.Interstitial("LevelComplete:Next");
        Leave(SceneNames.GamePlayCat);
    }

    public void Restart()
    {
        Board.Click();
        RestartLevelFail();
    }

    public void RestartLevelFail() => Leave(SceneNames.GamePlayCat);

    public void RestartOnLevelFailHelpPanel() => RestartLevelFail();

    public void OkButtonHintPanel() => RestartLevelFail();

    /// <summary>Starts the level whose number is saved, without loading the scene again.</summary>
    public void loadNext() => LevelManager.Instance!.LoadLevel(PrefManager.LevelNumber);

    /// <summary>Plays the same level again. Winning has already saved the next level's number.</summary>
    public void RestartLevelComplete()
    {
        ReportProgress(GAProgressionStatus.Fail);
        PrefManager.LevelNumber = LevelManager.Instance!.Number;
        Leave(SceneNames.GamePlayCat);
    }

    public void Home() => LeaveToMenu("LevelComplete:Home");

    public void PauseHome() => LeaveToMenu("PauseScreen:Home");

    public void ChapterHome() => LeaveToMenu("MainMenu:Home");

    void LeaveToMenu(string button)
    {
        ConstantCat.IsGPBackButton = ConstantCat.ShowVGP = ConstantCat.isGameStarted = false;
        Report(button + ":Tap");
        CatAds.Interstitial(button);
        Leave(SceneNames.Menu);
    }

    /// <summary>Closes every page and lets nothing more be pressed, because another scene is about to begin.
    /// A page that was left open would stop the time for the cat's way there.</summary>
    public void EndPlay()
    {
        TurnOffUI();
        chapterPanel.Active = levelCompleteCutscene.Active = pausePanel.Active = false;
        settings.settingsPanel.Active = false;
        DisableControls.Active = true;
    }

    void Leave(SceneNames to)
    {
        DisableControls.Active = true;
        // A lesson ends when the player leaves it.
        Teaching.Teach(Lesson.None);
        to.Load();
    }
}
