namespace Content.Teaser;

/// <summary>The bar vanishes while it takes no input, and leaves the picture to her.</summary>
sealed class StepsAside : Component
{
    protected override void OnFrame()
    {
        var bar = Get<FadeGroup>()!;
        bar.Alpha = Math.Clamp(bar.Alpha + (TeaserModeUIController.isItemApplying ? -0.2f : 0.25f), 0, 1);
    }
}
