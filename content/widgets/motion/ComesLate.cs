namespace Content.Widgets;

/// <summary>Fades a page such as "One moment ..." in late, so that it doesn't flash up when the wait is over at once.</summary>
sealed class ComesLate : Component
{
    const float After = 0.4f,
        Takes = 0.2f;

    FadeGroup fade = null!;
    float since;

    protected override void OnWake() => fade = Get<FadeGroup>() ?? Object.Add<FadeGroup>();

    protected override void OnEnabled()
    {
        since = Time.RealNow;
        OnFrame();
    }

    // The alpha never quite reaches 0, because clicks would then reach the page below.
    protected override void OnFrame() => fade.Alpha = Math.Clamp((Time.RealNow - since - After) / Takes, 0.02f, 1);
}
