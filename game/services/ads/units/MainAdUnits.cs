/*
 * Defines what the ad units of two games report from request to close. Most rows come from a
 * shared pattern for their kind of ad, and some are copies of another row with a few steps
 * replaced. A copy shares the arrays it doesn't replace, so writing into an array would change
 * several units. Fields are initialised in the order they are written, so a row must stand below
 * the rows and steps it reads.
 */
using static AdmobGAEvents;
using static AdPatterns;
using static AdReports;

/// <summary>The ad units of the main game and of the pull-the-pin game, which share one event table.</summary>
// csharpier-ignore
static class MainAdUnits
{
    /// <summary>
    /// The arguments follow the order of AdSteps: request, loaded, no inventory, show call, will
    /// display, displayed, reward, closed. They are all of type Enum, so the compiler won't notice
    /// if two are swapped. This must stay above MainRewarded, which would otherwise be built with
    /// null.
    /// </summary>
    static readonly AdSteps rewardedSteps = new(LoadRewardedAd, RewardedAdLoaded, RewardedAdNoInventory, ShowRewardedAd,
        RewardedAdWillDisplay, RewardedAdDisplayed, RewardedAdReward, RewardedAdClosed);

    public static readonly AdUnitRow MainInterstitial = Interstitial("iad", "iAd", "InterstitialPlacement",
        new(LoadInterstitialAd, InterstitialAdLoaded, InterstitialAdNoInventory, ShowInterstitialAd,
            InterstitialAdWillDisplay, InterstitialAdDisplayed, InterstitialAdClicked, InterstitialAdClosed));

    /// <summary>
    /// A change here reaches further than this unit: SmartSegmentation copies the row and replaces
    /// only four steps, and Footsteps takes its Refused reports.
    /// </summary>
    public static readonly AdUnitRow MainRewarded = Rewarded("rad", "rAd", "RewardedPlacemnet", "RewardedPlacemnetTimer", rewardedSteps).WithStatus();

    /// <summary>
    /// The slot goes into the Admob lines, so a failed load writes
    /// "Admob:iAdOnLoading:FailedToLoad". PinInterstitial uses the same slot; the placement and the
    /// events tell the two apart.
    /// </summary>
    public static readonly AdUnitRow LoadingScreen = SingleInterstitial("iAdOnLoading", "LoadingScreen",
        new(LoadOnLoadingInterstitialAd, OnLoadingInterstitialAdLoaded, OnLoadingInterstitialAdNoInventory, ShowOnLoadingInterstitialAd,
            OnLoadingInterstitialAdWillDisplay, OnLoadingInterstitialAdDisplayed, OnLoadingInterstitialAdClicked, OnLoadingInterstitialAdClosed));

    /// <summary>
    /// Its request line is "AdEvent:iAd:Request", the same as for LoadingScreen, because
    /// SingleInterstitial fixes that word. Only the slot, the placement and the events differ.
    /// </summary>
    public static readonly AdUnitRow Booster = SingleInterstitial("iAdOnBooster", "Booster",
        new(LoadOnBoosterInterstitialAd, OnBoosterInterstitialAdLoaded, OnBoosterInterstitialAdNoInventory, ShowOnBoosterInterstitialAd,
            OnBoosterInterstitialAdWillDisplay, OnBoosterInterstitialAdDisplayed, OnBoosterInterstitialAdClicked, OnBoosterInterstitialAdClosed));

    public static readonly AdUnitRow PortraitInterstitial = Interstitial("iadPortrait", "iAdPortrait", "InterstitialPortraitPlacement",
        new(LoadInterstitialPortraitAd, InterstitialPortraitAdLoaded, InterstitialPortraitAdNoInventory, ShowInterstitialPortraitAd,
            InterstitialPortraitAdWillDisplay, InterstitialPortraitAdDisplayed, InterstitialPortraitAdClicked, InterstitialPortraitAdClosed));

    /// <summary>
    /// The opt-in status is turned off here, and PortraitRegistered puts it at the front of Opened
    /// itself. PortraitByHand is built on that row in turn, so a change here can reach both.
    /// </summary>
    public static readonly AdUnitRow PortraitRewarded = Rewarded("radPortrait", "rAdPortrait", "RewardedPortraitPlacemnet", "RewardedPortraitPlacemnetTimer",
        new(LoadRewardedPortraitAd, RewardedPortraitAdLoaded, RewardedPortraitAdNoInventory, ShowRewardedPortraitAd,
            RewardedPortraitAdWillDisplay, RewardedPortraitAdDisplayed, RewardedPortraitAdReward, RewardedPortraitAdClosed),
        notGiven: "RewardedPortraitAd").WithStatus(optIn: false);

    /// <summary>What the portrait unit reports about an ad that other code has passed to the manager's `RegisterEventHandlers`.</summary>
    public static readonly AdUnitRow PortraitRegistered = PortraitRewarded with
    {
        Opened       = [Status(RewardedAdStatus.rewarded_opt_in), .. PortraitRewarded.Opened],
        TimerStopped = [Ad(GAAdAction.Show, "RewardedPortraitPlacemnetTimer"), .. PortraitRewarded.TimerStopped],
    };

    /// <summary>What the portrait unit reports when other code loads, shows and rewards an ad step by step.
    /// It shares some of these events with the main unit.</summary>
    public static readonly AdUnitRow PortraitByHand = PortraitRegistered with
    {
        NoInventory = [Event(RewardedPortraitAdNoInventory)],
        Loaded      = [Line("Admob:radPortrait:Loaded"), Event(RewardedAdLoaded), Ad(GAAdAction.Loaded), Line("AdEvent:rAdPortrait:Loaded")],
        Earning     = [GivesReward],
        Earned      = [Event(RewardedAdReward), Ad(GAAdAction.RewardReceived), Line("AdEvent:rAdPortrait:RewardReceived"), Status(RewardedAdStatus.rewarded_completed)],
        Closed      = [Debug("Rewarded ad full screen content closed."), Line("Admob:radPortrait:Closed"), Event(RewardedAdClosed)],
        Refused     = [Line("Admob:radPortrait:FailedToShow"), Status(RewardedAdStatus.rewarded_failed)],
    };

    /// <summary>
    /// The last step applies to the row that WithStatus returns, so it replaces whatever Refused
    /// held by then. A refused footstep ad is therefore reported exactly as a refused ad of the
    /// main unit.
    /// </summary>
    public static readonly AdUnitRow Footsteps = Rewarded("FootSteprad", "FootSteprAd", "FootStep", "FootStepRewardedPlacemnetTimer",
        new(FootStepLoadRewardedAd, FootStepRewardedAdLoaded, FootStepRewardedAdNoInventory, FootStepShowRewardedAd,
            FootStepRewardedAdWillDisplay, FootStepRewardedAdDisplayed, FootStepRewardedAdReward, FootStepRewardedAdClosed)).WithStatus() with
    {
        Refused = MainRewarded.Refused,
    };

    /// <summary>This unit reports an ad as shown when it closes, not when it opens.</summary>
    public static readonly AdUnitRow SmartSegmentation = MainRewarded with
    {
        Opened       = [Status(RewardedAdStatus.rewarded_opt_in), Debug("Rewarded ad full screen content opened."), Line("Admob:rad:Displayed"), Event(RewardedAdDisplayed)],
        Earning      = [GivesReward],
        TimerStopped = [Ad(GAAdAction.Show, "RewardedPlacemnetTimer"), .. MainRewarded.TimerStopped],
        Refused      = [.. MainRewarded.Refused, (_, error) => Logger.Log("failed to show " + error)],
    };

    /// <summary>
    /// If Show finds no ad ready, it tells NotReady: the log gets "Admob:iAdOnLoading:ShowCall",
    /// then the ShowRaveZedAveInterstitialAd event, a FailedShow report and
    /// "AdEvent:iAd:FailedShow". Show then returns false.
    /// </summary>
    public static readonly AdUnitRow PinInterstitial = PinScreens("iAdOnLoading", "iAd", "RaveZedAveInterstitial",
        new(LoadRaveZedAveInterstitialAd, RaveZedAveInterstitialAdLoaded, RaveZedAveInterstitialAdNoInventory, ShowRaveZedAveInterstitialAd,
            RaveZedAveInterstitialAdWillDisplay, RaveZedAveInterstitialAdDisplayed, RaveZedAveInterstitialAdClicked, RaveZedAveInterstitialAdClosed));

    /// <summary>
    /// An empty array silences only the reports of its step. When an ad pays, AdUnit still hands
    /// the value to its Paid callback, provided that the manager has a relay for it. Steps not
    /// listed here, such as Loaded, keep the reports of the pattern.
    /// </summary>
    public static readonly AdUnitRow PinRewarded = Rewarded("rad", "rAd", "RaveZedAveRewarded", "RaveZedAveRewarded",
        new(LoadRaveZedAveRewardedAd, RaveZedAveRewardedAdLoaded, RaveZedAveRewardedAdNoInventory, ShowPullTheRewardedAd,
            RaveZedAveRewardedAdWillDisplay, RaveZedAveRewardedAdDisplayed, RaveZedAveRewardedAdReward, RaveZedAveRewardedAdClosed),
        notGiven: "RaveZedAveRewarded") with
    {
        Opened  = [Line("Admob:rad:Displayed"), Ad(GAAdAction.Show), Event(RaveZedAveRewardedAdDisplayed)],
        Seen    = [],
        Paid    = [],
        Clicked = [],
        Earning = [GivesReward],
        Closed  = [Event(RaveZedAveRewardedAdClosed), Line("Admob:rad:Closed")],
        Refused = [Line("Admob:rad:FailedToShow")],
    };

    /// <summary>
    /// The pattern's events are used as they are, whereas the cat game has to translate them into
    /// its own enum by name.
    /// </summary>
    public static readonly AdUnitRow Greeting = Greets(AppOpen(member => member));

    /// <summary>
    /// The slot appears in the Admob lines and the steps supply the events, but the word is "iAd"
    /// for every caller. A unit that needs another word in its AdEvent lines can't be built here.
    /// </summary>
    static AdUnitRow SingleInterstitial(string slot, string placement, AdSteps steps)
    {
        var row = Interstitial(slot, "iAd", placement, steps);
        // Only Requested adds to the pattern; the other steps listed replace theirs, and unlisted
        // ones such as Loaded and Showing are kept. Opened, Seen and Closed put one report before
        // the shared calls. In NoInventory, the doubled braces leave a plain {0} in the text: for
        // the slot iAdOnBooster it is "Admob:iAdOnBooster:NoInventory :: {0}".
        return row with
        {
            Requested   = [.. row.Requested, Line("AdEvent:iAd:Request")],
            NoInventory = [Line($"Admob:{slot}:NoInventory :: {{0}}"), Event(steps.NoInventory), Line($"Admob:{slot}:FailedToLoad"), Trouble("Interstitial ad failed to load with error: {0}"), Trouble("Interstitial ad failed to load.")],
            Opened      = [NoGreeting, .. OpenedCall(slot, "iAd", steps)],
            Seen        = [Debug("Kx >> Interstitial ad recorded an impression."), .. SeenCall(slot, "iAd", steps)],
            Clicked     = [Debug("Kx >>Interstitial ad was clicked.")],
            Closed      = [Debug("Kx >>Interstitial ad full screen content closed."), .. ClosedCall(slot, steps)],
            Refused     = [Trouble("Kx >>Interstitial ad failed to open full screen content with error : {0}")],
        };
    }

    /// These units write few debug lines, and report a call to show an ad even if there is none.
    static AdUnitRow PinScreens(string slot, string word, string placement, AdSteps steps) => Interstitial(slot, word, placement, steps) with
    {
        Requested   = [Event(steps.Request)],
        Answered    = [Ad(GAAdAction.Request)],
        NoInventory = [Line($"Admob:{slot}:{{0}}"), Event(steps.NoInventory), Debug("interstitial ad failed to load an ad with error : {0}")],
        Loaded      = [Debug("Interstitial ad loaded with response : {0}"), .. LoadedCall(slot, word, steps)],
        NotReady    = [Line($"Admob:{slot}:ShowCall"), Event(steps.ShowCall), Ad(GAAdAction.FailedShow), Line($"AdEvent:{word}:FailedShow")],
        Opened      = [NoGreeting, .. OpenedCall(slot, word, steps)],
        Seen        = SeenCall(slot, word, steps),
        Paid        = [],
        Clicked     = [],
        Closed      = ClosedCall(slot, steps),
        Refused     = [],
    };

    /// <summary>
    /// AdUnit tells Showing just before it shows the ad, so the bind lines are logged then,
    /// although the ad was bound when it arrived. NoGreeting runs before the other Opened reports.
    /// When the ad closes or is refused, AdUnit sets Constant.isAppOpenAd_NoDisplay to false.
    /// </summary>
    static AdUnitRow Greets(AdUnitRow row) => row with
    {
        Showing = [.. row.Showing, OpenApp("Open Ad Event Bind Call"), OpenApp("Open Ad All Event Bind"), OpenApp("Open Ad Show")],
        Opened  = [NoGreeting, .. row.Opened],
    };
}
