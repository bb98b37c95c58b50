/// <summary>A special level's button. Only ads open the level early, and its picture stays secret until the level is won.</summary>
public class SpecialLevelScreen : LevelTile
{
    public int unlockByRadsCount = 1;

    /// <summary>Shown once the level is passed.</summary>
    [Required]
    public SceneObject hiddenObj = null!;

    protected override void OnEnabled()
    {
        if (index_ > Newest && AdsLeft <= 0)
            AdsLeft = unlockByRadsCount;
        hiddenObj.Active = index_ <= ChapterLocks.LevelsPassed(epIndex);
        Show(canBeOpened: IsNext && index_ > 1);
    }

    public void WatchRadToUnlockLevel()
    {
        if (AdsLeft > 0)
            Economy.ShowAd("Menu_UnlockLevel", RewardAfterRad, OnAdShown, OnAdNotShown);
    }

    public void OnAdShown()
    {
        Tell("UnlockLevelByRads:Tap");
        Tell("UnlockLevelByRads:DisplayRad");
    }

    public void OnAdNotShown() => MediationHandler.Instance?.LoadRewardedVideo();

    public void RewardAfterRad() => CountAd();
}
