namespace Engine;

public enum AdKind
{
    Interstitial,
    Rewarded,
    AppOpen,
}

/// <summary>What can happen to an ad that is shown, in this order; a refused one tells only that.</summary>
public enum AdMoment
{
    Opened,
    Paid,
    Clicked,
    Earned,
    Closed,
    Refused,
}

/// <summary>How the stand-in for the phone's ads behaves; settings and tests choose.</summary>
public sealed class AdSettings
{
    public bool Fills = true,
        Opens = true;
    public float LoadSeconds = 1,
        ShowSeconds = 5;

    /// <summary>Closed before the reward is earned.</summary>
    public bool ClosedEarly;

    /// <summary>Ends at once without a picture, for headless play.</summary>
    public bool Instant;
}

/// <summary>Sample ads of our own in place of a phone's. While one is shown the whole game stands still; it always ends in exactly one of its outcomes.</summary>
public static class Ads
{
    static readonly Dictionary<string, AdKind> ready = [];

    public static AdSettings Settings { get; set; } = new();

    /// <summary>Told on the way, for whoever reports what ads do.</summary>
    public static event Action<string, AdMoment>? Told;

    public static bool IsReady(string unit) => ready.ContainsKey(unit);

    /// <summary>Asks for an ad; the answer says whether one came.</summary>
    public static void Load(string unit, AdKind kind, Action<bool> loaded) =>
        Answers.After(
            Settings.LoadSeconds,
            () =>
            {
                var came = Settings.Fills && Device.IsOnline;
                if (came)
                    ready[unit] = kind;
                loaded(came);
            }
        );

    /// <summary>Shows a loaded ad. <paramref name="closed"/> hears whether it was watched to its end; <paramref name="refused"/> is raised in its place when it can't be shown.</summary>
    public static void Show(string unit, Action<bool> closed, Action refused)
    {
        if (!ready.Remove(unit, out var kind) || !Settings.Opens)
        {
            Answers.Post(() =>
            {
                Told?.Invoke(unit, AdMoment.Refused);
                refused();
            });
            return;
        }

        Told?.Invoke(unit, AdMoment.Opened);
        Told?.Invoke(unit, AdMoment.Paid);
        if (Settings.Instant)
            Answers.Post(() => End(watched: !Settings.ClosedEarly));
        else
            AdScreen.Open(kind, Settings, () => Told?.Invoke(unit, AdMoment.Clicked), End);

        void End(bool watched)
        {
            if (watched && kind == AdKind.Rewarded)
                Told?.Invoke(unit, AdMoment.Earned);
            Told?.Invoke(unit, AdMoment.Closed);
            closed(watched);
        }
    }

    internal static void Reset()
    {
        ready.Clear();
        Settings = new();
        Told = null;
    }
}
