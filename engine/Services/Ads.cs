namespace Engine;

public enum AdKind
{
    Interstitial,
    Rewarded,
    AppOpen,
}

/// <summary>What can happen to an ad that is shown, in this order. A refused ad reports only `Refused`.</summary>
public enum AdMoment
{
    Opened,
    Seen,
    Paid,
    Clicked,

    /// <summary>The ad has run to its end and earned its reward, though it is still on the screen.</summary>
    Watched,

    /// <summary>The player has closed an ad that he watched to its end.</summary>
    Earned,
    Closed,
    Refused,
}

/// <summary>How the sample ads behave. Set by the settings file and by tests.</summary>
public sealed class AdSettings
{
    public bool Fills = true,
        Opens = true;
    public float LoadSeconds = 1,
        ShowSeconds = 5;

    /// <summary>Closes each ad before its reward is earned.</summary>
    public bool ClosedEarly;

    /// <summary>Ends each ad at once without a picture, for headless play.</summary>
    public bool Instant;
}

/// <summary>Our own sample ads, in place of those that a phone would show.</summary>
public static class Ads
{
    const float StartSeconds = 1;

    /// The last ad loaded for each ad unit. An ad that a scene loaded but didn't show is handed to the next scene without a wait.
    static readonly Dictionary<string, Ad> last = [];

    public static AdSettings Settings { get; set; } = new();

    /// <summary>What each ad network was told about the player's consent.</summary>
    public static Dictionary<string, bool> NetworkConsent { get; } = [];

    /// <summary>How many seconds ads have been on the screen in this run. The game's own clocks stand still during that time.</summary>
    public static float ShownSeconds { get; internal set; }

    /// <summary>Starts the service. Every call is answered, not only the first.</summary>
    public static void Start(Action started) => Answers.After(StartSeconds, started);

    /// <summary>Asks for an ad. The answer is the ad, or the reason why there is none.</summary>
    public static void Load(string unit, AdKind kind, Action<Ad?, string?> answered) =>
        Answers.After(
            last.GetValueOrDefault(unit) is { CanShow: true } ? 0 : Settings.LoadSeconds,
            () =>
            {
                if (!Device.IsOnline || !Settings.Fills)
                    answered(null, Device.IsOnline ? "NoFill" : "Offline");
                else
                    answered(last[unit] = new(kind), null);
            }
        );

    internal static void Reset()
    {
        last.Clear();
        NetworkConsent.Clear();
        ShownSeconds = 0;
        Settings = new();
    }
}
