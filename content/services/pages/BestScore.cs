/*
 * Writes the best score into its label whenever it is enabled.
 */
namespace Content.Services;

sealed class BestScore : Component
{
    protected override void OnEnabled() =>
        Get<Label>()!.Text = Scoreboard.Best(LeaderBoardManager.Instance?.leaderBoardIds ?? "").ToString();
}
