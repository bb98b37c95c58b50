/// <summary>Access to the leaderboard, which is a table on this machine.</summary>
public static class PlayGamesScript
{
    public static void AddScoreToLeaderBoard(string leaderboardId, int score) => Scoreboard.Report(leaderboardId, score);

    public static void ShowLeaderBoardUI()
    {
        LeaderBoardManager.Instance?.UpdateScoreOnLeaderBoard();
        Links.Open("leaderboard");
    }

    /// <summary>Always succeeds, because a local leaderboard needs no account.</summary>
    public static void SignIn()
    {
        Logger.Log("LeaderBoard SignIn Call");
        Logger.Log("LeaderBoard SignIn Successfully");
    }
}
