/// <summary>Says that a chapter couldn't be loaded, and offers to try again.</summary>
public class DownloadFailedPopup : Component
{
    [Required]
    public Button retryBtn = null!;

    /// <summary>Blames the connection, unless something else went wrong.</summary>
    [Required]
    public Label reason = null!;

    /// <summary>Spins while the next attempt starts.</summary>
    [Required]
    public SceneObject retryLoadingImage = null!;

    /// <summary>
    /// The text changes only when the downloader reports damage or lack of room. Damage is checked
    /// first, so it wins if both are set. Otherwise the label keeps the text it already has.
    /// </summary>
    protected override void OnStart()
    {
        retryBtn.IsUsable = true;
        if (DLCHandler.Instance is { downloader.CameDamaged: true })
            reason.Text = "This chapter is damaged, so it can't be opened. Please try again later.";
        else if (DLCHandler.Instance is { downloader.HasNoRoom: true })
            reason.Text = "The chapter arrived, but there's no room for it on your disk. Make some and try again.";
        MainMenu.Instance?.haltingPopup = Object;
        Constant.LogDesignEvent("DLC:DownloadingFailedPopup:Show");
    }

    public void CloseButtonPressed()
    {
        Constant.LogDesignEvent("DLC:DownloadingFailedPopup:Close");
        DestroyPopup();
        // Closing leaves the handler's failure flag set, so GoOnDownloading starts nothing until
        // LoadAssets clears it.
        DLCHandler.GiveUpOnChapter();
    }

    public void RetryPressed()
    {
        if (!Constant.isInternetReachable)
        {
            Toast.current?.Show("Internet not available", 2);
            return;
        }
        Constant.LogDesignEvent($"DLC:Retry:Chapter{Constant.DLCDownloadingChapterNo}");
        Run(Retry());
    }

    /// <summary>
    /// The button goes off first, so that presses during the two seconds can't start a second
    /// retry. The chapter number is still there because LoadAssetsDLC resets it to 0 only after a
    /// success.
    /// </summary>
    IEnumerator<Wait> Retry()
    {
        retryBtn.IsUsable = false;
        retryLoadingImage.Active = true;
        yield return Wait.Seconds(2);
        DLCHandler.Instance!.LoadAssets(Constant.DLCDownloadingChapterNo);
        DestroyPopup();
    }

    public void DestroyPopup() => Object.Destroy();
}
