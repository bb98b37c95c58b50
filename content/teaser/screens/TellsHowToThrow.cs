namespace Content.Teaser;

/// <summary>Says what to do with a prop that hovers in front of her and waits.</summary>
sealed class TellsHowToThrow : Component
{
    [Required]
    public TeaserModeUIController teaser = null!;

    [Required]
    public SceneObject told = null!;

    protected override void OnFrame() =>
        told.Active = teaser.IsAnyObjectEnabled && !TeaserModeUIController.isItemApplying && !teaser.Tutorial_.Active;
}
