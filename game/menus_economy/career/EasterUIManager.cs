public enum CurrentScreen
{
    EpisodeScreen,
    LevelScreen,
}

/// <summary>An egg on a locked chapter or level. It cracks with each ad, and breaks when the lock opens.</summary>
public class EasterUIManager : Component
{
    /// <summary>The number of the chapter (on the level screen, of the level) that the egg is on.</summary>
    public int myIndex;

    public CurrentScreen currentScreen;

    [Required]
    public SceneObject easterEgg = null!,
        brokenEasterEgg = null!;

    [Required]
    public Image easterEggImage = null!;

    /// <summary>The piece of shell that is flung off.</summary>
    [Required]
    public SceneObject lid = null!;

    /// <summary>Pictures of the egg: the first for when one more ad is needed, the second for two, and so on.</summary>
    public Picture[] easterEggSprites = [];

    /// True if the player has seen the egg while it still locked this chapter or level. Otherwise it breaks without a sound.
    bool wasSeenWhole;

    bool IsOpen =>
        currentScreen == CurrentScreen.EpisodeScreen
            ? Constant.allEpisodesUnlocked || PreferenceManager.getEPUnlocked(myIndex)
            : PreferenceManager.getLevelLockingIndexEP(Constant.currentEpisode) >= myIndex;

    protected override void OnEnabled()
    {
        Check();
        EpisodeManager.onRadCompleteForEpUnlock += OnRadCompleteForEpUnlock;
        LevelScreen.onRadCompleteForLevelUnlock += OnRadCompleteForLevelUnlock;
        ChapterLocks.Opened += OnOpened;
    }

    protected override void OnDisabled()
    {
        EpisodeManager.onRadCompleteForEpUnlock -= OnRadCompleteForEpUnlock;
        LevelScreen.onRadCompleteForLevelUnlock -= OnRadCompleteForLevelUnlock;
        ChapterLocks.Opened -= OnOpened;
    }

    public void OnRadCompleteForEpUnlock() => Check();

    public void OnRadCompleteForLevelUnlock() => Check();

    void OnOpened(int chapter) => Check();

    void Check()
    {
        if (!IsOpen)
        {
            if (currentScreen == CurrentScreen.EpisodeScreen)
                easterEggImage.Picture = easterEggSprites[
                    Math.Clamp(PreferenceManager.GetEpRadCount(myIndex), 1, easterEggSprites.Length) - 1
                ];
            wasSeenWhole = true;
        }
        else if (easterEgg.Active)
            Break();
    }

    void Break()
    {
        easterEgg.Active = false;
        brokenEasterEgg.Active = true;
        if (!wasSeenWhole)
            return;
        lid.Active = true;
        Sound.Play(AudioClip.Named("ice_crack"));
        Tween.Value(lid, 0, 1, Fling, new() { Ease = Ease.Linear, Then = () => lid.Active = false });
    }

    void Fling(float way)
    {
        lid.Get<Rect>()!.AnchoredPosition = new(160 * way, way * (380 - 560 * way));
        lid.LocalAngles = new(0, 0, -300 * way);
    }
}
