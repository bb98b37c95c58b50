namespace Content.School;

/// <summary>Shows the button that costs an ad, or the free one while ads are off.</summary>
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
