/// <summary>A chapter's button. It is locked until three ads have been watched, and doesn't work until the chapter is downloaded.</summary>
public class EpisodeManager : Component
{
    /// <summary>Raised when an ad for any chapter has been watched.</summary>
    public static event BasicCallBack? onRadCompleteForEpUnlock;

    public int epNum;

    /// <summary>True if the chapter was never locked.</summary>
    public bool isFree;

    [Required]
    public SceneObject chapName = null!,
        chapLockImg = null!,
        unlockByRadBtn = null!,
        downloadBtn = null!;

    /// <summary>Shows how many ads the player still has to watch to unlock the chapter.</summary>
    [Required]
    public Label chapRadText = null!;

    [Required]
    public TrailerPanel watchTrailerPopup = null!;

    [Required]
    public Button selectEpisodeBtnOnMe = null!;

    /// <summary>
    /// Looked up again by `epNum` at each use, so `epNum` must name a chapter that has metadata;
    /// otherwise the first member read from the result fails.
    /// </summary>
    public EpisodeMeta myMeta => EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(epNum)!;

    /// <summary>
    /// Any one of the three is enough, so a free chapter counts as open even if no unlock was ever
    /// saved for it.
    /// </summary>
    bool IsOpen => isFree || Constant.allEpisodesUnlocked || PreferenceManager.getEPUnlocked(epNum);

    protected override void OnEnabled()
    {
        // The button hears no events while it is disabled, so it first catches up with whatever
        // was unlocked or downloaded in the meantime.
        CheckEpisodeLockedStatus();
        ChapterLocks.Opened += OnOpened;
        DLCHandler.onDownloadCompleteEvent += CheckEpisodeDownloadStatusUpdated;
    }

    protected override void OnDisabled()
    {
        // Must mirror `OnEnabled`. Otherwise a hidden button would still be called, and each time
        // it is shown again would add one more handler.
        ChapterLocks.Opened -= OnOpened;
        DLCHandler.onDownloadCompleteEvent -= CheckEpisodeDownloadStatusUpdated;
    }

    /// <summary>
    /// The number is ignored: each button rereads its own state, which changes nothing if another
    /// chapter was opened.
    /// </summary>
    void OnOpened(int chapter) => CheckEpisodeLockedStatus();

    public void CheckEpisodeLockedStatus()
    {
        if (IsOpen)
            UnlockEpisode();
        else
            LockEpisode();
    }

    public void LockEpisode()
    {
        selectEpisodeBtnOnMe.IsUsable = false;
        chapName.Active = false;
        downloadBtn.Active = false;
        chapLockImg.Active = true;
        unlockByRadBtn.Active = myMeta.canUnlockByRads;
        chapRadText.Text = PreferenceManager.GetEpRadCount(epNum).ToString();
    }

    /// <summary>
    /// Removes only the lock. Whether the name or the download button takes its place depends on
    /// the download check that follows.
    /// </summary>
    public void UnlockEpisode()
    {
        chapLockImg.Active = false;
        unlockByRadBtn.Active = false;
        CheckEpisodeDownloadStatus();
    }

    public void CheckEpisodeDownloadStatus()
    {
        // A chapter that isn't DLC counts as present without a look at the saved download status.
        var isHere = !myMeta.isDLC || PreferenceManager.GetChapterDownloadedStatus(epNum);
        selectEpisodeBtnOnMe.IsUsable = isHere;
        chapName.Active = isHere;
        downloadBtn.Active = !isHere;
    }

    /// <summary>Called when any chapter has been downloaded, whether this one or another.</summary>
    public void CheckEpisodeDownloadStatusUpdated()
    {
        // Without this test, a finished download would make the button of a chapter that is still
        // locked usable.
        if (IsOpen)
            CheckEpisodeDownloadStatus();
    }

    // -- unlocking

    public void ShowRadToUnlockEpisode()
    {
        Tell("Tap");
        if (!Economy.IsAdReady)
            Economy.Say("Rewarded video not available!");
        Economy.ShowAd("ChapterUnlock", Reward, OnAdShown, OnAdNotShown);
    }

    public void OnAdShown()
    {
        Tell("UnlockByRad");
        unlockByRadBtn.Get<RadAvailableCheck>()?.CheckRadAvaile();
    }

    public void OnAdNotShown() => Tell("radNotLoaded");

    public void Reward()
    {
        Tell("RadDisplayed");
        PreferenceManager.DeductEpRadCount(epNum);
        // Reads the count after the deduction: if 2 are left, the chapter stays locked and the
        // label shows 2; at 0 it opens.
        if (PreferenceManager.GetEpRadCount(epNum) <= 0)
        {
            Economy.Say("New chapter: " + myMeta.epName);
            Tell("UnlockedSuccessfully");
            ChapterLocks.Open(epNum, ChapterLocks.ByAds);
        }
        // Comes after `Open`, so that a new unlock is seen here. If ads are still missing, this is
        // what puts the lower count on the label.
        CheckEpisodeLockedStatus();
        onRadCompleteForEpUnlock?.Invoke();
    }

    // -- download and trailer

    public void DowloadChapterContent()
    {
        if (DLCHandler.Instance is not { } downloads)
            return;
        // An existing popup is shown again instead of starting another download, and this works
        // even without internet.
        if (downloads.DownloadPopu.Exists())
            downloads.DownloadPopu.Get<DownloadingPopup>()!.ShowDownloadingPopup();
        else if (!Constant.IsInternetReacheable)
            Toast.current?.Show("Internet not available", 2);
        else
        {
            Constant.LogDesignEvent("DLC:Start:Chapter" + epNum);
            Constant.DLCDownloadingChapterNo = epNum;
            downloads.LoadAssets(epNum);
        }
    }

    public void ViewEpisodeTrailer()
    {
        // The panel uses both values when the player answers, the number for its log and the
        // address for the page, so they are set before it appears.
        watchTrailerPopup.epNum = epNum;
        watchTrailerPopup.epTrailerUrl = myMeta.epTrailerUrl;
        Tell("ViewEpisodeTrailer:Tap");
        watchTrailerPopup.Object.Active = true;
    }

    void Tell(string what) => Constant.LogDesignEvent($"MainMenu:LevelScreen:Episode{epNum}:{what}");
}
