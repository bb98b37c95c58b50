using static CentralVariables;

/// <summary>Helpers for all parts of a match: its log, the single gateway for remote calls, and the words for how it ended.</summary>
public static class CommonMethods
{
    // csharpier-ignore
    static readonly Dictionary<Mission_State, (string Won, string Lost)> results = new()
    {
        [Mission_State.TimeUp] = ("Your time is up. Try to hurry next time.", "Your time is up. Try to hurry next time."),
        [Mission_State.Caught] = ("You have caught the player. Good Job!", "You have been caught by Dame Vorla. Better luck next time."),
        [Mission_State.Escaped] = ("Congrats! You have successfully stolen the item.", "The intruder has stolen from your house and has escaped."),
        [Mission_State.Left] = ("Your opponent could not beat you and left.", "You lost the match due to a slow internet connection."),
    };

    /// <summary>The local player's role, as analytics events name it.</summary>
    public static string RoleName => GAME_MODE == MP_MODE.None ? "Connecting" : GAME_MODE.ToString();

    public static void Log(string msg) => Engine.Log.Write(msg);

    /// <summary>Calls a method on the other player's machine. The bot has no machine, so nothing is sent in a match against it.</summary>
    public static void Call_RPC(NetworkView view, string methodname, Recipients target, params object[] args)
    {
        if (isLocalMultiplayer)
            return;
        Log("RPC starts --" + methodname);
        view.Call(methodname, target, args);
    }

    public static string GetResultStringForStatus(MP_MODE pWinner, Mission_State pMissionStats) =>
        !results.TryGetValue(pMissionStats, out var texts) ? ""
        : pWinner == GAME_MODE ? texts.Won
        : texts.Lost;
}
