/*
 * Applies the pin game's remote settings once per program run, and passes events on to the log and
 * analytics. Waking the component subscribes to the arrival of remote values and then requests
 * them. On arrival, each entry of the settings table parses its text and stores the result in
 * Utilities, while the splash delay goes to the saved preferences. Subscribers to the event are
 * called only after all values have been taken.
 */
using System.Globalization;

namespace PullTheString;

public enum GA_Resources
{
    Coins,
    Stars,
}

/// <summary>
/// Sends the mode's events to the analytics service, and applies the first remote settings after the program has started.
/// </summary>
public class GAHandler : Component
{
    public delegate void OnGAConfigsLoaded();

    public static event OnGAConfigsLoaded? OnGAConfigsLoaded_Event;

    static bool once;

    /// <summary>
    /// The comma that ends the first level sequence matters, because the two sequences are joined
    /// as they are. Without it, 8 and 9 would merge into 89, and level 9 would get template 10.
    /// </summary>
    static readonly (string Key, string Default, Action<string> Take)[] settings =
    [
        ("lvl1Teacher", "1", text => Utilities.showLevel1Varient = text == "1"),
        ("lvlStrtWait", "3", text => Utilities.WaitBeforeLevelStart = Number(text)),
        ("AdSpinner", "5", text => Utilities.SPINNER_AD_LOAD_WAIT = Number(text)),
        ("SkipLvl1&2Ad", "0", text => Utilities.SkipIadAfter1st2Levels = text == "1"),
        ("NextBtnDelay", "0", text => Utilities.ShowNextButtonAfterDelay = Number(text)),
        ("LvlSequence1", "1,2,3,4,5,6,7,8,", text => Utilities.LevelNoVarient = text),
        ("LvlSequence2", "9,10,11,12,13,14", text => Utilities.LevelNoVarient2 = text),
        ("FBPaidEvent", "1", text => Utilities.RegisterFirebasePaidEvents = text == "1"),
        ("ISOPENAD", "1", text => Utilities.IS_OPEN_AD = text == "1"),
        ("HouseBG", "0", text => Utilities.currentHouseBG = int.Parse(text, CultureInfo.InvariantCulture)),
        ("RaveZedAve", "1", text => Utilities.miniGameBtn = text == "1"),
    ];

    protected override void OnWake()
    {
        // The handler is static and outlives this component, so removing it first keeps a single
        // subscription when a component wakes again.
        RemoteValues.Arrived -= TakeRemoteValues;
        RemoteValues.Arrived += TakeRemoteValues;
        RemoteValues.Fetch();
        Log("KX >> The pin game asked for its remote values");
    }

    static void TakeRemoteValues()
    {
        if (once)
            return;
        // Set before parsing, so values that arrive again are ignored even if this attempt fails.
        once = true;
        try
        {
            foreach (var (key, otherwise, take) in settings)
                take(RemoteValues.Get(key, otherwise));
            // The saved delay serves as its own fallback, and is written only if the remote value
            // differs.
            var saved = PreferenceHandler.splashSceneTransisionDelay;
            var delay = Number(RemoteValues.Get("SplashDelay", saved.ToString(CultureInfo.InvariantCulture)));
            if (delay != saved)
                PreferenceHandler.splashSceneTransisionDelay = delay;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            // Entries before the bad one stay applied, and the event isn't raised.
            Engine.Log.Write($"A remote value of the pin game isn't a number, so it and those after it keep their old values: {e.Message}");
            return;
        }
        OnGAConfigsLoaded_Event?.Invoke();
        Log("KX >> The pin game took its remote values");
    }

    /// <summary>
    /// The invariant culture reads "0.5" as a half even where the decimal separator is a comma.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    public static void LogDesignEvent(string eventName)
    {
        Log(eventName);
        Analytics.Design(eventName);
    }

    public static void LogResourceEvent(ResourceFlow flowType, string currency, float amount, string itemType, string itemId) =>
        Constant.LogResourceEvent(flowType, currency, amount, itemType, itemId);

    /// <summary>Reports coins that the player has received. Their source serves as both the kind and the name of the event.</summary>
    public static void LogCoins(int amount, string source) =>
        LogResourceEvent(ResourceFlow.Source, nameof(GA_Resources.Coins), amount, source, source);

    public static void Log(string text) => Logger.Log(text);
}

public static class FBInitializer
{
    public static void Log(string text, bool isGALog)
    {
        if (isGALog)
            GAHandler.LogDesignEvent(text);
    }
}
