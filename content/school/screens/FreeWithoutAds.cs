namespace Content.School;

/// <summary>Shows the button for watching an ad or, while ads are off, the free one.</summary>
sealed class FreeWithoutAds : Component
{
    [Required]
    public SceneObject ForAd = null!,
        Free = null!;

    protected override void OnEnabled()
    {
        ForAd.Active = badStundent.SchoolAds.AreOn;
        Free.Active = !ForAd.Active;
    }
}
