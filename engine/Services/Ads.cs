namespace Engine;

public enum AdKind { Interstitial, Rewarded, AppOpen }

/// <summary>How the stand-in for the phone's ads behaves; settings and tests choose.</summary>
public sealed class AdSettings
{
    public bool Fills = true, Opens = true;
    public float LoadSeconds = 1, ShowSeconds = 5;

    /// <summary>Closed before the reward is earned.</summary>
    public bool ClosedEarly;

    /// <summary>Ends at once without a picture, for headless play.</summary>
    public bool Instant;
}

/// <summary>Sample ads of our own in place of a phone's. While one is shown the whole game stands still; it always ends in exactly one of its outcomes.</summary>
public static class Ads
{
    public static AdSettings Settings { get; set; } = new();

    public static bool IsReady(string unit) => throw new NotImplementedException();

    /// <summary>Asks for an ad; the answer says whether one came.</summary>
    public static void Load(string unit, AdKind kind, Action<bool> loaded) => throw new NotImplementedException();

    /// <summary>Shows a loaded ad. <paramref name="closed"/> hears whether it was watched to its end; <paramref name="refused"/> is raised in its place when it can't be shown.</summary>
    public static void Show(string unit, Action<bool> closed, Action refused) => throw new NotImplementedException();
}
