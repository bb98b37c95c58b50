using static CentralVariables;

/// <summary>Finds the player a room for two, or opens one and waits, and reports when the other player has come or gone.</summary>
public class PhotonConnectionManager : Component
{
    public const string Version = "5.3.2";
    public const int PlayersInRoom = 2;

    public static PhotonConnectionManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Raised instead of connecting if `GAME_TYPE` doesn't say that this is a match. The listener then sets it.</summary>
    public static event Action<string>? DeepLinkingOrNotEvent;

    public static string RoomNameToJoin = "";

    public bool isInternetAvailable,
        isConnecting;

    /// <summary>If true, the game connects after signing in; otherwise it only signs in.</summary>
    public bool AutoFBPhoton;

    /// <summary>True if the player has left the game to sign in. His return then doesn't count as a failure of the network.</summary>
    public bool isAppBackgroundForFacebook;

    public Label? errorText;

    public string errorMessage
    {
        get;
        set
        {
            field = value;
            errorText?.Text = value;
        }
    } = "";

    protected override void OnWake()
    {
        if (instance != null)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        if (Object.Parent == null)
            Scenes.Keep(Object);
    }

    protected override void OnEnabled()
    {
        if (instance != this)
            return;
        GAME_TYPE = gType.multi;
        Network.Disconnect();
        Network.Told += Hear;
    }

    /// Disconnects however the player leaves, so that nobody is left waiting for him.
    protected override void OnDisabled()
    {
        if (instance != this)
            return;
        Network.Told -= Hear;
        Network.Disconnect();
    }

    protected override void OnPaused(bool paused)
    {
        if (paused || isAppBackgroundForFacebook || Network.IsConnected)
            return;
        if (GAME_TYPE == gType.multi && MULTIPLAYER_TYPE != MP_TYPE.None && !SceneNames.Menu.IsActive())
            errorMessage = "Network Failure";
    }

    public void Connect()
    {
        InternetConnectionDoubleCheck();
        isConnecting = true;
        if (GAME_TYPE != gType.multi)
            DeepLinkingOrNotEvent?.Invoke("OpenMainMenu");
        else if (Network.IsConnected)
        {
            CommonMethods.Log("Creating Room... :" + Network.Me);
            CreateRoom();
        }
        else
        {
            CommonMethods.Log("Connecting...");
            Network.Connect(Version);
            Status(CallBacks.Connecting);
        }
    }

    public void DisableConnection() => Network.Disconnect();

    public void InternetConnectionDoubleCheck()
    {
        isInternetAvailable = Constant.IsInternetReacheable;
        if (isInternetAvailable)
            return;
        Status(CallBacks.NetworkIssue);
        errorMessage = "Internet Not Available";
    }

    /// <summary>Closes the room, so that nobody else can join. If the player has no room yet, he stops looking for one.</summary>
    public void CloseRoom()
    {
        if (Network.IsInRoom)
            Network.CloseRoom();
        else
            Network.Disconnect();
    }

    public void Reset()
    {
        CommonMethods.Log("======== CAUTION RESET CALLED !!!=========");
        isConnecting = isAppBackgroundForFacebook = false;
        StopAll();
        CancelAll();
        GAME_TYPE = gType.none;
        errorMessage = RoomNameToJoin = "";
    }

    public void ShowErrorMessage(string message) => errorMessage = message;

    // -- finding a room

    /// Opens a room for a private match. A quick match waits for the lobby's list first.
    void CreateRoom()
    {
        if (MULTIPLAYER_TYPE == MP_TYPE.PrivateMatch)
            CreateFBRoom();
    }

    /// <summary>A room for friends needs a sign-in first.</summary>
    public void CreateFBRoom() => FacebookLogin();

    void AnyQuickMatch()
    {
        CommonMethods.Log($"Rooms in the lobby: {Network.ListedRooms}");
        if (Network.ListedRooms > 0)
        {
            Network.JoinAnyRoom(PlayersInRoom);
            Constant.LogDesignEvent("Multiplayer:Connect:JoinRoom");
            return;
        }
        Network.CreateRoom("", PlayersInRoom);
        Constant.LogDesignEvent("Multiplayer:Connect:CreateRoom");
    }

    public void CreatePrivateRoom()
    {
        var seconds = (int)(Time.Today - DateTime.UnixEpoch).TotalMinutes * 60L;
        RoomNameToJoin = "_PrivateRaceRoom_" + seconds;
        Network.CreateRoom(RoomNameToJoin, PlayersInRoom, isListed: false);
        CommonMethods.Log(RoomNameToJoin);
    }

    /// <summary>Signs nobody in, because the game has no accounts. A private match therefore ends up as one against the bot.</summary>
    public void FacebookLogin() => isAppBackgroundForFacebook = true;

    // -- news from the service

    void Hear(NetworkNews news)
    {
        CommonMethods.Log($"Network: {news}");
        switch (news)
        {
            case NetworkNews.Connected:
                CommonMethods.Log("Region:" + Network.Server?.Host);
                Status(CallBacks.WaitingForRoom);
                break;
            case NetworkNews.LobbyJoined:
                Connect();
                break;
            case NetworkNews.RoomsListed or NetworkNews.JoinFailed when MULTIPLAYER_TYPE == MP_TYPE.QuickMatch:
                AnyQuickMatch();
                break;
            case NetworkNews.JoinFailed:
                errorMessage = "Match not found. Please try again";
                break;
            case NetworkNews.JoinAnyFailed:
                Network.CreateRoom("", PlayersInRoom);
                break;
            case NetworkNews.RoomJoined:
                StartIfFull();
                Status(CallBacks.RoomJoined);
                break;
            case NetworkNews.PlayerJoined:
                Status(CallBacks.OpponentFound);
                StartIfFull();
                break;
            case NetworkNews.PlayerLeft:
                Status(CallBacks.OpponentDisconneted);
                PhotonEventHandler.OpponentLeft?.Invoke();
                break;
            case NetworkNews.RoomLeft:
                PhotonEventHandler.ConnectionDisconnected?.Invoke();
                break;
            case NetworkNews.ConnectFailed:
                CommonMethods.Log(Network.Problem);
                break;
            case NetworkNews.ConnectionLost:
                CommonMethods.Log(Network.Problem);
                errorMessage = "Network Failure, Please Check Your Internet.";
                break;
            case NetworkNews.Disconnected:
                isConnecting = false;
                Status(CallBacks.Disconnected);
                break;
        }
    }

    void StartIfFull()
    {
        if (Network.PlayerCount < PlayersInRoom)
            return;
        CommonMethods.Log("We load the 'Room for 2' ");
        CloseRoom();
        PhotonEventHandler.startGame?.Invoke(false);
    }

    static void Status(string text) => PhotonEventHandler.myCallback?.Invoke(text);
}
