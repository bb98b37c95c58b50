/// <summary>The career screen, where the player chooses a chapter and a level. On the very first run it tells the story instead.</summary>
public class LevelSelectionScreen : Component
{
    /// <summary>The highest level that was chosen here.</summary>
    public int CurrIndex;

    /// <summary>Covers the screen once a level is chosen.</summary>
    [Required]
    public SceneObject objectiveScreen = null!;

    [Required]
    public SceneObject selectionCanvas = null!;

    /// <summary>Shown while no chapter is open.</summary>
    [Required]
    public SceneObject episodeSelectionPanel = null!;

    /// <summary>Has a child for each chapter, in order.</summary>
    [Required]
    public SceneObject levelSelectionPanel = null!;

    [Required]
    public LevelScreenUIHandler chapters = null!;

    static bool IsFirstRun => PreferenceManager.GetIsGamePlayedFirstTime();

    protected override void OnWake()
    {
        // The menu sets this too. But until the story has been told, an online match leads to this screen and not to the menu.
        CentralVariables.GAME_TYPE = CentralVariables.gType.single;
        if (IsFirstRun)
            TellStory();
        if (PreferenceManager.getIsOldValuesCopy() == 0)
        {
            // Takes over the progress from earlier versions, but keeps the levels that have already been unlocked in this one.
            var opened = Math.Max(PreferenceManager.getLevelLockingIndex(), PreferenceManager.getLevelLockingIndexEP(1));
            PreferenceManager.setLevelLockingIndexEP(1, opened);
            PreferenceManager.setIsOldValuesCopy(1);
        }
        ChapterLocks.KeepOldProgress();
    }

    /// <summary>Opens the chapter that was played last, or the newly won one if that chapter is finished.</summary>
    protected override void OnStart()
    {
        if (IsFirstRun)
            return;
        var last = Constant.CurrLevel > 0 ? Constant.currentEpisode : PreferenceManager.getLastPlayedEP();
        var newest = PreferenceManager.NewChapter;
        if (newest > 0 && ChapterLocks.LevelsPassed(last) == EpisodeMetaManager.instance!.GetLevels(last)!.Count)
            last = newest;
        SelectEpisode(chapters.CanOpen(last) ? last : 1);
        chapters.ScrollTo(newest > 0 ? newest : Constant.currentEpisode);
    }

    void TellStory()
    {
        selectionCanvas.Active = false;
        Logger.Log("StoryboardPrefTrue");
        Resources.Clone("Popups/StoryBoard");
        PreferenceManager.CoinsBalance = PreferenceManager.StarsInPrefs = 0;
        Constant.currentEpisode = 1;
    }

    public void GameplayAfterStoryBoard()
    {
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        Constant.currentEpisode = 1;
        SelectLevelIndex(1);
    }

    // -- chapters

    public void SelectEpisode(int index)
    {
        Constant.currentEpisode = index;
        if (PreferenceManager.NewChapter == index)
            PreferenceManager.NewChapter = 0;
        EpisodeIndexRegister(index);
        Show(index);
    }

    public void ShowChapterList() => Show(0);

    public void OpenLastChapter() => SelectEpisode(Constant.currentEpisode);

    public void EpisodeIndexRegister(int index) => PreferenceManager.SetLastEpisodePlayed(index);

    /// <param name="chapter">The number of the open chapter; 0 if none is open.</param>
    void Show(int chapter)
    {
        for (var i = 0; i < levelSelectionPanel.ChildCount; i++)
            levelSelectionPanel.Child(i).Active = i == chapter - 1;
        levelSelectionPanel.Active = chapter > 0;
        episodeSelectionPanel.Active = chapter == 0;
        chapters.ShowOpen(chapter);
    }

    // -- levels

    public void SelectLevelIndex(int index)
    {
        if (index > PreferenceManager.getLevelLockingIndexEP(Constant.currentEpisode))
            return;
        Constant.CurrLevel = index;
        PreferenceManager.setCurrentLevel(index);
        CurrIndex = Math.Max(CurrIndex, index);
        RecommendedItemsPanelManipulation();
        ShowSecondInterstitialAfterDelay();
    }

    public void RecommendedItemsPanelManipulation()
    {
        objectiveScreen.Active = true;
        selectionCanvas.Active = false;
    }

    /// <summary>Loads the level, after an ad if one is due and ready.</summary>
    public void ShowSecondInterstitialAfterDelay()
    {
        var isDue = AdmobAdsManagerForSecondInter.isMainMenu && PreferenceManager.GetAdsStatus() && Rhythm.HasRoomFor(Unasked.Ad);
        if (isDue && AdmobAdsManagerForSecondInter.instance is { IsInterstitialAdReady_scnd: true })
            Later(nameof(ShowSecondInterstitial), 2);
        else
            SceneNames.LoadingScene.Load();
    }

    public void ShowSecondInterstitial()
    {
        Constant.dontShowAppOpenAd = true;
        AdmobAdsManagerForSecondInter.instance!.ShowInterstitial_scnd(() => Later(nameof(LoadSceneAfterSecondInterstitial), 1));
    }

    public void LoadSceneAfterSecondInterstitial() => SceneNames.LoadingScene.Load();

    // -- going back

    public void GoBack()
    {
        if (episodeSelectionPanel.Active)
            GoToMainMenu();
        else
            ShowChapterList();
    }

    public void GoToMainMenu() => SceneNames.IntermediateToMenu.Load();
}
