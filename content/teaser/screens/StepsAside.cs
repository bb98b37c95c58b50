namespace Content.Teaser;

/// <summary>All but her words vanishes while she has something to react to, or is bored enough to come to the glass. The keys still work.</summary>
sealed class StepsAside : Component
{
    public Animator Her = null!;

    bool IsHerTurn =>
        TeaserModeUIController.isItemApplying || Her.State() is nameof(TeaserModeAnimations.Yawn) or nameof(TeaserModeAnimations.Knock);

    protected override void OnFrame()
    {
        var bar = Get<FadeGroup>()!;
        bar.Alpha = Math.Clamp(bar.Alpha + (IsHerTurn ? -0.2f : 0.25f), 0, 1);
    }
}
