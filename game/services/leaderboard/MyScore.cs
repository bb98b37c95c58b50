/// <summary>Signs the player in to the leaderboard shortly after the game starts.</summary>
public class MyScore : SingeltonBase<MyScore>
{
    protected override void OnStart()
    {
        Logger.Log("LB Call for Login");
        Logger.Log("LB Into android group");
        Later(nameof(LoginLeaderBoard), 1);
    }

    public void LoginLeaderBoard() => PlayGamesScript.SignIn();
}
