namespace Content.Bonkfest;

/// <summary>From some level on he wears a bun like hers, and a hasty hammer takes him for her.</summary>
sealed class BorrowsHerBun : Component
{
    public int FromLevel;

    [Required]
    public SceneObject bun = null!;

    protected override void OnEnabled() => bun.Active = MiniGameControllers.Level >= FromLevel;
}
