using static AdReports;

/// <summary>What most ad units of each kind report. A unit's row starts from one of these patterns and lists only what differs.</summary>
// csharpier-ignore
static class AdPatterns
{
    /// <param name="slot">The unit's name in most of its log lines.</param>
    /// <param name="word">The unit's name in the log lines that begin with "AdEvent:".</param>
    public static AdUnitRow Interstitial(string slot, string word, string placement, AdSteps steps) => new(AdKind.Interstitial, placement)
    {
        Requested   = [Line($"Admob:{slot}:LoadRequest"), Event(steps.Request)],
        Answered    = [Ad(GAAdAction.Request), Line($"AdEvent:{word}:Request")],
        NoInventory = [Debug("Interstitial ad failed to load with error: {0}"), Line($"Admob:{slot}:NoInventory :: {{0}}"), Event(steps.NoInventory)],
        Loaded      = [Debug("Interstitial ad loaded."), .. LoadedCall(slot, word, steps)],
        Showing     = [NoGreeting, .. ShowCall(slot, steps)],
        NotReady    = [Ad(GAAdAction.FailedShow), Line($"AdEvent:{word}:FailedShow")],
        Opened      = [Debug("Interstitial ad full screen content opened."), .. OpenedCall(slot, word, steps)],
        Seen        = [Debug("Interstitial ad recorded an impression."), .. SeenCall(slot, word, steps)],
        Paid        = [Debug("Interstitial ad paid {0}.")],
        Clicked     = [Debug("Interstitial ad was clicked.")],
        Closed      = [Debug("Interstitial ad full screen content closed."), .. ClosedCall(slot, steps)],
        Refused     = [Trouble("Interstitial ad failed to open full screen content with error : {0}")],
    };

    /// <param name="timer">The placement under which the ad's time on the screen is reported.</param>
    /// <param name="notGiven">The placement that is named in the report that the player got no reward.</param>
    /// <param name="name">What the debug lines call the ad.</param>
    public static AdUnitRow Rewarded(string slot, string word, string placement, string timer, AdSteps steps, string notGiven = "RewardedAd", string name = "Rewarded ad") => new(AdKind.Rewarded, placement)
    {
        Requested    = [Line($"Admob:{slot}:LoadRequest"), Event(steps.Request), Ad(GAAdAction.Request)],
        NoInventory  = [Trouble(name + " failed to load an ad with error : {0}"), Event(steps.NoInventory), Line($"Admob:{slot}:NoInventory :: {{0}}")],
        Loaded       = [Debug(name + " loaded with response : {0}"), Line($"Admob:{slot}:Loaded"), Event(steps.Loaded), Ad(GAAdAction.Loaded), Line($"AdEvent:{word}:Loaded")],
        Showing      = [NoGreeting, .. ShowCall(slot, steps)],
        NotReady     = [Ad(GAAdAction.FailedShow), Line($"AdEvent:{word}:FailedShow")],
        NotGiven     = [Ad(GAAdAction.FailedShow, notGiven), Line($"AdEvent:{word}:FailedShow")],
        Opened       = [Debug(name + " full screen content opened."), Line($"Admob:{slot}:Displayed"), Event(steps.Displayed), Ad(GAAdAction.Show, timer)],
        Started      = [Line($"Admob:{slot}:Started")],
        Seen         = [Debug(name + " recorded an impression.")],
        Paid         = [Debug("Rewarded ad paid {0}.")],
        Clicked      = [Debug(name + " was clicked.")],
        Earning      = [GivesReward, Debug("KX >> rAd delegate {0}")],
        Earned       = [Event(steps.Fruit), Ad(GAAdAction.RewardReceived), Line($"AdEvent:{word}:RewardReceived")],
        Closed       = [Debug(name + " full screen content closed."), Line($"Admob:{slot}:Closed"), Event(steps.Closed)],
        TimerStopped = [Line($"AdEvent:{word}:Close"), Line($"AdEvent:{word}:CloseTime:{{0}}")],
        Refused      = [Trouble(name + " failed to open full screen content with error : {0}"), Line($"Admob:{slot}:FailedToShow")],
    };

    /// <summary>Makes the unit report to the secondary analytics service too.</summary>
    public static AdUnitRow WithStatus(this AdUnitRow row, bool optIn = true) => row with
    {
        Opened  = optIn ? [Status(RewardedAdStatus.rewarded_opt_in), .. row.Opened] : row.Opened,
        Earned  = [.. row.Earned, Status(RewardedAdStatus.rewarded_completed)],
        Refused = [.. row.Refused, Status(RewardedAdStatus.rewarded_failed)],
    };

    public static AdReport[] ShowCall(string slot, AdSteps steps) =>
        [Line($"Admob:{slot}:ShowCall"), Event(steps.ShowCall), Line($"Admob:{slot}:WillDisplay"), Event(steps.WillDisplay)];

    // What all interstitials report from the moment an ad has loaded until it closes. Only their debug lines differ.

    public static AdReport[] LoadedCall(string slot, string word, AdSteps steps) =>
        [Line($"Admob:{slot}:Loaded"), Event(steps.Loaded), Ad(GAAdAction.Loaded), Line($"AdEvent:{word}:Loaded")];

    public static AdReport[] OpenedCall(string slot, string word, AdSteps steps) =>
        [Line($"Admob:{slot}:Displayed"), Event(steps.Displayed), Ad(GAAdAction.Show), Line($"AdEvent:{word}:Show")];

    /// <summary>These reports say "clicked" although the ad has only been seen.</summary>
    public static AdReport[] SeenCall(string slot, string word, AdSteps steps) =>
        [Line($"Admob:{slot}:Clicked"), Event(steps.Fruit), Ad(GAAdAction.Clicked), Line($"AdEvent:{word}:LeaveApplication")];

    public static AdReport[] ClosedCall(string slot, AdSteps steps) =>
        [Line($"Admob:{slot}:Closed"), Event(steps.Closed), Line("On Ad Closed")];

    /// <param name="member">Converts an event to the type that the mode uses, because the cat game has an event type of its own.</param>
    public static AdUnitRow AppOpen(Func<AdmobGAEvents, Enum> member) => new(AdKind.AppOpen, "AppOpenAd")
    {
        Requested   = [OpenApp("Open Ad Load Call"), Event(member(AdmobGAEvents.AppOpenAd_Load))],
        NoInventory = [OpenApp("Open Ad Fail To Load"), Event(member(AdmobGAEvents.AppOpenAd_NoInventory)), OpenApp("Failed to load the ad. (reason: {0})")],
        Loaded      = [OpenApp("Open Ad Loaded"), Event(member(AdmobGAEvents.AppOpenAd_Loaded))],
        Showing     = [OpenApp("Open Ad Show Call"), Event(member(AdmobGAEvents.AppOpenAd_Show)), Event(member(AdmobGAEvents.AppOpenAd_WillDisplay))],
        Opened      = [OpenApp("Displayed app open ad"), Event(member(AdmobGAEvents.AppOpenAd_DidDisplay))],
        Seen        = [OpenApp("Recorded ad impression"), Event(member(AdmobGAEvents.AppOpenAd_DidRecordImpression))],
        Paid        = [OpenApp("Received paid event. (currency: {0}"), Event(member(AdmobGAEvents.AppOpenAd_PaidEvent))],
        Closed      = [OpenApp("Closed app open ad"), Event(member(AdmobGAEvents.AppOpenAd_Closed))],
        Refused     = [OpenApp("Failed to present the ad (reason: {0})"), Event(member(AdmobGAEvents.AppOpenAd_FailToShow))],
    };

    public static AdReport OpenApp(string text) => Debug("OpenApp: KX >> " + text);
}
