namespace Content.Services;

/// <summary>Writes the player's best score into its label.</summary>
sealed class BestScore : Component
{
    protected override void OnEnabled() =>
        Get<Label>()!.Text = Scoreboard.Best(LeaderBoardManager.Instance?.leaderBoardIds ?? "").ToString();
}
