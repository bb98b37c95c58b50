/// <summary>Reports the online matches that the player has won to the leaderboard.</summary>
public class LeaderBoardManager : Component
{
    public static LeaderBoardManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public string leaderBoardIds = "matches won";

    protected override void OnWake() => Instance = this;

    public void IncrementScore()
    {
        PreferenceManager.setMultiplayerWinCountIncrement();
        UpdateScoreOnLeaderBoard();
    }

    public void UpdateScoreOnLeaderBoard() =>
        PlayGamesScript.AddScoreToLeaderBoard(leaderBoardIds, PreferenceManager.getMultiplayerWinCount());
}
