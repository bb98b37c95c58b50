/// <summary>Hands out what a downloaded chapter holds.</summary>
public class DLCHandler : Component
{
    public static DLCHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>A chapter is ready to be played, or will not come.</summary>
    public static event Action? onDownloadCompleteEvent,
        onDownloadFailedEvent;

    /// <summary>How much of it has come, from 0 to 1.</summary>
    public static event Action<float>? onDownloadingProgressUpdateEvent;

    /// <summary>The popup of the download that runs, which carries a <see cref="DownloadingPopup"/>.</summary>
    public SceneObject? DownloadPopu
    {
        get => field.Exists() ? field : null;
        set;
    }

    protected override void OnWake() => Instance = this;

    public void StopDownloading() => StopAll();

    /// <summary>The loading screen would wait for ever for a chapter that the player has given up.</summary>
    public static void GiveUpOnChapter()
    {
        if (SceneNames.LoadingScene.IsActive())
            SceneNames.IntermediateToMenu.Load();
    }

    public virtual bool isCurrentChapterFromDLC(int episode) => EpisodeMetaManager.instance?.GetSpecificEpisodeMeta(episode)?.isDLC == true;

    public virtual bool IsCurrentChapterLoaded(int episode) => Constant.DLCEpisodeLoadedAssets.Contains(episode);

    /// <summary>Starts loading a chapter.</summary>
    public virtual void LoadAssets(int chapter) => Log.Warn($"Chapter {chapter} can't be downloaded yet");

    /// <summary>Loads a level's template and hands it to the level spawner.</summary>
    public virtual void GetLevel(string template) => Log.Warn($"Level {template} is not downloaded");

    public virtual Material? GetMaterialFromAssetBundle(string name) => null;

    public virtual IEnumerator<Wait> LoadEnvPrefab(string name, Vector3 position, Quaternion rotation)
    {
        yield break;
    }

    /// <summary>What was fetched last, once it is there.</summary>
    public SceneObject? fetchedGameObject;

    /// <summary>Fetches an object of the chapter.</summary>
    public virtual void FetchGameObject(string name) => fetchedGameObject = null;

    /// <summary>A film of the chapter, if it was fetched.</summary>
    public virtual Video? LoadCinematic(string name) => null;

    /// <summary>Fetches a film of the chapter ahead of its use.</summary>
    public virtual void GetSaveVideo(string name) { }

    public void ReleaseAssetBundleMemory() { }
}
