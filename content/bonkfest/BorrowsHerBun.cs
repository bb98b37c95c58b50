namespace Content.Bonkfest;

/// <summary>A bun like Dame Vorla's, which this guest wears from level <see cref="FromLevel"/> on, to trick hasty players.</summary>
sealed class BorrowsHerBun : Component
{
    public int FromLevel;

    [Required]
    public SceneObject bun = null!;

    protected override void OnEnabled() => bun.Active = MiniGameControllers.Level >= FromLevel;
}
