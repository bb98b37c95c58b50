namespace Content.Bonkfest;

/// <summary>From <see cref="FromLevel"/> on this guest wears a bun like hers, so a hasty player mistakes him for her.</summary>
sealed class BorrowsHerBun : Component
{
    public int FromLevel;

    [Required]
    public SceneObject bun = null!;

    protected override void OnEnabled() => bun.Active = MiniGameControllers.Level >= FromLevel;
}
