/// <summary>Passes news about the connection on to the screens and the match.</summary>
public static class PhotonEventHandler
{
    /// <summary>Called with one of the texts in <see cref="CentralVariables.CallBacks"/>.</summary>
    public static Action<string>? myCallback;

    /// <summary>Called when the room is full. The argument says whether the opponent is the bot.
    /// It is always false, because the bot needs no room.</summary>
    public static Action<bool>? startGame;

    public static Action? OpponentLeft;

    /// <summary>Called when this player is no longer in his room.</summary>
    public static Action? ConnectionDisconnected;

    /// <summary>Only for the network test scene. Every call goes through that scene's spawner, whichever view is given.</summary>
    public static void Call_RPC(NetworkView view, string methodname, Recipients target, params object[] args)
    {
        CommonMethods.Log("RPC starts ");
        World.WithName("Spawner")!.Get<NetworkView>()!.Call(methodname, target, args);
    }
}
