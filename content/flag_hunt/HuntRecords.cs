namespace Content.FlagHunt;

/// <summary>Shows the score of this hunt, and the player's totals from all flag hunts so far.</summary>
sealed class HuntRecords : Component
{
    [Required]
    public Label Score = null!,
        Best = null!,
        Flags = null!,
        Badges = null!;

    protected override void OnEnabled()
    {
        Score.Text = Constant.BestScores.ToString();
        Best.Text = Scoreboard.Best(FlagManager.Board).ToString();
        Flags.Text = PreferenceManager.getNoOfFlags().ToString();
        Badges.Text = Enum.GetValues<BadgeType>().Count(PreferenceManager.IsUnlocked).ToString();
    }
}
