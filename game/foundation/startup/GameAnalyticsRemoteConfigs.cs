/*
 * Turns the text values of the remote service into the game's settings. OnWake subscribes to the
 * arrival of the values and then starts the fetch. When they arrive, the handler walks through the
 * settings table in order, and Apply reads each value, or its default, and runs the entry's
 * action. Simple actions parse and assign on the spot, while the Set methods handle values with
 * several effects. The results go mainly into static fields, so they outlive this component.
 * OnGAConfigsLoaded is raised last, when the whole table has been worked through.
 */
using System.Globalization;
using badStundent;
using Whiskrun;

/// <summary>Fetches the remote configuration, which fine-tunes the game, and applies it.</summary>
public class GameAnalyticsRemoteConfigs : Component
{
    /// <summary>One remote value: its key, the default for when the service has none, and what it sets.</summary>
    sealed record Setting(string Key, string Default, Action<string> Apply);

    /// <summary>Raised each time all values have been applied.</summary>
    public static event Action? OnGAConfigsLoaded;

    /// <summary>Listed in the order they are applied, each on its own, so that a bad value can't spoil the others.</summary>
    static readonly Setting[] settings =
    [
        new("FirstTimeAdShow", "0", v => ConstantCat.FirstTimeAdShow = v == "1"),
        new("CostumeBuy", "0", v => ConstantCat.CostumeBuy = v == "1"),
        new("CatVGPLevel", "4", v => Constant.CatPopUpLevel = Whole(v)),
        new("CatVGPInterval", "2", v => Constant.CatPopupLevelInterval = Whole(v)),
        new(
            "IadDelayBonkfest",
            "60",
            v => ConstantDivadizediGame.isIadInMiniGameTime = ConstantDivadizediGame.IadInMiniGameTemp = Number(v)
        ),
        new("CP_NewKeys", "0", v => World.Find<ABTesting>()?.ChangeCP(v)),
        new("rAdsChapter", "", _ => EpisodeMetaManager.instance?.UpdateEpisodesLockStatus(GetAllChaptersOnRad())),
        new("CanLog", "1", v => Constant.canLog = v == "1"),
        new("isNotif", "1", v => Constant.canNotify = v == "1"),
        new("usePEvent2", "0", v => Log.Write("UsePaidEvent: " + (Constant.UsePaidEvent = v == "1"))),
        new("OpenAd", "0,0", SetOpenAd),
        new("FlyingHint", "1,60", SetFlyingHint),
        new("footstepenable", "1", v => Constant.footstepenable = v == "1"),
        new("DisableChap", "7", v => Constant.ChaptersToDisableOnLowEnd = v),
        new("FootStepRad", "1", v => Constant.FootStepRad = v == "0"),
        new("FStepRadNew", "1", v => Constant.FootStepRadNew = v == "0"),
        new("FlagCapturer", "15", v => Constant.FlagCapturer = Whole(v)),
        new("GadgetChamp", "10", v => Constant.GadgetChamp = Whole(v)),
        new("FlagVeteran", "2", v => Constant.FlagVeteran = Whole(v)),
        new("AdLoadWait", "4", v => MediationHandler.SetRemoteWait(Whole(v))),
        new("LC_Divider", "1", SetCoinsDivider),
        new("DG_ChapNum", "9", v => Constant.ChapterUnlockOnDailyGift = Whole(v)),
        new("FreeTickets", "3", v => Constant.FreeTickets = Whole(v)),
        new("MiniGameUnlCount", "5", v => Constant.miniGameEnableLevelCount = Whole(v)),
        new("VGPActiveReg", "0", SetRegion),
        new("FirstModeSelect", "0", v => Constant.FirstModeSelect = v == "1"),
        new("rAdUnlVal", "3,5", SetUnlockCounts),
        new("Optimization", "1", Optimize),
        new("HalowenMusic", "1", v => Constant.useSeperateMusicForHalloween = v == "1"),
    ];

    protected override void OnWake()
    {
        // The handler is static, so removing it first also removes what an earlier instance added.
        // Waking twice thus leaves one subscription, not two. Subscribing comes before Fetch, so
        // that even an immediate answer is heard.
        RemoteValues.Arrived -= MyOnRemoteConfigsUpdateFunction;
        RemoteValues.Arrived += MyOnRemoteConfigsUpdateFunction;
        RemoteValues.Fetch();
    }

    public static void MyOnRemoteConfigsUpdateFunction()
    {
        Logger.Log("KX >> Analytics Remote Confiq Event");
        foreach (var setting in settings)
            Apply(setting);
        // Also raised when some values were rejected, so listeners may still find old settings for
        // those.
        OnGAConfigsLoaded.Raise();
    }

    /// <summary>The chapters that can be unlocked by watching rewarded ads.</summary>
    public static string GetAllChaptersOnRad()
    {
        // The table's entry for this key ignores the value it is given and calls this method, so
        // the default that counts is the one here. The two lists are joined as text: "7,9" and
        // "12" give "7,9,12".
        string chapters = RemoteValues.Get("rAdsChapter", "7,9,10,12,13,14"),
            more = RemoteValues.Get("rAdsChapter3", "");
        Log.Write($"KX >> GA remote rAd CH {chapters} {more}");
        return $"{chapters},{more}";
    }

    /// <summary>
    /// Catches what a malformed value causes: "abc" for a number, a number too large for an int, or
    /// a pair without its comma. Any other exception leaves the loop, so later settings aren't
    /// applied and the event isn't raised. The warning is true only as long as an action parses its
    /// value before it sets anything.
    /// </summary>
    static void Apply(Setting setting)
    {
        try
        {
            setting.Apply(RemoteValues.Get(setting.Key, setting.Default));
        }
        catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException)
        {
            Log.Warn($"The remote value \"{setting.Key}\" can't be used; what it sets stays as it was: {e.Message}");
        }
    }

    /// <summary>
    /// Accepts whole numbers only: "4.5" throws a FormatException, which Apply turns into a
    /// warning.
    /// </summary>
    static int Whole(string value) => int.Parse(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// The invariant culture makes "1.5" mean one and a half on devices that write a decimal comma
    /// too. A comma counts as a thousands separator, so "1,5" gives 15.
    /// </summary>
    static float Number(string value) => float.Parse(value, CultureInfo.InvariantCulture);

    // -- values that set more than one thing; everything is read before anything is set

    static void SetOpenAd(string value)
    {
        var pair = value.Split(',');
        // Reads the second half first. If that is missing, this throws before anything has been set.
        Constant.IsSmartSegmentation = pair[1] == "1";
        Constant.IS_OPEN_AD = pair[0] == "1";
        Constant.OpenAdAndSegmentation = pair;
        Log.Write($"My Own{pair[0]}And{Constant.IS_OPEN_AD}");
    }

    static void SetFlyingHint(string value)
    {
        var pair = value.Split(',');
        // The half that can fail comes first: a missing or malformed time throws before the switch
        // is touched. "1,60" sets the time to 60 and switches the hint on.
        Constant.FlyingInventoryTime = Whole(pair[1]);
        Constant.IsFlyingInventoryEnable = pair[0] == "1";
        Constant.FlyingInventory = value;
    }

    static void SetCoinsDivider(string value)
    {
        var divider = Constant.LevelCompleteCoinsDivider = Whole(value);
        // Whole-number division: a divider of 3 gives 16 coins, and one above 50 gives none. Zero
        // is handled separately because Apply doesn't catch a DivideByZeroException.
        Constant.REWARDS.LEVELCOMPLETECOINS = divider == 0 ? 0 : 50 / divider;
        Logger.Log($"KX >> LevelCompleteCoinsDivider: {divider}");
    }

    static void SetRegion(string value)
    {
        Constant.VGPActiveRegionWise = Whole(value);
        Constant.currentRegion = Constant.VGPActiveRegionWise == 1 ? CurrentRegion.india : CurrentRegion.Other;
    }

    static void SetUnlockCounts(string value)
    {
        var pair = value.Split(',');
        // Parses both halves only to make a bad one throw; the numbers are dropped and the text is
        // stored. "3,x" therefore stops here, before anything changes.
        _ = (Whole(pair[0]), Whole(pair[1]));
        Constant.RadValuesForUnlockingLevels = pair;
        // Without a manager the loop runs over an empty list, which is why the `!` below can't
        // meet null.
        foreach (var episode in EpisodeMetaManager.instance?.allEpisodes ?? [])
            if (episode.ShouldMetaSetFromGARemoteConfig)
                EpisodeMetaManager.instance!.SetLevelsMetaFromGARemoteConfig(episode.epNum);
    }

    static void Optimize(string value)
    {
        if (value == "1" && RenderSettingsManager.instance is { } settings)
        {
            Logger.Log("event Is:UsingOptimization:true");
            settings.CalculateSystemScore();
        }
        // Logged for any value, whereas the score is calculated only for "1" and when a settings
        // manager is present.
        Logger.Log("event Is:Optimization:" + value);
    }
}
