namespace Content.Screens;

/// <summary>Shows how long the level took.</summary>
sealed class PlayTime : Component
{
    protected override void OnEnabled() =>
        Get<Label>()!.Text = $"{Constant.LevelProgressionTime / 60}:{Constant.LevelProgressionTime % 60:00}";
}
