/*
 * Writes the current level into a label, once, at the start.
 */
namespace Content.Bonkfest;

sealed class ShowsLevel : Component
{
    [Required]
    public Label label = null!;

    protected override void OnStart() => label.Text = $"Level {MiniGameControllers.Level}";
}
