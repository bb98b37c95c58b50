namespace Content.Bonkfest;

/// <summary>Writes the number of the level that is played.</summary>
sealed class ShowsLevel : Component
{
    [Required]
    public Label label = null!;

    protected override void OnStart() => label.Text = $"Level {MiniGameControllers.Level}";
}
