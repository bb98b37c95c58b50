namespace Content.School;

/// <summary>Shows the button that offers something for an ad or, while ads are off, the button that gives the same for free.</summary>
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
