/// <summary>What the leaderboard button calls.</summary>
public class UIScript : Component
{
    public void ShowLeaderBoards() => PlayGamesScript.ShowLeaderBoardUI();
}
