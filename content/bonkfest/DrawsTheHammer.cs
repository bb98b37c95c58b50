namespace Content.Bonkfest;

/// <summary>Calls the hammer down on its own place whenever it is shown.</summary>
sealed class DrawsTheHammer : Component
{
    [Required]
    public Mallet hammer = null!;

    protected override void OnEnabled() => hammer.LandOn(Position);
}
