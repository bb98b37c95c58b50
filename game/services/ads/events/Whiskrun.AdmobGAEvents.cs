/*
 * Names the events that the cat game's ads can report, and gives some of them their own text.
 * AdmobGA_HelperCat.GA_Log turns a value into its member name and looks for a Sent text here
 * first, then on the field of the same name in the main game's enum. The text found goes out
 * behind "Admob:Whiskrun:"; if neither enum has one, nothing is sent. The name of a member without
 * a text is therefore a lookup key, and renaming it on one side only changes or silences its
 * report.
 */
namespace Whiskrun;

/// <summary>The events of the cat game's ads.
/// A member without `[Sent]` is reported under the event name of its namesake in the main game.</summary>
// csharpier-ignore
public enum AdmobGAEvents
{
    /// <summary>
    /// The lookup here returns null, so the text comes from Initializing in the main game's enum.
    /// The two names must agree letter for letter, because GetField is case-sensitive.
    /// </summary>
    Initializing,
    Initialized,
    LoadOnLoadingInterstitialAd,
    OnLoadingInterstitialAdLoaded,
    ShowOnLoadingInterstitialAd,
    OnLoadingInterstitialAdWillDisplay,
    OnLoadingInterstitialAdDisplayed,
    OnLoadingInterstitialAdNoInventory,
    OnLoadingInterstitialAdClicked,
    OnLoadingInterstitialAdClosed,
    LoadRaveZedAveInterstitialAd,
    RaveZedAveInterstitialAdLoaded,
    ShowRaveZedAveInterstitialAd,
    RaveZedAveInterstitialAdWillDisplay,
    RaveZedAveInterstitialAdDisplayed,
    RaveZedAveInterstitialAdNoInventory,
    RaveZedAveInterstitialAdClicked,
    RaveZedAveInterstitialAdClosed,
    RaveZedAveInterstitialAdPaidEvent,
    LoadRaveZedAveRewardedAd,
    RaveZedAveRewardedAdLoaded,
    /// <summary>
    /// The name departs from the pattern of its neighbours, but it is looked up as it stands, so
    /// change it only together with its namesake in the main game.
    /// </summary>
    ShowPullTheRewardedAd,
    RaveZedAveRewardedAdWillDisplay,
    RaveZedAveRewardedAdDisplayed,
    RaveZedAveRewardedAdNoInventory,
    RaveZedAveRewardedAdClicked,
    RaveZedAveRewardedAdClosed,
    RaveZedAveRewardedAdReward,
    RaveZedAveRewardedAdPaidEvent,
    LoadOnBoosterInterstitialAd,
    OnBoosterInterstitialAdLoaded,
    ShowOnBoosterInterstitialAd,
    OnBoosterInterstitialAdWillDisplay,
    OnBoosterInterstitialAdDisplayed,
    OnBoosterInterstitialAdNoInventory,
    OnBoosterInterstitialAdClicked,
    OnBoosterInterstitialAdClosed,
    LoadInterstitialPortraitAd,
    InterstitialPortraitAdLoaded,
    ShowInterstitialPortraitAd,
    InterstitialPortraitAdWillDisplay,
    InterstitialPortraitAdDisplayed,
    InterstitialPortraitAdNoInventory,
    InterstitialPortraitAdClicked,
    InterstitialPortraitAdClosed,
    InterstitialPortraitAdPaidEvent,
    LoadRewardedPortraitAd,
    RewardedPortraitAdLoaded,
    ShowRewardedPortraitAd,
    RewardedPortraitAdWillDisplay,
    RewardedPortraitAdDisplayed,
    RewardedPortraitAdNoInventory,
    RewardedPortraitAdStarted,
    RewardedPortraitAdReward,
    RewardedPortraitAdClicked,
    RewardedPortraitAdClosed,
    RewardedPortraitAdPaidEvent,
    LoadInterstitialAd,
    LoadVideoAd,
    LoadRewardedAd,
    FootStepLoadRewardedAd,

    /// <summary>
    /// A text given here wins, and the main game's enum isn't searched at all. This member goes out
    /// as "Admob:Whiskrun:rAd2nd:Request", and renaming it wouldn't change that.
    /// </summary>
    [Sent("rAd2nd:Request")]
    Load2ndRewardedAd,

    [Sent("rAd2nd:Loaded")]
    Rewarded2ndAdLoaded,

    [Sent("rAd2nd:NoInventory")]
    Rewarded2ndAdNoInventory,

    [Sent("rAd2nd:PaidEvent")]
    Rewarded2ndAdPaidEvent,

    [Sent("rAd2nd:Displayed")]
    Rewarded2ndAdDisplayed,

    [Sent("rAd2nd:Closed")]
    Rewarded2ndAdClosed,

    [Sent("rAd2nd:ShowCall")]
    Show2ndRewardedAd,

    [Sent("rAd2nd:WillDisplay")]
    Rewarded2ndAdWillDisplay,

    [Sent("rAd2nd:Reward")]
    Rewarded2ndAdReward,
    /// <summary>
    /// From here on the names are lookup keys again, up to the next member that has a text.
    /// </summary>
    InterstitialAdLoaded,
    VideoAdLoaded,
    RewardedAdLoaded,
    FootStepRewardedAdLoaded,
    ShowInterstitialAd,
    ShowVideoAd,
    ShowRewardedAd,
    FootStepShowRewardedAd,
    InterstitialAdWillDisplay,
    VideoAdWillDisplay,
    RewardedAdWillDisplay,
    FootStepRewardedAdWillDisplay,
    InterstitialAdDisplayed,
    VideoAdDisplayed,
    RewardedAdDisplayed,
    FootStepRewardedAdDisplayed,
    InterstitialAdNoInventory,
    VideoAdNoInventory,
    RewardedAdNoInventory,
    FootStepRewardedAdNoInventory,
    RewardedAdStarted,
    RewardedAdReward,
    FootStepRewardedAdReward,
    InterstitialAdClicked,
    VideoAdClicked,
    RewardedAdClicked,
    FootStepRewardedAdClicked,
    InterstitialAdClosed,
    VideoAdClosed,
    RewardedAdClosed,
    FootStepRewardedAdClosed,
    AdaptersInitialized,
    AdaptersNotInitialized,
    RewardedAdPaidEvent,
    FootStepRewardedAdPaidEvent,
    InterstitialAdPaidEvent,
    LoadingInterstitialAdPaidEvent,
    /// <summary>
    /// The underscore is part of the key in this group, too.
    /// </summary>
    AppOpenAd_Load,
    AppOpenAd_Show,
    AppOpenAd_Loaded,
    AppOpenAd_WillDisplay,
    AppOpenAd_DidDisplay,
    AppOpenAd_DidRecordImpression,
    AppOpenAd_PaidEvent,
    AppOpenAd_NoInventory,
    AppOpenAd_Closed,
    AppOpenAd_Clicked,
    AppOpenAd_FailToShow,
    InterstitialNotShownAdInLoading,
    InterstitialNotShownAdNotLoaded,
    InterstitialNotShownAdmobNotInitialized,
    InterstitialRequestNotSendAdInLoading,
    InterstitialRequestNotSendAdAlreadyLoaded,
    InterstitialRequestNotSendAdmobNotInitialized,

    [Sent("iAd2nd:Request")]
    LoadScndInterstitialAd,

    /// <summary>
    /// The small first letter needs no match in the main game, because the text is found on this
    /// member.
    /// </summary>
    [Sent("iAd2nd:Loaded")]
    scndInterstitialAdLoaded,

    [Sent("iAd2nd:ShowCall")]
    ShowScndInterstitialAd,

    [Sent("iAd2nd:WillDisplay")]
    scndInterstitialAdWillDisplay,

    [Sent("iAd2nd:Displayed")]
    scndInterstitialAdDisplayed,

    [Sent("iAd2nd:Closed")]
    scndInterstitialAdClosed,

    [Sent("iAd2nd:Clicked")]
    scndInterstitialAdClicked,

    [Sent("iAd2nd:PaidEvent")]
    scndInterstitialAdPaidEvent,

    [Sent("iAd2nd:NoInventory")]
    scndInterstitialAdNoInventory,
    /// <summary>
    /// Has no text, unlike the other members for this interstitial above, so it is reported only if
    /// the main game's enum has a text for exactly this name.
    /// </summary>
    scndInterstitialNotShownAdmobNotInitialized,
    /// <summary>
    /// The event carries no measured time. Whoever logs it has to choose the member that fits, and
    /// each of these names needs its own text in the main game's enum to be reported.
    /// </summary>
    InterstitialAd2ndLoadedTimeLessThan3,
    InterstitialAd2ndLoadedTimeLessThan5,
    InterstitialAd2ndLoadedTimeLessThan10,
    InterstitialAd2ndLoadedTimeLessThan15,
    InterstitialAd2ndLoadedTimeLessThan20,
    InterstitialAd2ndLoadedTimeGreaterThan20,
}
