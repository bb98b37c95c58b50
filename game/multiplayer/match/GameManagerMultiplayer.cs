using JoyStickNew;
using static CentralVariables;
using static InLevel;

/// <summary>Runs a match between the thief and the neighbour: hands out the roles,
/// brings both into the house, and ends the match exactly once.</summary>
public partial class GameManagerMultiplayer : Component
{
    public const int MatchSeconds = 300;

    /// <summary>The bot minds her own business for at most this many seconds, while the thief finds his way into the house.</summary>
    const float HeadStart = 15;

    /// <summary>Seconds by which the neighbour's clock may be ahead of the thief's, because his game stood still for a moment.</summary>
    const int ClocksDiffer = 10;

    public enum Stage
    {
        Searching,

        /// <summary>The countdowns before play are running.</summary>
        Preparing,
        Running,
        Ended,
    }

    public static GameManagerMultiplayer? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>Templates. The opponent's machine finds those of the two players by their object names.</summary>
    [Required]
    public SceneObject intrudor = null!,
        neighbor = null!,
        Bot = null!;

    [Required]
    public SceneObject trapsParent = null!,
        CnControls = null!;

    /// <summary>Holds the exits, which open when a gift box is stolen.</summary>
    [Required]
    public SceneObject exitColliders = null!;

    /// <summary>The exits in a match against the bot.</summary>
    [Required]
    public SceneObject exitsFromBot = null!;

    public SceneObject[] spawnPointIntruder = [],
        spawnPointNeighbor = [];

    /// <summary>The traps. The index of a trap is its ID.</summary>
    public SceneObject[] mtraps = [];

    /// <summary>The IDs of the traps that the bot lays. There are as many as a human player can lay.</summary>
    public int[] botsTraps = [];

    [Required]
    public MultiplayerUIController mUIControllerMultiplayer = null!;

    [Required]
    public LevelDataMultiplayer mLevelDataMultiplayer = null!;

    [Required]
    public CameraFollowExampleMultiplayer myCam = null!;

    [Fresh]
    public SceneObject? BotClone;

    /// <summary>The character that this player controls.</summary>
    [Fresh]
    public ControlsAdapter? mControlsAdapter;

    [Fresh]
    public bool isLevelRematch;

    /// <summary>The child that the thief plays. His opponent is told as soon as they meet.</summary>
    [Fresh]
    public int thiefsChild;

    float launchedAt;

    /// True once the thief's game has been told where the neighbour's traps are. It is told only once per match.
    bool hasHerGlue;

    /// True once this game has reported how the match ended. The server's answer then says how it really ended.
    bool hasReported;

    public Stage Now { get; private set; }
    public bool isLevelComplete => Now == Stage.Ended;

    /// <summary>True while the match runs and both players are where they belong.
    /// Just after a launch, the opponent's copy may still be where the last match left it.</summary>
    public bool IsInPlay => Now == Stage.Running && Time.Now - launchedAt > 2;

    MultiplayerUIController Screens => mUIControllerMultiplayer;
    TrapSelect TrapChoice => Screens.selectTrapPopup.Get<TrapSelect>()!;
    NetworkView View => Get<NetworkView>()!;
    static bool IsThief => GAME_MODE == MP_MODE.Theif;

    public static ControlsAdapter? Thief => World.WithTag(Constant.TAG.PLAYER)?.Get<ControlsAdapter>();
    public static ControlsAdapter? Neighbour => World.WithTag(Constant.TAG.ENEMY)?.Get<ControlsAdapter>();

    protected override void OnWake()
    {
        Instance = this;
        thiefsChild = PreferenceManager.CurrentCharacterIndex;
    }

    protected override void OnEnabled()
    {
        PhotonEventHandler.startGame += StartGame;
        PhotonEventHandler.OpponentLeft += OnOpponentLeft;
        PhotonEventHandler.ConnectionDisconnected += OnLocalClientDisconnect;
    }

    protected override void OnStart()
    {
        if (isLevelRematch)
            return;
        GAME_MODE = MP_MODE.None;
        Curr_Mission_State = Mission_State.PreLaunch;
    }

    protected override void OnDisabled()
    {
        PhotonEventHandler.startGame -= StartGame;
        PhotonEventHandler.OpponentLeft -= OnOpponentLeft;
        PhotonEventHandler.ConnectionDisconnected -= OnLocalClientDisconnect;
    }

    protected override void OnPaused(bool paused) =>
        Constant.LogDesignEvent($"Multiplayer:{(paused ? "ApplicationPause" : "ApplicationResume")}:RealGameplay:{CommonMethods.RoleName}");

    // -- before the match

    public void StartGame(bool isLocal)
    {
        if (Now != Stage.Searching)
        {
            // Another player slipped in while the room was being closed for a match against the bot.
            // Disconnecting spares him the wait for a thief who never comes.
            PhotonConnectionManager.instance!.DisableConnection();
            return;
        }
        Prepare(isLocal);
        Constant.LogDesignEvent(isLocal ? "Multiplayer:Connect:BotFound" : "Multiplayer:Connect:MatchFound");
        GAME_MODE = isLocal || Network.IsMaster ? MP_MODE.Theif : MP_MODE.Neighbor;
        Screens.MatchFound();
        if (IsThief)
            CommonMethods.Call_RPC(View, nameof(MeetThief), Recipients.Others, thiefsChild);
    }

    void Prepare(bool isLocal)
    {
        Now = Stage.Preparing;
        isLocalMultiplayer = isLocal;
        if (isLocal)
            exitColliders = exitsFromBot;
    }

    [Remote]
    public void MeetThief(int character)
    {
        if (IsThief || Now != Stage.Preparing || character is not (0 or 1))
            return;
        thiefsChild = character;
        Screens.ShowThief();
    }

    public void SpawnLevel() => MISSION_OBJECTIVE = mLevelDataMultiplayer.SpawnLevel();

    public void SpawnTraps(bool[] traplist)
    {
        for (var id = 0; id < mtraps.Length; id++)
            mtraps[id].Active = traplist[id];
        var chosen = string.Join(',', Enumerable.Range(0, mtraps.Length).Where(id => traplist[id]));
        if (chosen != "")
            CommonMethods.Call_RPC(View, nameof(SpawnTrapsRemote), Recipients.Others, chosen);
    }

    [Remote]
    public void SpawnTrapsRemote(string ids)
    {
        var places = ids.Split(',');
        bool[] chosen = [.. mtraps.Select((_, id) => places.Contains(id.ToString()))];
        // Ignores a list with more traps than the neighbour can choose, and any second list.
        if (!IsThief || hasHerGlue || chosen.Count(isChosen => isChosen) > TrapChoice.maxTrap)
            return;
        hasHerGlue = true;
        for (var id = 0; id < mtraps.Length; id++)
            mtraps[id].Active = chosen[id];
    }

    // -- the launch

    /// <summary>Starts play. Several countdowns call this, and only the first call counts.</summary>
    public void launchControls()
    {
        if (Now != Stage.Preparing)
            return;
        Now = Stage.Running;
        if (isLocalMultiplayer && !isLevelRematch)
            EntryFee.Pay();
        launchedAt = Time.Now;
        var start = Draw(IsThief ? spawnPointIntruder : spawnPointNeighbor);
        mControlsAdapter = Spawn(IsThief ? intrudor : neighbor, start).Get<ControlsAdapter>()!;
        Constant.LogDesignEvent(
            !IsThief ? "Multiplayer:MatchStart:Teacher"
            : isLocalMultiplayer ? "Multiplayer:BotMatchStart:Theif"
            : "Multiplayer:MatchStart:Theif"
        );

        PreferenceManager.setPlayedMultiplayer();
        trapsParent.Active = true;
        // Hides the player's own body, because the camera is inside its head.
        mControlsAdapter.DisableMesh();
        myCam.Begin(mControlsAdapter.Object, mControlsAdapter.eyeHeight);
        Curr_Mission_State = Mission_State.Started;
        if (isLocalMultiplayer)
            SpawnBot();
        else if (!IsThief)
            SpawnTraps(TrapChoice.mtraps);
        Screens.StartGameplay(MatchSeconds);
    }

    static SceneObject Draw(SceneObject[] points) => points[Chance.Between(0, 98) / 33];

    static SceneObject Spawn(SceneObject person, SceneObject start) =>
        isLocalMultiplayer
            ? person.Clone(null, start.Position, start.Rotation)
            : Network.Instantiate(person.Name, start.Position, start.Angles.Y);

    void SpawnBot()
    {
        SpawnTraps([.. mtraps.Select((_, id) => botsTraps.Contains(id))]);
        var start = Draw(spawnPointNeighbor);
        BotClone = Bot.Clone(Object, start.Position, start.Rotation);
        BotClone.Active = true;
        // The music and the bot's own components find the bot through the hub.
        Hub.neighbourController = BotClone.Get<NeighbourController>()!;
        Hub.multiplayerNeighbor = BotClone;
        var route = BotClone.Get<WayPointMovement>()!;
        route.Run(LetsHimIn(route));
        // Taken out of the bot, so that it stays where it is put while she walks.
        route.wayPointsData[0]!.Object.SetParent(Object);
        BotClone.Get<EnemyAnimationController>()!.ChangeAnimationState(Enemy_States.Excercise);
    }

    IEnumerator<Wait> LetsHimIn(WayPointMovement route)
    {
        for (var until = Time.Now + HeadStart; Time.Now < until && Room.At(mControlsAdapter!.Position) == null; )
            yield return Wait.Seconds(0.2f);
        // Now the bot begins her rounds, unless she has already seen or heard the thief and gone after him.
        if (!route.neighborController.isAlert && !route.navAgent.HasPath)
            route.Init(0);
    }

    // -- during the match

    public void PlayerHitTrap() => mControlsAdapter?.PlayerStuckInTrap();

    public void ObjectStolen() => exitColliders.Active = true;

    public void TellTime(int secondsLeft) => CommonMethods.Call_RPC(View, nameof(FollowClock), Recipients.Others, secondsLeft);

    [Remote]
    public void FollowClock(int secondsLeft)
    {
        if (!IsThief && Now == Stage.Running && secondsLeft is > 0 and <= MatchSeconds)
            Screens.FollowClock(secondsLeft);
    }

    // -- the end

    public void MissionComplete(MP_MODE pWinner, Mission_State missionState)
    {
        SoundManager.instance?.StopSound(SoundManager.SoundEfect.RUNNING);
        // Before play begins here, only a player who leaves can end the match.
        // If play has already begun on the other machine, that machine reports the result itself.
        if (Now != Stage.Running && (Now, missionState) is not (Stage.Preparing, Mission_State.Left))
            return;
        if (isLocalMultiplayer || missionState == Mission_State.Left)
        {
            Report(pWinner, missionState);
            End(pWinner, missionState);
        }
        else if (!hasReported)
        {
            // He may escape just as she catches him, and each game then reports another end.
            // The server puts the two reports in order, and for both players the first one counts.
            hasReported = true;
            CommonMethods.Call_RPC(View, nameof(remoteMissionComplete), Recipients.AllViaServer, (int)pWinner, (int)missionState);
        }
    }

    [Remote]
    public void remoteMissionComplete(int pWinner, int missionState)
    {
        var (winner, state) = ((MP_MODE)pWinner, (Mission_State)missionState);
        var isPossible = (winner, state) switch
        {
            (MP_MODE.Theif, Mission_State.Escaped) => exitColliders.Active,
            (MP_MODE.Neighbor, Mission_State.Caught) => Thief != null && Neighbour != null,
            // The thief's clock counts, so the neighbour can't end the match while he has time left.
            (MP_MODE.None, Mission_State.TimeUp) => !IsThief || Screens.levelTime <= ClocksDiffer,
            _ => false,
        };
        if (!isPossible || isLocalMultiplayer || Now is not (Stage.Preparing or Stage.Running))
            return;
        if (hasReported)
            Report(winner, state);
        End(winner, state);
    }

    void End(MP_MODE winner, Mission_State state)
    {
        Now = Stage.Ended;
        Curr_Mission_State = state;
        mControlsAdapter?.SprintEnd();
        // A catch that the bot began must not end the next match.
        HUD.Instance!.Cancel(nameof(HUD.showLevelFailPopupMultiplayer));
        Screens.LevelWinLose(winner, state);
    }

    void Report(MP_MODE winner, Mission_State state)
    {
        if (isLevelRematch)
            Constant.LogDesignEvent(isLocalMultiplayer ? "Multiplayer:Bot:Rematch:End" : "Multiplayer:Rematch:End");
        if (state == Mission_State.TimeUp)
            Constant.LogDesignEvent(isLocalMultiplayer ? "Multiplayer:Bot:MatchDraw" : "Multiplayer:MatchDraw");
        else
            Constant.LogDesignEvent($"{(isLocalMultiplayer ? "Multiplayer:BotMatchEnd:" : "Multiplayer:MatchEnd:")}{winner}:{state}");
    }

    /// <summary>Ends a match in which the two never met. Nobody wins or loses, and both get their fee back.</summary>
    public void CallOff()
    {
        Now = Stage.Ended;
        CommonMethods.Call_RPC(View, nameof(CalledOff), Recipients.Others);
        EntryFee.Refund();
        Screens.ShowNobodyCame();
    }

    /// <summary>Tells a thief who comes very late that the neighbour has given up waiting. Once he is in the house, it is too late for that.</summary>
    [Remote]
    public void CalledOff()
    {
        if (IsThief && Now is Stage.Preparing or Stage.Running && !IsInPlay)
            CallOff();
    }

    public void OnOpponentLeft()
    {
        // An opponent who leaves has also said no to an unanswered invitation to a rematch.
        IsRematch(false);
        MissionComplete(GAME_MODE, Mission_State.Left);
    }

    public void OnLocalClientDisconnect()
    {
        // Losing the connection doesn't end a match against the bot.
        if (!isLocalMultiplayer)
            MissionComplete(IsThief ? MP_MODE.Neighbor : MP_MODE.Theif, Mission_State.Left);
    }
}
