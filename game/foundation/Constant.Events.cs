using System.Globalization;

/// <summary>The states of a level that the primary analytics service counts.</summary>
public enum GAProgressionStatus
{
    Start = 1,
    Complete = 2,
    Fail = 3,
}

/// <summary>Whether a currency came in (source) or was spent (sink).</summary>
public enum ResourceFlow
{
    Source = 1,
    Sink = 2,
}

/// <summary>States of a rewarded ad; each member's name is the name of its event.</summary>
public enum RewardedAdStatus
{
    rewarded_available,
    rewarded_opt_in,
    rewarded_completed,
    rewarded_failed,
}

/// <summary>States of a level; each member's name is the name of its event.</summary>
public enum LevelProgressionStatus
{
    level_start,
    level_completed,
    level_fail,
    level_retry,
}

/// What the game tells its two analytics services. All parts of the game report through here, so that events are named consistently.
public static partial class Constant
{
    // -- the primary analytics service

    /// <summary>Reports something the player did, as a path such as "ObjectiveScreen:PlayTap".</summary>
    public static void LogDesignEvent(string eventName)
    {
        if (isAmazonBuild)
            return;
        Logger.Log("event Is:: " + eventName);
        Analytics.Design(eventName);
        if (ActivityIndicator.instance.Exists())
            ActivityIndicator.instance.QueueActivity(eventName);
    }

    public static void LogProgressionEvent(GAProgressionStatus status, string world, string point, string phase, int prize)
    {
        if (isAmazonBuild)
            return;
        Logger.Log($"Prog:: {status}:{point}{currentEpisode}:{phase}");
        Analytics.Progression(status, world, point + currentEpisode, phase, prize);
    }

    public static void LogResourceEvent(ResourceFlow flowType, string currency, float amount, string itemType, string itemId)
    {
        if (isAmazonBuild)
            return;
        var number = amount.ToString("G7", CultureInfo.InvariantCulture);
        Logger.Log($"resource:: {flowType}::{currency}:{number}:{itemType}:{itemId}");
        EventLog.Write(Analytics.Primary, $"resource {flowType} {currency} {number} {itemType}:{itemId}");
    }

    /// <summary>Does nothing; it is kept because other code still calls it.</summary>
    public static void FacebookLogDesignEvent(string eventName, string eventKey, string eventValue) { }

    // -- the secondary analytics service

    public static void FirebaseEarnCurrencyEvent(
        string currencyName,
        int value,
        string placement,
        string source,
        int chapter,
        string sub_chapter
    ) =>
        Tell(
            "earn-virtual-currency",
            $"EarnCurrency:{currencyName}:{value}:{placement}:{source}:{chapter}:{sub_chapter}",
            ("currency", currencyName),
            ("value", value),
            ("placement", placement),
            ("source", source),
            ("chapter", chapter),
            ("sub_chapter", sub_chapter)
        );

    /// <param name="placement">Only logged, not sent.</param>
    public static void FirebaseSpendCurrencyEvent(
        string currencyName,
        int value,
        string itemName,
        string placement,
        int chapter,
        string sub_chapter
    ) =>
        Tell(
            "spend-virtual-currency",
            $"SpendCurrency:{currencyName}:{value}:{itemName}:{placement}:{chapter}:{sub_chapter}",
            ("currency", currencyName),
            ("value", value),
            ("item", itemName),
            ("chapter", chapter),
            ("sub_chapter", sub_chapter)
        );

    public static void FirebaseLogRadsEvent(RewardedAdStatus status, string placement, int chapter, string sub_chapter) =>
        Tell(
            status.ToString(),
            $"{status}:{placement}:{chapter}:{sub_chapter}",
            ("placement", placement),
            ("chapter", chapter),
            ("sub_chapter", sub_chapter)
        );

    public static void FirebaseLevelProgressionEvent(LevelProgressionStatus status, int chapter, string sub_chapter) =>
        Tell(status.ToString(), $"{status}:{chapter}:{sub_chapter}", ("chapter", chapter), ("sub_chapter", sub_chapter));

    /// <param name="levelDuration">Whole seconds.</param>
    public static void FirebaseLevelProgressionEvent(LevelProgressionStatus status, int chapter, string sub_chapter, int levelDuration) =>
        Tell(
            status.ToString(),
            $"{status}:{chapter}:{sub_chapter}:{levelDuration}",
            ("chapter", chapter),
            ("sub_chapter", sub_chapter),
            ("level_duration", levelDuration)
        );

    static void Tell(string name, string logged, params (string Name, object Value)[] parameters)
    {
        if (!IS_FIREBASE_INITIALIZE)
            return;
        Analytics.Named(Analytics.Secondary, name, parameters);
        Logger.Log("Firebase:" + logged);
    }
}
