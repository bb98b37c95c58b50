/// <summary>Downloads chapters, and hands out what they contain:
/// levels, seasonal things, materials and films.</summary>
public class DLCHandler : Component
{
    const string FilmFolder = "CinamaticVideoFolder";

    /// <summary>The name in the <see cref="Till"/> of a chapter whose download goes on while he plays.</summary>
    public const string Debt = "Chapter";

    const float Moment = 5;

    public static DLCHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Raised when a chapter is ready to be played, and when it can't be loaded.</summary>
    public static event Action? onDownloadCompleteEvent,
        onDownloadFailedEvent;

    /// <summary>Raised with how much of the chapter has arrived, from 0 to 1.</summary>
    public static event Action<float>? onDownloadingProgressUpdateEvent;

    [Required]
    public ContentDownloader downloader = null!;

    /// <summary>Where the chapters are on the server.</summary>
    public string folderPath = "",
        subFolderPath = "/1";

    /// <summary>If true, <see cref="PathOf"/> returns the folder without the file name.</summary>
    public bool isLoadScene;

    public ChapterBundleData[] chaptersData = [];

    /// The bundles of all chapters loaded in this run, by chapter number.
    readonly Dictionary<int, Bundle> bundles = [];

    string askedIn = "";

    bool hasFailed;

    public ChapterBundleData? currentDownloadingChapter { get; private set; }

    /// <summary>The popup of the current download, which carries a <see cref="DownloadingPopup"/>.</summary>
    public SceneObject? DownloadPopu
    {
        get => field.Exists() ? field : null;
        set;
    }

    /// <summary>The object that <see cref="FetchGameObject"/> found last.</summary>
    public SceneObject? fetchedGameObject { get; private set; }

    Bundle? assetBundle => bundles.GetValueOrDefault(Constant.currentEpisode);

    protected override void OnWake()
    {
        if (Instance == null)
            Instance = this;
        else
            Object.Destroy();
    }

    protected override void OnStart() => Every(nameof(GoOnDownloading), Moment, Moment);

    /// <summary>Begins a download again that he plays on during, if another chapter or a closed window has interrupted it.</summary>
    public void GoOnDownloading()
    {
        if (currentDownloadingChapter != null || DownloadPopu != null || hasFailed || !Device.IsOnline)
            return;
        if (!int.TryParse(Till.Owes(Debt), out var owed) || GetChapterBundleName(owed) is not { } chapter)
            return;
        // Nobody has asked for it just now, so it shows no page if it fails.
        askedIn = "";
        Constant.DLCDownloadingChapterNo = owed;
        currentDownloadingChapter = chapter;
        downloader.Run(LoadAssetsDLC(chapter));
    }

    /// <summary>Called when he plays on during the current download.</summary>
    public void KeepDownloading()
    {
        if (currentDownloadingChapter is { } chapter)
            Till.Keep(Debt, chapter.index.ToString());
    }

    public bool isCurrentChapterFromDLC(int currEp)
    {
        if (Array.Find(chaptersData, chapter => chapter.index == currEp) is not { } found)
            return false;
        Constant.isVideoBaseChapter = found.isVideoBaseChapter;
        return true;
    }

    public bool IsCurrentChapterLoaded(int epNum) => Constant.DLCEpisodeLoadedAssets.Contains(epNum);

    public ChapterBundleData? GetChapterBundleName(int chapterNo) => Array.FindLast(chaptersData, chapter => chapter.index == chapterNo);

    public string PathOf(ChapterBundleData chapter) =>
        $"{folderPath}Android{subFolderPath}" + (isLoadScene ? "" : $"/{chapter.assetName}ANDROID.bundle");

    // -- loading

    /// <summary>Starts loading a chapter, and cancels any other load.
    /// The first time, a popup shows the progress.</summary>
    public void LoadAssets(int chapterNo)
    {
        Logger.Log("Load DLC assets called: " + chapterNo);
        if (GetChapterBundleName(chapterNo) is not { } chapter)
        {
            Logger.LogError("DLC Prefabs Assets Name Error");
            return;
        }
        DownloadPopu?.Get<DownloadingPopup>()!.Close();
        if (!PreferenceManager.GetChapterDownloadedStatus(chapterNo))
        {
            DownloadPopu = Resources.Clone("DLC/DownloadingPopup")!;
            Logger.Log("Downloading popup Instantiated");
            DownloadPopu.Get<DownloadingPopup>()!.InitPopup(chapter.index, chapter.chapterName, chapter.icon);
        }
        askedIn = Scenes.Active;
        hasFailed = false;
        Constant.DLCDownloadingChapterNo = chapterNo;
        if (currentDownloadingChapter == chapter)
            return;
        StopDownloading();
        currentDownloadingChapter = chapter;
        downloader.Run(LoadAssetsDLC(chapter));
    }

    IEnumerator<Wait> LoadAssetsDLC(ChapterBundleData chapter)
    {
        Logger.Log("DLC Asset Getting Download");
        yield return Wait.For(downloader.Run(downloader.GetDownloadURL(PathOf(chapter))));
        currentDownloadingChapter = null;
        if (downloader.freshlydownloadedBundle is not { } bundle)
            yield break;

        bundles[chapter.index] = bundle;
        var wasThere = PreferenceManager.GetChapterDownloadedStatus(chapter.index);
        Constant.LogDesignEvent($"DLC:{(wasThere ? "LoadedFromCache" : "Complete")}:Chapter{chapter.index}");
        PreferenceManager.SetChapterDownloadedStatus(chapter.index, 1);
        if (!IsCurrentChapterLoaded(chapter.index))
            Constant.DLCEpisodeLoadedAssets.Add(chapter.index);
        onDownloadCompleteEvent.Raise();
        Constant.DLCDownloadingChapterNo = 0;
        if (Till.Owes(Debt) != chapter.index.ToString())
            yield break;
        Till.Used(Debt);
        if (DownloadPopu == null)
            Economy.Say($"{chapter.chapterName} has arrived!");
    }

    public void StopDownloading()
    {
        downloader.Abandon();
        currentDownloadingChapter = null;
    }

    /// <summary>Sends an event, but only about a chapter's first download.</summary>
    public void SendDlcLogs(string msg)
    {
        if (!PreferenceManager.GetChapterDownloadedStatus(Constant.DLCDownloadingChapterNo))
            Constant.LogDesignEvent(msg);
    }

    public void DownloadingProgress(float progress) => onDownloadingProgressUpdateEvent?.Invoke(progress);

    public void DownloadingFailed()
    {
        hasFailed = true;
        // A chapter that has been downloaded before shows no popup, so nothing else would offer another try.
        if (DownloadPopu == null && Scenes.Active == askedIn)
            Resources.Clone("DLC/DownloadFailed");
        onDownloadFailedEvent.Raise();
    }

    /// <summary>Takes the player to the menu if the loading screen is waiting for a chapter that he has given up on.</summary>
    public static void GiveUpOnChapter()
    {
        Till.Used(Debt);
        if (SceneNames.LoadingScene.IsActive())
            LeaveForMenu();
    }

    static void LeaveForMenu()
    {
        World.Find<Gloomhall_5.LoadingScreen>()?.Object.Destroy();
        SceneNames.IntermediateToMenu.Load();
    }

    // -- what the current chapter holds

    /// <summary>Hands a level's template to the level spawner, in the next frame.</summary>
    public void GetLevel(string name) => Run(HandOver(name));

    IEnumerator<Wait> HandOver(string name)
    {
        yield return Wait.NextFrame;
        if (assetBundle?.Get<SceneObject>(name) is { } template && template.Get<LevelData>() != null)
        {
            GameManager.Instance?.levelSpawner.InitLevel(template);
            yield break;
        }
        Log.Warn($"The downloaded chapter {Constant.currentEpisode} has no level \"{name}\"");
        Toast.current?.Show("This level is missing from the downloaded chapter.", 2);
        LeaveForMenu();
    }

    public void FetchGameObject(string name) => fetchedGameObject = assetBundle?.Get<SceneObject>(name);

    public IEnumerator<Wait> LoadEnvPrefab(string prefabName, Vector3 position, Quaternion rotation)
    {
        if (assetBundle?.Get<SceneObject>(prefabName)?.Clone(null, position, rotation) == null)
            Log.Warn($"The downloaded chapter {Constant.currentEpisode} has no \"{prefabName}\" for its season");
        yield break;
    }

    public Material? GetMaterialFromAssetBundle(string materialName) => assetBundle?.Get<Material>(materialName);

    /// <param name="cinematic">"Start", "Success" or "Fail".</param>
    public Video? LoadCinematic(string cinematic) =>
        assetBundle?.Get<Video>($"Ep{Constant.currentEpisode}Lvl{Constant.CurrLevel}{cinematic}");

    /// <summary>Saves a film of the chapter to the file from which <see cref="DLCWithVideo"/> plays it.</summary>
    public void GetSaveVideo(string LevelName)
    {
        Constant.VideoFolder = FilmFolder;
        if (assetBundle?.Get<byte[]>(LevelName) is not { } film || !DataFolder.CanWrite)
            return;
        try
        {
            WholeFile.Write(FilmFile(LevelName), film);
            Logger.Log(FilmFile(LevelName));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The film {LevelName} can't be kept, so the level goes without it: {e.Message}");
        }
    }

    public static string FilmFile(string name) => DataFolder.File(FilmFolder, name + ".mp4");

    /// <summary>Does nothing: the bundle stays loaded, because the level takes its last film from it at the very end.</summary>
    public void ReleaseAssetBundleMemory() { }
}
