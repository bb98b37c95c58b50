/// <summary>Says what is being played: the main game, or a match in the same house. Every part of the game reads this.</summary>
public static class CentralVariables
{
    public enum gType
    {
        single,
        multi,
        none,
    }

    public enum MP_TYPE
    {
        QuickMatch,
        PrivateMatch,
        None,
    }

    /// <summary>The local player's role in a match.</summary>
    public enum MP_MODE
    {
        Theif,
        Neighbor,
        None,
    }

    /// <summary>How far the thief has got.</summary>
    public enum MP_TS
    {
        ReachRoom,
        CollectGiftBox,
        Escape,
    }

    public enum Mission_State
    {
        PreLaunch,
        Started,
        TimeUp,
        Caught,
        Escaped,
        Left,
    }

    /// <summary>What the status label says about the connection: so far, nothing.</summary>
    public static class CallBacks
    {
        public const string NetworkIssue = "",
            Connecting = "",
            OpponentDisconneted = "",
            WaitingForRoom = "",
            OpponentFound = "",
            RoomJoined = "",
            Disconnected = "";
    }

    public static gType GAME_TYPE = gType.single;
    public static MP_TYPE MULTIPLAYER_TYPE = MP_TYPE.None;
    public static MP_MODE GAME_MODE = MP_MODE.None;

    /// <summary>True if the match is played against the bot.</summary>
    public static bool isLocalMultiplayer;

    /// <summary>True if an ad has already paid the entry fee of the next match, whenever it is played.</summary>
    public static bool WatchRewardedVideoToPlay
    {
        get => Saved.FreeMatch.IsOn;
        set => Preferences.SetInt(Saved.FreeMatch.Key, value ? 1 : 0);
    }

    public static MP_TS Tutorial_Step = MP_TS.ReachRoom;
    public static Mission_State Curr_Mission_State = Mission_State.PreLaunch;
    public static string? MISSION_OBJECTIVE;
}
