namespace Content.Teaser;

/// <summary>Hides all widgets except her subtitles while she is reacting to a prank,
/// or is so bored that she yawns or knocks on the screen. The keys still work.</summary>
sealed class StepsAside : Component
{
    public Animator Her = null!;

    /// <summary>The animator state in which she reacts to a prop; null once that is over.</summary>
    string? film;

    protected override void OnFrame()
    {
        var state = Her.State();
        if (TeaserModeUIController.isItemApplying)
            film = state;
        else if (state != film || state.StartsWith(Stagehand.Rest))
            film = null;
        var isHerTurn = film != null || state is nameof(TeaserModeAnimations.Yawn) or nameof(TeaserModeAnimations.Knock);
        var bar = Get<FadeGroup>()!;
        bar.Alpha = Math.Clamp(bar.Alpha + (isHerTurn ? -0.2f : 0.25f), 0, 1);
    }
}
