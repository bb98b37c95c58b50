namespace Content.Services;

/// <summary>Shows the player's best score.</summary>
sealed class BestScore : Component
{
    protected override void OnEnabled() =>
        Get<Label>()!.Text = Scoreboard.Best(LeaderBoardManager.Instance?.leaderBoardIds ?? "").ToString();
}
