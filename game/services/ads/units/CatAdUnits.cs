/*
 * Sets what each ad unit of the cat game reports at each step. A row starts from a shared pattern,
 * and the helpers at the end extend or replace some of its report arrays, which AdUnit then runs
 * in array order. Fields are initialised from top to bottom, and each second unit reads its first
 * one, so the first must stay above it.
 */
using static AdPatterns;
using static AdReports;
using static Whiskrun.AdmobGAEvents;

namespace Whiskrun;

/// <summary>The ad units of the cat game. While one of their ads is shown, the ad that greets returning players is held back
/// only in the cat game, not in the main game.</summary>
// csharpier-ignore
static class CatAdUnits
{
    public static readonly AdUnitRow FirstInterstitial = CatInterstitial(
        "iad",
        "iAd",
        "InterstitialPlacement",
        new(
            LoadInterstitialAd,
            InterstitialAdLoaded,
            InterstitialAdNoInventory,
            ShowInterstitialAd,
            InterstitialAdWillDisplay,
            InterstitialAdDisplayed,
            InterstitialAdClicked,
            InterstitialAdClosed
        )
    );

    /// <summary>
    /// A step listed here replaces the whole array from CatInterstitial, so the Ad request report
    /// has to be repeated; Answered is kept. With IsLoadingFromRequest on, a second Load before the
    /// answer returns at once. Opened borrows a report by its position, so it depends on what
    /// FirstInterstitial puts first.
    /// </summary>
    public static readonly AdUnitRow SecondInterstitial = CatInterstitial(
        "iad2nd",
        "iad2nd",
        "2ndInterstitialPlacement",
        new(
            LoadScndInterstitialAd,
            scndInterstitialAdLoaded,
            scndInterstitialAdNoInventory,
            ShowScndInterstitialAd,
            scndInterstitialAdWillDisplay,
            scndInterstitialAdDisplayed,
            scndInterstitialAdClicked,
            scndInterstitialAdClosed
        )
    ) with
    {
        IsLoadingFromRequest = true,
        Requested = [Event(LoadScndInterstitialAd), Ad(GAAdAction.Request)],
        NoInventory =
        [
            Debug("Second Interstitial ad failed to load with error: {0}"),
            Line("Admob:iad2nd:NoInventory :: {0}"),
            Event(scndInterstitialAdNoInventory),
        ],
        Opened =
        [
            FirstInterstitial.Opened[0],
            Line("Admob:iad2nd:Displayed"),
            Event(scndInterstitialAdDisplayed),
            Ad(GAAdAction.Show),
            Line("AdEvent:iAd2nd:Show"),
        ],
    };

    public static readonly AdUnitRow FirstRewarded = WithoutBan(
        Rewarded(
            "rad",
            "rAd",
            "RewardedPlacemnet",
            "WhiskrunRewardeded",
            new(
                LoadRewardedAd,
                RewardedAdLoaded,
                RewardedAdNoInventory,
                ShowRewardedAd,
                RewardedAdWillDisplay,
                RewardedAdDisplayed,
                RewardedAdReward,
                RewardedAdClosed
            )
        )
    );

    /// <summary>
    /// AdUnit.Hear doesn't tell Earning: on a reward it only runs the Earned callback. These
    /// reports run only if a caller passes them to Tell.
    /// </summary>
    public static readonly AdUnitRow SecondRewarded = WithoutBan(
        Rewarded(
            "rad2nd",
            "rad2nd",
            "2ndRewardedPlacemnet",
            "2ndRewardedPlacemnet",
            new(
                Load2ndRewardedAd,
                Rewarded2ndAdLoaded,
                Rewarded2ndAdNoInventory,
                Show2ndRewardedAd,
                Rewarded2ndAdWillDisplay,
                Rewarded2ndAdDisplayed,
                Rewarded2ndAdReward,
                Rewarded2ndAdClosed
            ),
            notGiven: "Rewarded2ndAd",
            name: "Second Rewarded ad"
        )
    ) with
    {
        Earning = [FirstRewarded.Earning[0], Debug("KX >> rAd2nd delegate {0}")],
    };

    /// <summary>
    /// Looks up each event by name in the cat game's own enum, so a member named AppOpenAd_Clicked
    /// becomes the one declared there. Enum.Parse throws if the name is missing.
    /// </summary>
    public static readonly AdUnitRow Greeting = WithAdEvents(AppOpen(member => Enum.Parse<AdmobGAEvents>(member.ToString())));

    /// These units report a request when it goes out, not when it is answered.
    static AdUnitRow CatInterstitial(string slot, string word, string placement, AdSteps steps)
    {
        var row = WithoutBan(Interstitial(slot, word, placement, steps));
        // AdUnit tells Answered whether or not an ad came, so the AdEvent line is written after a
        // failed request too.
        return row with { Requested = [.. row.Requested, Ad(GAAdAction.Request)], Answered = [Line($"AdEvent:{word}:Request")] };
    }

    /// <summary>
    /// Delegates are equal if their method and target are, so this drops NoGreeting itself but
    /// would keep a lambda that calls it. The other reports stay in order.
    /// </summary>
    static AdUnitRow WithoutBan(AdUnitRow row) => row with { Showing = [.. row.Showing.Where(report => report != NoGreeting)] };

    /// <summary>
    /// Clicked is replaced, while the other steps listed keep the pattern's reports. AdUnit binds
    /// an ad before it tells Loaded, so the two bind lines follow the real binding.
    /// </summary>
    static AdUnitRow WithAdEvents(AdUnitRow row) =>
        row with
        {
            Requested = [Ad(GAAdAction.Request), .. row.Requested],
            Loaded = [.. row.Loaded, OpenApp("Open Ad Event Bind Call"), OpenApp("Open Ad All Event Bind"), Ad(GAAdAction.Loaded)],
            Showing = [.. row.Showing, OpenApp("Open Ad Show")],
            Opened = [.. row.Opened, Ad(GAAdAction.Show)],
            Clicked = [OpenApp("ad Clicked"), Event(AppOpenAd_Clicked)],
            Refused = [.. row.Refused, Ad(GAAdAction.FailedShow)],
        };
}
