/*
 * Turning the menu's object on pauses the game: OnEnabled silences the speakers and the sound,
 * holds time at 0, takes the controls and hides the item names and parts of the scene. OnDisabled
 * undoes only the speech and sound pauses. OnResumePressed therefore brings back the names and the
 * scene itself before it turns the object off. Retry and Home don't restore them, because they
 * load another scene.
 */
using static InLevel;

/// <summary>The pause menu. While it is shown, the whole house stands still and is silent.</summary>
public class PauseScreen : Component
{
    [Required]
    public SceneObject waitBG = null!;

    public SceneObject? ObjectiveScreen;
    public MediationHandler? mediationHandler;

    /// <summary>Everybody who can speak.</summary>
    [Fresh]
    public List<Speech> salsa3dReferences = [];

    static HUD Screen => Hub.mhud;
    static SceneObject? LessonsScreen => Gloomhall_5.TutorialsHandler.instance?.tutorialsHUD;

    protected override void OnStart() => mediationHandler = World.Find<MediationHandler>();

    protected override void OnEnabled()
    {
        Screen.CoverCan();
        // Collected anew at each opening; OnDisabled resumes the speakers in this same list.
        salsa3dReferences = World.FindAll<Speech>();
        foreach (var speaker in salsa3dReferences)
            speaker.Pause();
        Click();
        Sound.IsPaused = true;
        ShowItemNames(false);
        Time.Hold(this, 0);
        Controls.Take(this, Control.All);
        ShowScene(false);
    }

    /// <summary>Turns the sound back on, whichever way the player leaves the menu.</summary>
    protected override void OnDisabled()
    {
        // Anyone who was silent before the pause stays silent.
        foreach (var speaker in salsa3dReferences)
            if (speaker.Exists())
                speaker.Resume();
        Sound.IsPaused = false;
    }

    /// <summary>Shows or hides the name labels above things the player can take.</summary>
    static void ShowItemNames(bool on)
    {
        // Looks the labels up on each call, and hands wayPointMovement the same fresh set that is
        // switched here.
        var names = World.AllWithTag("CollectableCanvas");
        Hub.wayPointMovement.CollectCanvases = [.. names];
        foreach (var name in names)
            if (name.Get<Canvas>() is { } canvas)
                canvas.Enabled = on;
    }

    /// <summary>
    /// Covers the neighbour's second camera, her sound source and the HUD's, and the lessons'
    /// screen. A missing sound source is skipped.
    /// </summary>
    void ShowScene(bool on)
    {
        Hub.neighbourController.secondaryCamera.Switch(on);
        if (Hub.neighbourController.Get<AudioSource>() is { } hers)
            hers.Enabled = on;
        if (Screen.Get<AudioSource>() is { } own)
            own.Enabled = on;
        LessonsScreen.Switch(on);
    }

    static void Click() => SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);

    // -- the three ways out

    public void OnResumePressed()
    {
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.PAUSE_MENU);
        ShowItemNames(true);
        ShowScene(true);
        Object.Active = false;
        // Counterpart of the CoverCan call made when the menu opened.
        Screen.OfferCanIfTired();
        Click();
    }

    /// <summary>
    /// Goes to IntermediateToMenu in the events game and to LoadingScene otherwise. The events flag
    /// stays as it is, so the mode survives a retry.
    /// </summary>
    public void OnRetryPressed()
    {
        Screen.DisableBooster();
        Click();
        mediationHandler?.ShowAd();
        Constant.FirebaseLevelProgressionEvent(LevelProgressionStatus.level_retry, Constant.currentEpisode, Economy.LevelName);
        ObjectiveScreen.Switch(true);
        waitBG.Switch(true);
        Object.Active = false;
        // Comes before the load, while this level's inventory is still there.
        Hub.inventoryManager.CheckForPersistentItemsOnLevelEnd();
        (Constant.isEventsBasedGame ? SceneNames.IntermediateToMenu : SceneNames.LoadingScene).Load();
        mediationHandler?.CloseCrossPromotion();
    }

    public void OnHomePressed()
    {
        Screen.DisableBooster();
        Click();
        if (PreferenceManager.GetAdsStatus())
            mediationHandler?.ShowAd();
        waitBG.Switch(true);
        Constant.LogDesignEvent("PauseScreen:HomePressed");
        Hub.inventoryManager.CheckForPersistentItemsOnLevelEnd();
        // Waits in real time because the menu stays open and holds game time at 0, where a second
        // of game time would not pass.
        Later(nameof(LoadMenu), 1, inRealTime: true);
    }

    public void LoadMenu()
    {
        // Otherwise the next scene would be another flag hunt, not the menu.
        Constant.isEventsBasedGame = false;
        SceneNames.IntermediateToMenu.Load();
    }

    public void LoadGamePlay()
    {
        // Lifts the sound pause itself, without relying on OnDisabled having run before the load.
        Sound.IsPaused = false;
        SceneNames.GamePlay_OptimizeEnv.Load();
    }
}
