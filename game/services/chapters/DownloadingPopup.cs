/// <summary>Shows the progress of a download: the teacher runs along a bar until the chapter is ready.</summary>
public class DownloadingPopup : Component
{
    /// Progress is reported three times, as 25, 50 and 75 per cent, each time as soon as it lies between `Above` and `Below`.
    static readonly (float Above, float Below, int Says)[] checkpoints = [(21, 30, 25), (45, 55, 50), (70, 80, 75)];

    const float Start = -500,
        Finish = 500,
        OffScreen = 3000;

    /// The bar gets no fuller than this until the download has finished.
    const float AlmostFull = 0.96f;

    [Required]
    public Image fillerImg = null!,
        chapterIcon = null!;

    [Required]
    public Label chapterName = null!,
        header = null!;

    [Required]
    public SceneObject okBtn = null!,
        CrossButton = null!,
        CancelPopup = null!;

    [Required]
    public Rect teacher = null!,
        DownloadingOverlayRect = null!;

    public Picture? completeBar,
        failedBar;

    /// <summary>Half the bar's width, because the running teacher's position is measured from the bar's centre.</summary>
    public float offset;

    float targetPos = Start,
        speed = 1;
    string name = "";
    int progressCheckpoints,
        chapterNo;

    public bool isHidden { get; private set; }

    public void InitPopup(int chapterNum, string chapterName, Picture? icon)
    {
        chapterNo = chapterNum;
        name = chapterName;
        this.chapterName.Text = chapterName + "<color=white><size=20> IS LOADING...</size></color>";
        chapterIcon.Picture = icon;
    }

    protected override void OnEnabled()
    {
        Constant.LogDesignEvent("DLC:DownloadingPopup:Show");
        MainMenu.Instance?.haltingPopup = Object;
        DLCHandler.onDownloadingProgressUpdateEvent += Progressed;
        DLCHandler.onDownloadCompleteEvent += Completed;
        DLCHandler.onDownloadFailedEvent += Failed;
    }

    protected override void OnDisabled()
    {
        MainMenu.Instance?.haltingPopup = null;
        DLCHandler.onDownloadingProgressUpdateEvent -= Progressed;
        DLCHandler.onDownloadCompleteEvent -= Completed;
        DLCHandler.onDownloadFailedEvent -= Failed;
    }

    protected override void OnStart()
    {
        BackButtonHandler.Instance?.ChangeState(MenuStates.DLC_DOWNLOADING);
        fillerImg.FillAmount = 0;
    }

    protected override void OnLateFrame()
    {
        var at = teacher.AnchoredPosition;
        teacher.AnchoredPosition = at with { X = float.Lerp(at.X, targetPos, Math.Clamp(Time.Delta * speed, 0, 1)) };
    }

    protected override void OnPaused(bool paused)
    {
        if (paused)
            Tell("Downloading:HomeButtonTap");
        else
            Constant.LogDesignEvent($"DLC:Chapter{Constant.currentEpisode}:Downloading:Resume");
    }

    protected override void OnQuit()
    {
        if (CrossButton.Active)
            Tell("DownloadingCanceled:ApplicationQuit");
    }

    void Tell(string what) => Constant.LogDesignEvent($"DLC:Chapter{chapterNo}:{what}");

    // -- messages from the download

    void Progressed(float progress)
    {
        if (
            checkpoints.ElementAtOrDefault(progressCheckpoints) is var (above, below, says)
            && progress * 100 > above
            && progress * 100 < below
        )
        {
            Tell($"Downloadprogress:{says}Percent");
            progressCheckpoints++;
        }
        fillerImg.FillAmount = MathF.Min(progress + 0.09f, AlmostFull);
        targetPos = fillerImg.FillAmount * fillerImg.Get<Rect>()!.SizeDelta.X - offset;
    }

    void Completed()
    {
        targetPos = Finish;
        speed = 0.2f;
        fillerImg.Picture = completeBar;
        fillerImg.FillAmount = 1;
        chapterName.Text = name;
        Later(nameof(ShowSuccess), 3);
    }

    void ShowSuccess()
    {
        if (isHidden)
            MoveOverlay(hidden: false);
        Constant.LogDesignEvent("DLC:DownloadingPopup:ShowSuccessScreen");
        CrossButton.Active = false;
        if (CancelPopup.Active)
        {
            Tell("CancelPopup:AutoClosed");
            CancelPopup.Active = false;
        }
        header.Text = "<size=36>DOWNLOAD SUCCESSFUL!</size>";
        teacher.Object.Active = false;
        fillerImg.Object.Parent.Switch(false);
        chapterName.Object.Active = false;
        chapterIcon.Object.Parent.Switch(true);
        okBtn.Active = true;
    }

    void Failed()
    {
        fillerImg.Picture = failedBar;
        teacher.Get<RotateTween>()?.Enabled = true;
        Later(nameof(GiveWayToFailure), 2);
    }

    void GiveWayToFailure()
    {
        Resources.Clone("DLC/DownloadFailed");
        Constant.LogDesignEvent("MainMenu:DLC:DownloadingPopup:CloseDueToFail");
        Close();
    }

    // -- buttons

    public void CancelButtonPressed()
    {
        Tell("CancelPopup:Show");
        CancelPopup.Active = true;
    }

    public void DontCancelDownloading()
    {
        Tell("CancelPopup:NoPressed");
        CancelPopup.Active = false;
    }

    public void CancelDownloading()
    {
        Tell("CancelPopup:CancelDownloading");
        DLCHandler.Instance!.StopDownloading();
        Close();
        DLCHandler.GiveUpOnChapter();
    }

    public void OkButtonPressed()
    {
        Constant.LogDesignEvent("DLC:DownloadingPopup:OKTap");
        Close();
    }

    public void Close()
    {
        // Switches the popup off at once, so that it doesn't react to a download that starts in the same frame.
        Object.Active = false;
        CancelAll();
        DLCHandler.Instance!.DownloadPopu = null;
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.DLC_DOWNLOADING);
        Object.Destroy();
    }

    /// <summary>Moves the popup out of the way while the download continues. It comes back when the download has finished.</summary>
    public void HideDownloadingPopup()
    {
        DLCHandler.Instance!.KeepDownloading();
        MoveOverlay(hidden: true);
    }

    public void ShowDownloadingPopup() => MoveOverlay(hidden: false);

    void MoveOverlay(bool hidden)
    {
        isHidden = hidden;
        DownloadingOverlayRect.AnchoredPosition = new(0, hidden ? OffScreen : 0);
        // Switches the overlay off as well, because it would swallow every key press even while it is off the screen.
        DownloadingOverlayRect.Object.Active = !hidden;
        MainMenu.Instance?.haltingPopup = hidden ? null : Object;
        if (hidden)
            BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.DLC_DOWNLOADING);
        else
            BackButtonHandler.Instance?.ChangeState(MenuStates.DLC_DOWNLOADING);
    }
}
