namespace Content.Bonkfest;

/// <summary>Brings the hammer down on this object whenever the object is shown.</summary>
sealed class DrawsTheHammer : Component
{
    [Required]
    public Mallet hammer = null!;

    protected override void OnEnabled() => hammer.LandOn(Position);
}
