namespace Desktop;

/// <summary>A match against the bot, a few seconds old.</summary>
static class PlayedMatch
{
    public static void Begin()
    {
        Preparation.IsLazy = true;
        EntryFee.Enter();
        while (GameManagerMultiplayer.Instance?.mUIControllerMultiplayer.secondaryView.Active != true)
            GameLoop.Step();
    }

    /// <summary>Bytes a second that a walking player sends, including the headers of his packets.</summary>
    public static double? BytesSent()
    {
        const int Seconds = 4;
        using var server = RoomServer.Start(System.Net.IPAddress.Loopback, 0)!;
        Launch.Begin();
        Network.Server = new("127.0.0.1", server.Port);
        EntryFee.Enter();
        while (!Network.IsInRoom)
            StepInRealTime();
        // This player is alone in his room, but he sends just as much as he would to an opponent.
        GameManagerMultiplayer.Instance!.StartGame(isLocal: false);
        while (!GameManagerMultiplayer.Instance.IsInPlay)
            GameLoop.Step();
        Input.Feed(InputKind.KeyDown, Key.W);
        Thread.Sleep(200);
        var before = Network.BytesSent;
        for (var i = 0; i < Seconds * Time.StepsPerSecond; i++)
            StepInRealTime();
        return (Network.BytesSent - before) / (double)Seconds;

        static void StepInRealTime()
        {
            GameLoop.Step();
            Thread.Sleep(TimeSpan.FromSeconds(Time.RealDelta));
        }
    }
}
