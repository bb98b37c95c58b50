/// <summary>Base of all level buttons.
/// Shows whether a level has been passed, is the newest or is still locked, and offers ads that open the next one early.</summary>
public abstract class LevelTile : Component
{
    /// <summary>The level, from 1, and its chapter.</summary>
    public int index_,
        epIndex;

    [Required]
    public Label unlockByRadsCountText = null!;

    [Required]
    public SceneObject unlockByRads = null!,
        lockOverlay = null!;

    /// <summary>Marks the newest level.</summary>
    [Required]
    public SceneObject selection = null!;

    /// <summary>The highest level that can be played.</summary>
    protected int Newest => PreferenceManager.getLevelLockingIndexEP(epIndex);

    protected bool IsNext => index_ == Newest + 1;

    protected int AdsLeft
    {
        get => PreferenceManager.GetRadForUnlockLevel(index_, epIndex);
        set => PreferenceManager.SetRadForUnlockLevel(index_, epIndex, value);
    }

    protected void Show(bool canBeOpened)
    {
        if (IsNext)
            TakeOverAds();
        selection.Active = index_ == Newest && index_ > ChapterLocks.LevelsPassed(epIndex);
        lockOverlay.Active = index_ > Newest && !canBeOpened;
        unlockByRads.Active = canBeOpened;
        unlockByRadsCountText.Text = AdsLeft.ToString();
    }

    /// <summary>If a win has opened a level for which he had watched some of the ads, they count for this one.</summary>
    void TakeOverAds()
    {
        for (var level = 1; level <= Newest; level++)
        {
            var left = PreferenceManager.GetRadForUnlockLevel(level, epIndex);
            if (left <= 0)
                continue;
            var meta = EpisodeMetaManager.instance!.GetSpecificLevelMeta(epIndex, level)!;
            var watched = (meta.isSpecialLevel ? meta.unlockBySpecialRadsCount : meta.unlockByRadsCount) - left;
            if (watched > 0)
                AdsLeft = Math.Max(1, AdsLeft - watched);
            PreferenceManager.SetRadForUnlockLevel(level, epIndex, 0);
        }
    }

    /// <summary>Counts a watched ad; the last one opens the level.</summary>
    protected void CountAd()
    {
        Tell("UnlockLevelByRads:DisplayedRad");
        if (!IsNext)
            return;
        unlockByRadsCountText.Text = (--AdsLeft).ToString();
        if (AdsLeft > 0)
            return;
        Tell("UnlockLevelByRads:Success");
        Open(showsAfter: 0.2f);
    }

    protected void Open(float showsAfter)
    {
        PreferenceManager.setLevelLockingIndexEP(epIndex, index_);
        unlockByRads.Active = false;
        Later(nameof(UnlockingEffect), showsAfter);
    }

    /// <summary>Refreshes all the chapter's buttons by switching them off and on.</summary>
    public void UnlockingEffect()
    {
        Object.Parent!.Active = false;
        Object.Parent.Active = true;
    }

    protected void Tell(string what) => Constant.LogDesignEvent($"Menu:{what}:Ep{epIndex}lvl{index_}");
}
