using static AdmobGAEvents;
using static AdPatterns;
using static AdReports;

/// <summary>The ad units of the main game and of the pull-the-pin game, which share one event table.</summary>
// csharpier-ignore
static class MainAdUnits
{
    static readonly AdSteps rewardedSteps = new(LoadRewardedAd, RewardedAdLoaded, RewardedAdNoInventory, ShowRewardedAd,
        RewardedAdWillDisplay, RewardedAdDisplayed, RewardedAdReward, RewardedAdClosed);

    public static readonly AdUnitRow MainInterstitial = Interstitial("iad", "iAd", "InterstitialPlacement",
        new(LoadInterstitialAd, InterstitialAdLoaded, InterstitialAdNoInventory, ShowInterstitialAd,
            InterstitialAdWillDisplay, InterstitialAdDisplayed, InterstitialAdClicked, InterstitialAdClosed));

    public static readonly AdUnitRow MainRewarded = Rewarded("rad", "rAd", "RewardedPlacemnet", "RewardedPlacemnetTimer", rewardedSteps).WithStatus();

    public static readonly AdUnitRow LoadingScreen = SingleInterstitial("iAdOnLoading", "LoadingScreen",
        new(LoadOnLoadingInterstitialAd, OnLoadingInterstitialAdLoaded, OnLoadingInterstitialAdNoInventory, ShowOnLoadingInterstitialAd,
            OnLoadingInterstitialAdWillDisplay, OnLoadingInterstitialAdDisplayed, OnLoadingInterstitialAdClicked, OnLoadingInterstitialAdClosed));

    public static readonly AdUnitRow Booster = SingleInterstitial("iAdOnBooster", "Booster",
        new(LoadOnBoosterInterstitialAd, OnBoosterInterstitialAdLoaded, OnBoosterInterstitialAdNoInventory, ShowOnBoosterInterstitialAd,
            OnBoosterInterstitialAdWillDisplay, OnBoosterInterstitialAdDisplayed, OnBoosterInterstitialAdClicked, OnBoosterInterstitialAdClosed));

    public static readonly AdUnitRow PortraitInterstitial = Interstitial("iadPortrait", "iAdPortrait", "InterstitialPortraitPlacement",
        new(LoadInterstitialPortraitAd, InterstitialPortraitAdLoaded, InterstitialPortraitAdNoInventory, ShowInterstitialPortraitAd,
            InterstitialPortraitAdWillDisplay, InterstitialPortraitAdDisplayed, InterstitialPortraitAdClicked, InterstitialPortraitAdClosed));

    public static readonly AdUnitRow PortraitRewarded = Rewarded("radPortrait", "rAdPortrait", "RewardedPortraitPlacemnet", "RewardedPortraitPlacemnetTimer",
        new(LoadRewardedPortraitAd, RewardedPortraitAdLoaded, RewardedPortraitAdNoInventory, ShowRewardedPortraitAd,
            RewardedPortraitAdWillDisplay, RewardedPortraitAdDisplayed, RewardedPortraitAdReward, RewardedPortraitAdClosed),
        notGiven: "RewardedPortraitAd").WithStatus(optIn: false);

    /// <summary>What the portrait unit reports of an ad that was handed to it.</summary>
    public static readonly AdUnitRow PortraitRegistered = PortraitRewarded with
    {
        Opened       = [Status(RewardedAdStatus.rewarded_opt_in), .. PortraitRewarded.Opened],
        TimerStopped = [PortraitRewarded.Opened[^1], .. PortraitRewarded.TimerStopped],
    };

    /// <summary>What it reports when it is driven by hand: some steps go under the main unit's events.</summary>
    public static readonly AdUnitRow PortraitByHand = PortraitRegistered with
    {
        NoInventory = [Event(RewardedPortraitAdNoInventory)],
        Loaded      = [Line("Admob:radPortrait:Loaded"), Event(RewardedAdLoaded), .. PortraitRewarded.Loaded[^2..]],
        Earning     = PortraitRewarded.Earning[..1],
        Earned      = [Event(RewardedAdReward), .. PortraitRewarded.Earned[1..]],
        Closed      = [.. PortraitRewarded.Closed[..^1], Event(RewardedAdClosed)],
        Refused     = PortraitRewarded.Refused[1..],
    };

    public static readonly AdUnitRow Footsteps = Rewarded("FootSteprad", "FootSteprAd", "FootStep", "FootStepRewardedPlacemnetTimer",
        new(FootStepLoadRewardedAd, FootStepRewardedAdLoaded, FootStepRewardedAdNoInventory, FootStepShowRewardedAd,
            FootStepRewardedAdWillDisplay, FootStepRewardedAdDisplayed, FootStepRewardedAdReward, FootStepRewardedAdClosed)).WithStatus() with
    {
        Refused = MainRewarded.Refused,
    };

    /// <summary>It reports the show when the ad closes, not when it opens.</summary>
    public static readonly AdUnitRow SmartSegmentation = MainRewarded with
    {
        Opened       = MainRewarded.Opened[..^1],
        Earning      = MainRewarded.Earning[..1],
        TimerStopped = [MainRewarded.Opened[^1], .. MainRewarded.TimerStopped],
        Refused      = [.. MainRewarded.Refused, (_, error) => Logger.Log("failed to show " + error)],
    };

    public static readonly AdUnitRow PinInterstitial = Pin(Interstitial("iAdOnLoading", "iAd", "RaveZedAveInterstitial",
        new(LoadRaveZedAveInterstitialAd, RaveZedAveInterstitialAdLoaded, RaveZedAveInterstitialAdNoInventory, ShowRaveZedAveInterstitialAd,
            RaveZedAveInterstitialAdWillDisplay, RaveZedAveInterstitialAdDisplayed, RaveZedAveInterstitialAdClicked, RaveZedAveInterstitialAdClosed)));

    public static readonly AdUnitRow PinRewarded = Rewarded("rad", "rAd", "RaveZedAveRewarded", "RaveZedAveRewarded",
        new(LoadRaveZedAveRewardedAd, RaveZedAveRewardedAdLoaded, RaveZedAveRewardedAdNoInventory, ShowPullTheRewardedAd,
            RaveZedAveRewardedAdWillDisplay, RaveZedAveRewardedAdDisplayed, RaveZedAveRewardedAdReward, RaveZedAveRewardedAdClosed),
        notGiven: "RaveZedAveRewarded") with
    {
        Opened  = [Line("Admob:rad:Displayed"), Ad(GAAdAction.Show), Event(RaveZedAveRewardedAdDisplayed)],
        Seen    = [],
        Paid    = [],
        Clicked = [],
        Earning = MainRewarded.Earning[..1],
        Closed  = [Event(RaveZedAveRewardedAdClosed), Line("Admob:rad:Closed")],
        Refused = [Line("Admob:rad:FailedToShow")],
    };

    public static readonly AdUnitRow Greeting = Greets(AppOpen(member => member));

    static AdUnitRow SingleInterstitial(string slot, string placement, AdSteps steps)
    {
        var row = Interstitial(slot, "iAd", placement, steps);
        return row with
        {
            Requested   = [.. row.Requested, Line("AdEvent:iAd:Request")],
            NoInventory = [.. row.NoInventory[1..], Line($"Admob:{slot}:FailedToLoad"), Trouble("Interstitial ad failed to load with error: {0}"), Trouble("Interstitial ad failed to load.")],
            Opened      = [NoGreeting, .. row.Opened[1..]],
            Seen        = [Debug("Kx >> Interstitial ad recorded an impression."), .. row.Seen[1..]],
            Clicked     = [Debug("Kx >>Interstitial ad was clicked.")],
            Closed      = [Debug("Kx >>Interstitial ad full screen content closed."), .. row.Closed[1..]],
            Refused     = [Trouble("Kx >>Interstitial ad failed to open full screen content with error : {0}")],
        };
    }

    /// It writes few debug lines, and reports the call to show also when nothing is there.
    static AdUnitRow Pin(AdUnitRow row) => row with
    {
        Requested   = row.Requested[1..],
        Answered    = row.Answered[..1],
        NoInventory = [Line("Admob:iAdOnLoading:{0}"), Event(RaveZedAveInterstitialAdNoInventory), Debug("interstitial ad failed to load an ad with error : {0}")],
        Loaded      = [Debug("Interstitial ad loaded with response : {0}"), .. row.Loaded[1..]],
        NotReady    = [Line("Admob:iAdOnLoading:ShowCall"), Event(ShowRaveZedAveInterstitialAd), .. row.NotReady],
        Opened      = [NoGreeting, .. row.Opened[1..]],
        Seen        = row.Seen[1..],
        Paid        = [],
        Clicked     = [],
        Closed      = row.Closed[1..],
        Refused     = [],
    };

    static AdUnitRow Greets(AdUnitRow row) => row with
    {
        Showing = [.. row.Showing, OpenApp("Open Ad Event Bind Call"), OpenApp("Open Ad All Event Bind"), OpenApp("Open Ad Show")],
        Opened  = [NoGreeting, .. row.Opened],
    };
}
