using static CentralVariables;

/// <summary>Counts the seconds of the search for an opponent, then shows both players face to face.
/// If nobody comes, the bot plays.</summary>
public class ConnectingPopupTextHandling : Component
{
    const int SearchSeconds = 30,
        SecondsAlone = 8,
        TextEvery = 3,
        VersusSeconds = 5,
        SecondsToFaceTheBot = 2;

    [Required]
    public MultiplayerUIController multiplayerUIController = null!;

    [Required]
    public GameManagerMultiplayer mGameManagerMultiplayer = null!;

    [Required]
    public Label MessageText = null!,
        mtimerText = null!,
        startingTimerText = null!,
        rivalText = null!,
        errorText = null!;

    public List<string> texts = [];

    /// <summary>The two portraits. They slide into place from the reference positions.</summary>
    [Required]
    public SceneObject myImage = null!,
        OtherImage = null!,
        myImageReferencePosition = null!,
        otherImageReferencePosition = null!;

    /// <summary>The thief's portraits, one for each child.</summary>
    public Picture[] theifSprites = [];

    [Required]
    public Picture neighbourSprite = null!;

    [Required]
    public SceneObject VSText = null!,
        RetryPanel = null!;

    /// <summary>What is shown during the search, and what is shown once an opponent is found.</summary>
    [Required]
    public SceneObject searching = null!,
        found = null!;

    /// <summary>How many seconds the player has waited.</summary>
    [Fresh]
    public int mTimer;

    Picture TheThief => theifSprites[mGameManagerMultiplayer.thiefsChild];

    protected override void OnEnabled()
    {
        PhotonConnectionManager.instance!.errorText = errorText;
        StartConnecting();
    }

    public void StartConnecting()
    {
        Tutorial_Step = MP_TS.ReachRoom;
        RetryPanel.Active = false;
        Stop(nameof(TimerForConnectingPopUp));
        Run(nameof(TimerForConnectingPopUp));
    }

    IEnumerator<Wait> TimerForConnectingPopUp()
    {
        var connection = PhotonConnectionManager.instance!;
        // On a server with many players it is worth waiting longer.
        var seconds = Network.Server == null || Network.IsOnlyHere ? SecondsAlone : SearchSeconds;
        for (mTimer = 0; mTimer < seconds; mTimer++)
        {
            mtimerText.Text = mTimer.ToString();
            if (mTimer % TextEvery == 0 && mTimer / TextEvery < texts.Count)
                MessageText.Text = texts[mTimer / TextEvery];
            yield return Wait.Seconds(1);
            RetryPanel.Active = !connection.isConnecting;
        }
        mtimerText.Text = mTimer.ToString();
        yield return Wait.Seconds(1);
        PlayTheBot();
    }

    /// <summary>Called when the search has failed, or when the player doesn't want to wait for it.</summary>
    public void PlayTheBot()
    {
        Stop(nameof(TimerForConnectingPopUp));
        var connection = PhotonConnectionManager.instance!;
        connection.InternetConnectionDoubleCheck();
        if (!connection.isInternetAvailable)
        {
            multiplayerUIController.InternetNotAvailablePopup.Active = true;
            return;
        }
        Constant.LogDesignEvent("Multiplayer:Connect:MatchNotFound");
        connection.CloseRoom();
        mGameManagerMultiplayer.StartGame(isLocal: true);
    }

    public void MatchFound()
    {
        Stop(nameof(TimerForConnectingPopUp));
        Constant.LogDesignEvent("Multiplayer:MatchFound:" + GAME_MODE);
        // A human opponent wins if this player leaves, so he pays now. Against the bot, he pays only when play begins.
        if (!isLocalMultiplayer)
            EntryFee.Pay();
        Run(Versus());
    }

    IEnumerator<Wait> Versus()
    {
        var isThief = GAME_MODE == MP_MODE.Theif;
        searching.Active = false;
        found.Active = true;
        if (isLocalMultiplayer)
            rivalText.Text = "The computer";
        SlideIn(myImage, myImageReferencePosition, isThief ? TheThief : neighbourSprite);
        SlideIn(OtherImage, otherImageReferencePosition, isThief ? neighbourSprite : TheThief);
        // Mirrored for the neighbour; otherwise the two would turn their backs on each other.
        myImage.LocalScale = OtherImage.LocalScale = new(isThief ? 1 : -1, 1, 1);
        VSText.LocalScale = new(2.5f, 2.5f, 1);
        VSText.Active = true;
        yield return Wait.Seconds(0.5f);
        Tween.Scale(VSText, Vector3.One, new() { Time = 0.8f, Ease = Ease.OutBounce });
        yield return Wait.For(Run(Countdown.On(startingTimerText, isLocalMultiplayer ? SecondsToFaceTheBot : VersusSeconds)));
        multiplayerUIController.ShowGameModePopup();
    }

    /// <summary>Called once the thief has said which child he is.</summary>
    public void ShowThief() => OtherImage.Get<Image>()!.Picture = TheThief;

    static void SlideIn(SceneObject picture, SceneObject from, Picture who)
    {
        picture.Get<Rect>()!.AnchoredPosition = from.Get<Rect>()!.AnchoredPosition;
        picture.Get<Image>()!.Picture = who;
        picture.Get<ImageAnimation>()!.Enabled = true;
    }

    public void RetryBtnPressed()
    {
        Constant.LogDesignEvent("Multiplayer:Connect:Retry");
        multiplayerUIController.Connect();
        StartConnecting();
    }

    public void CancelBtnPressed() => Leave("Multiplayer:Connect:Cancel");

    public void InternetNotAvailable() => Leave("Multiplayer:Connect:InternetNotAvailable:Ok");

    /// Disconnects first; otherwise this player might still be matched with a stranger, who would then play against nobody.
    static void Leave(string told)
    {
        Constant.LogDesignEvent(told);
        PhotonConnectionManager.instance!.DisableConnection();
        SceneNames.IntermediateToMenu.Load();
    }
}
