namespace Engine;

/// <summary>A sample ad over the whole window, plainly marked as one. It counts down; then it can be closed, and a reward is earned.</summary>
sealed class AdScreen : Interruption
{
    readonly AdSettings settings;
    readonly Action<bool> closed;
    float shown;

    AdScreen(AdSettings settings, Action<bool> closed)
    {
        this.settings = settings;
        this.closed = closed;
    }

    public static void Open(AdKind kind, AdSettings settings, Action clicked, Action<bool> closed) => new AdScreen(settings, closed).Open();

    protected override void Frame(float seconds)
    {
        shown += seconds;
        Ads.ShownSeconds += seconds;
        if (shown >= settings.ShowSeconds)
            Close(() => closed(!settings.ClosedEarly));
    }
}
