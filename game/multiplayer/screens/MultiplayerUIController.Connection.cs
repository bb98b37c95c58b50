/*
 * Starts the search for an opponent and carries what the connection reports to the screens. Two
 * static events are heard while this component is enabled. ConnectingPopupTextHandling does the
 * waiting: MatchFound hands over to it, and after showing the two portraits it calls
 * ShowGameModePopup here. The button handlers mostly pass their work on to
 * PhotonConnectionManager.
 */
using static CentralVariables;

/// Connecting to an opponent.
public partial class MultiplayerUIController
{
    /// <summary>Shows the last status of the connection.</summary>
    public Label? Logs;

    public SceneObject? waitingPopup;

    static PhotonConnectionManager Connection => PhotonConnectionManager.instance!;

    protected override void OnEnabled()
    {
        // These events are static and outlive the scene, so each handler added here must be
        // removed in OnDisabled. Otherwise it would run on a dead screen, or twice after enabling
        // again.
        PhotonConnectionManager.DeepLinkingOrNotEvent += StartMainMenuFlow;
        PhotonEventHandler.myCallback += callbackmethod;
    }

    protected override void OnStart()
    {
        // A rematch needs no search, and RematchAccepted opens the role popup instead.
        if (gameManagerMultiplayer.isLevelRematch)
            return;
        MULTIPLAYER_TYPE = MP_TYPE.QuickMatch;
        // Opened before connecting, because the popup's OnEnabled gives the connection manager its
        // error label and starts the waiting time.
        ConnectingMultiplayerPopup.Active = true;
        Connect();
        MediationHandler.Instance?.Later(nameof(MediationHandler.LoadAdForMultiplayer), 1);
    }

    protected override void OnDisabled()
    {
        PhotonConnectionManager.DeepLinkingOrNotEvent -= StartMainMenuFlow;
        PhotonEventHandler.myCallback -= callbackmethod;
    }

    public void Connect()
    {
        Constant.LogDesignEvent("Multiplayer:Connect:Start");
        Connection.Connect();
    }

    public void callbackmethod(string val)
    {
        CommonMethods.Log(val);
        Logs?.Text = val;
    }

    public void StartMainMenuFlow(string notice)
    {
        CommonMethods.Log(notice);
        // Other notices are only logged. The delayed call is dropped if StopPlay runs within the
        // half second, since that cancels everything pending here.
        if (notice == "OpenMainMenu")
            Later(nameof(BecomeMatch), 0.5f);
    }

    void BecomeMatch() => GAME_TYPE = gType.multi;

    public void MatchFound() => ConnectingMultiplayerPopup.Get<ConnectingPopupTextHandling>()!.MatchFound();

    public void ShowThief() => ConnectingMultiplayerPopup.Get<ConnectingPopupTextHandling>()!.ShowThief();

    /// <summary>
    /// Activating the role popup starts its countdown, and the end of that countdown launches the
    /// match.
    /// </summary>
    public void ShowGameModePopup()
    {
        ConnectingMultiplayerPopup.Active = false;
        gameModePopup.Active = true;
    }

    public void DisableAll() => gameModePopup.Active = ConnectingMultiplayerPopup.Active = false;

    // -- for the buttons of the connection screens

    public void DisConnectButton()
    {
        Connection.DisableConnection();
        ClearButton();
    }

    public void ClearButton()
    {
        gameModePopup.Active = true;
        waitingPopup.Switch(false);
    }

    public void SinglePlayer() => GAME_TYPE = gType.single;

    public void PrivateMatch()
    {
        CommonMethods.Log("Private Match Enabled");
        MULTIPLAYER_TYPE = MP_TYPE.PrivateMatch;
    }

    public void Back() => SceneNames.Menu.Load();

    /// <summary>
    /// Differs from FacebookOnly only in the flag, which is set before the login begins.
    /// </summary>
    public void FacebookAutoPhoton()
    {
        Connection.AutoFBPhoton = true;
        SignInToFacebook();
    }

    public void FacebookOnly()
    {
        Connection.AutoFBPhoton = false;
        SignInToFacebook();
    }

    public void SignInToFacebook()
    {
        Connection.InternetConnectionDoubleCheck();
        Connection.FacebookLogin();
    }

    public void SignOutFromFacebook() => CommonMethods.Log("Signed Out");

    public void OpenPrivateRaceMode() => Connection.ShowErrorMessage("Sign in first to play a private race.");

    public void Reset() => Connection.Reset();

    public void PrivateRaceMatchMaking()
    {
        CommonMethods.Log("Inside PrivateRaceMatchMaking ()");
        waitingPopup.Switch(true);
    }
}
