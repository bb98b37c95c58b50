namespace Content.Bonkfest;

/// <summary>Writes the number of the current level.</summary>
sealed class ShowsLevel : Component
{
    [Required]
    public Label label = null!;

    protected override void OnStart() => label.Text = $"Level {MiniGameControllers.Level}";
}
