/// <summary>Loads a chapter's bundle: from the server if its copy is different, otherwise from the disk.</summary>
/// <remarks>Whatever goes wrong with the server, a copy on the disk can still be played.</remarks>
public class ContentDownloader : Component
{
    const float ReportsEvery = 0.5f;

    public bool DebugMode;

    Download? running;

    /// <summary>The bundle from the last load; null if it failed.</summary>
    public Bundle? freshlydownloadedBundle { get; private set; }

    /// <summary>Why a downloaded chapter can't be used: it is damaged, or the disk has no room for it.</summary>
    public bool CameDamaged { get; private set; }
    public bool HasNoRoom { get; private set; }

    public bool isCurrentAssetDownloaded => freshlydownloadedBundle != null;

    /// <summary>Loads one chapter. It always ends either with the bundle or with a message that the load failed.</summary>
    /// <param name="child">The chapter's path on the server. The keys under which the chapter's state is saved begin with it, too.</param>
    public IEnumerator<Wait> GetDownloadURL(string child)
    {
        freshlydownloadedBundle = null;
        CameDamaged = HasNoRoom = false;
        if (!Constant.isInternetReachable)
        {
            yield return Wait.For(Run(Offline(child)));
            if (isCurrentAssetDownloaded || !CanFetchAgain(child))
                yield break;
        }

        yield return Await(Downloads.Find(child));
        var (stored, problem) = (running!.Found, running.Error);
        var serverTime = stored?.Updated.ToFileTimeUtc().ToString();
        DebugLog("Server Time: " + serverTime);
        DebugLog("Local Time: " + UpdateTime(child).Value);
        if (serverTime == UpdateTime(child).Value)
            yield return Await(Downloads.Load(child));
        if (stored != null && !isCurrentAssetDownloaded)
        {
            yield return Wait.For(Run(DownloadContent(child, stored.Address, serverTime!)));
            problem = running.Error;
            CameDamaged = running.IsDamaged;
            HasNoRoom = running.HasNoRoom;
        }
        if (isCurrentAssetDownloaded)
            yield break;

        Log.Warn($"{child} can't be downloaded: {problem}");
        yield return Await(Downloads.Load(child));
        if (isCurrentAssetDownloaded)
            yield break;
        Toast.current?.Show("Downloading failed. Please try again later.", 1.5f);
        NoInternet();
    }

    IEnumerator<Wait> Offline(string child)
    {
        if (Link(child).Value != "")
        {
            Constant.LogDesignEvent("DLC:LoadedFromCache:Chapter" + Constant.DLCDownloadingChapterNo);
            yield return Await(Downloads.Load(child));
        }
        if (isCurrentAssetDownloaded || CanFetchAgain(child))
            yield break;
        Toast.current?.Show("Internet is not available", 2);
        DLCHandler.Instance!.DownloadingFailed();
    }

    /// <summary>Whether a chapter that he has had before can come from the game's own server, which needs no connection.
    /// After an update of the game, the copy on his disk may no longer be readable.</summary>
    static bool CanFetchAgain(string child) => Server.IsOwn && Link(child).Value != "";

    IEnumerator<Wait> DownloadContent(string child, string pathURL, string serverTime)
    {
        Logger.Log("action: " + pathURL);
        yield return Await(Downloads.Fetch(child, pathURL), reports: true);
        if (!isCurrentAssetDownloaded)
            yield break;

        // The time of the server's copy is saved only now. Otherwise, after an interrupted update, the old copy would count as new.
        var time = UpdateTime(child);
        if (time.Value != serverTime)
        {
            Version(child).Add(1);
            DebugLog("New Update " + Version(child).Value);
        }
        time.Value = serverTime;
        var link = Link(child);
        link.Value = pathURL;
    }

    Wait Await(Download download, bool reports = false) => Wait.For(Run(Follow(running = download, reports)));

    IEnumerator<Wait> Follow(Download download, bool reports)
    {
        var reportAt = Time.RealNow;
        for (download.Advance(); !download.IsDone; download.Advance())
        {
            if (reports && Time.RealNow >= reportAt)
            {
                reportAt += ReportsEvery;
                Logger.Log("Progress: " + download.Progress);
                DLCHandler.Instance!.DownloadingProgress(download.Progress);
            }
            yield return Wait.NextFrame;
        }
        freshlydownloadedBundle = download.Error == null ? download.Bundle : null;
    }

    /// <summary>Cancels the current load, however far it has got.</summary>
    public void Abandon()
    {
        StopAll();
        running?.Dispose();
    }

    protected override void OnDestroyed() => running?.Dispose();

    /// <summary>Cancels the download if the connection is gone. Without this call, it fails when it asks for its next piece.</summary>
    public void InternetChecker()
    {
        DebugLog(Constant.isInternetReachable ? "InternetChecker Success" : "InternetChecker fail");
        if (Constant.isInternetReachable)
            return;
        DLCHandler.Instance!.StopDownloading();
        NoInternet();
    }

    public void NoInternet()
    {
        DLCHandler.Instance!.SendDlcLogs($"DLC:Fail:Chapter{Constant.DLCDownloadingChapterNo}:InternetNotAvailable");
        DLCHandler.Instance!.DownloadingFailed();
    }

    /// <summary>Restarts the scene, and with it the loading of the chapter, if there is a connection now.</summary>
    public void retryButton()
    {
        DebugLog(Constant.isInternetReachable ? "retrybutton Success" : "retrybutton fail");
        InternetCheckAction(() => Scenes.Load(Scenes.Active), NoInternet);
    }

    public void InternetCheckAction(Action? isConnectionAction, Action? isNotConnectionAction) =>
        (Constant.isInternetReachable ? isConnectionAction : isNotConnectionAction)?.Invoke();

    public void DebugLog(string log)
    {
        if (DebugMode)
            Logger.Log(log);
    }

    static SavedText Link(string child) => new(child + "_link");

    static SavedText UpdateTime(string child) => new(child + "_update_time");

    static SavedNumber Version(string child) => new(child + "_update_version");
}
