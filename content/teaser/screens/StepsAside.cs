namespace Content.Teaser;

/// <summary>All but her words vanishes while she has something to react to. The keys still work.</summary>
sealed class StepsAside : Component
{
    protected override void OnFrame()
    {
        var bar = Get<FadeGroup>()!;
        bar.Alpha = Math.Clamp(bar.Alpha + (TeaserModeUIController.isItemApplying ? -0.2f : 0.25f), 0, 1);
    }
}
