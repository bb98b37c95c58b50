/*
 * Lists the events of the school game's ads together with the text sent for each.
 * AdmobGA_Helper.GA_Log finds the text through the member's name, and LogGAEvent puts "Admob:" in
 * front of it before passing it on. Unlike the cat game's events, these have no second enum to
 * fall back on, so a text has to stand here. Since the text is written out in full, a member can
 * be renamed without changing its report, whereas editing the text changes the event's name in the
 * reports.
 */
namespace badStundent;

/// <summary>The events of the school game's ads. Members without a text are never sent.</summary>
// csharpier-ignore
public enum AdmobGA_Events
{
    /// <summary>
    /// Goes out as "Admob:Initializing": GetName gives the member's name, Of reads this text from
    /// the field, and LogGAEvent adds the prefix.
    /// </summary>
    [Sent("Initializing")]
    Initializing,

    [Sent("Initialized")]
    Initialized,

    [Sent("Bonkfest:iAdOnLoading:Request")]
    LoadOnLoadingInterstitialAd,

    [Sent("Bonkfest:iAdOnLoading:Loaded")]
    OnLoadingInterstitialAdLoaded,

    [Sent("Bonkfest:iAdOnLoading:ShowCall")]
    ShowOnLoadingInterstitialAd,

    [Sent("Bonkfest:iAdOnLoading:WillDisplay")]
    OnLoadingInterstitialAdWillDisplay,

    [Sent("Bonkfest:iAdOnLoading:Displayed")]
    OnLoadingInterstitialAdDisplayed,

    [Sent("Bonkfest:iAdOnLoading:NoInventory")]
    OnLoadingInterstitialAdNoInventory,

    [Sent("Bonkfest:iAdOnLoading:Clicked")]
    OnLoadingInterstitialAdClicked,

    [Sent("Bonkfest:iAdOnLoading:Closed")]
    OnLoadingInterstitialAdClosed,

    /// <summary>
    /// Separate from LoadingInterstitialAdPaidEvent further down, which has a different last part,
    /// so the two are reported as different events.
    /// </summary>
    [Sent("Bonkfest:iAdOnLoading:PaidEvent")]
    OnLoadingInterstitialAdPaidEvent,

    [Sent("Bonkfest:Banner:Request")]
    LoadBannerAd,

    [Sent("Bonkfest:iAd:Request")]
    LoadInterstitialAd,

    [Sent("Bonkfest:vAd:Request")]
    LoadVideoAd,

    [Sent("Bonkfest:rAd:Request")]
    LoadRewardedAd,

    [Sent("Bonkfest:Banner:Loaded")]
    BannerAdLoaded,

    [Sent("Bonkfest:iAd:Loaded")]
    InterstitialAdLoaded,

    [Sent("Bonkfest:vAd:Loaded")]
    VideoAdLoaded,

    [Sent("Bonkfest:rAd:Loaded")]
    RewardedAdLoaded,

    [Sent("Bonkfest:Banner:ShowCall")]
    ShowBannerAd,

    [Sent("Bonkfest:iAd:ShowCall")]
    ShowInterstitialAd,

    [Sent("Bonkfest:vAd:ShowCall")]
    ShowVideoAd,

    /// <summary>
    /// The plural is only in the member's name; the report says "rAd:ShowCall", in line with the
    /// other formats.
    /// </summary>
    [Sent("Bonkfest:rAd:ShowCall")]
    ShowRewardedAds,
    /// <summary>
    /// Of finds this field but no attribute on it and returns null, so the pattern in GA_Log
    /// doesn't match and the call ends without a log line or a report.
    /// </summary>
    BannerAdWillDisplay,

    [Sent("Bonkfest:iAd:WillDisplay")]
    InterstitialAdWillDisplay,

    [Sent("Bonkfest:vAd:WillDisplay")]
    VideoAdWillDisplay,

    [Sent("rAd:Bonkfest:WillDisplay")]
    RewardedAdWillDisplay,

    [Sent("Bonkfest:iAd:Displayed")]
    InterstitialAdDisplayed,

    [Sent("Bonkfest:vAd:Displayed")]
    VideoAdDisplayed,

    [Sent("Bonkfest:rAd:Displayed")]
    RewardedAdDisplayed,

    [Sent("Bonkfest:Banner:NoInventory")]
    BannerAdNoInventory,

    [Sent("Bonkfest:iAd:NoInventory")]
    InterstitialAdNoInventory,

    [Sent("Bonkfest:vAd:NoInventory")]
    VideoAdNoInventory,

    [Sent("Bonkfest:rAd:NoInventory")]
    RewardedAdNoInventory,

    [Sent("Bonkfest:rAd:Started")]
    RewardedAdStarted,

    [Sent("Bonkfest:rAd:Reward")]
    RewardedAdReward,

    [Sent("Bonkfest:Banner:Clicked")]
    BannerAdClicked,

    [Sent("Bonkfest:iAd:Clicked")]
    InterstitialAdClicked,

    [Sent("Bonkfest:vAd:Clicked")]
    VideoAdClicked,

    [Sent("Bonkfest:rAd:Clicked")]
    RewardedAdClicked,

    [Sent("Bonkfest:Banner:Closed")]
    BannerAdClosed,

    [Sent("Bonkfest:Banner:PaidEvent")]
    BannerAdPaidEvent,

    [Sent("Bonkfest:iAd:Closed")]
    InterstitialAdClosed,

    [Sent("Bonkfest:vAd:Closed")]
    VideoAdClosed,

    [Sent("Bonkfest:rAd:Closed")]
    RewardedAdClosed,

    /// <summary>
    /// The adapter events leave out the "Bonkfest" part, as do the two initializing events at the
    /// top.
    /// </summary>
    [Sent("Adapters:Initialized")]
    AdaptersInitialized,

    [Sent("Adapters:NotInitialized")]
    AdaptersNotInitialized,

    [Sent("Bonkfest:rAd:PaidEvent")]
    RewardedAdPaidEvent,

    [Sent("Bonkfest:iAd:PaidEvent")]
    InterstitialAdPaidEvent,

    [Sent("Bonkfest:iAdOnLoading:LoadingPaidEvent")]
    LoadingInterstitialAdPaidEvent,

    /// <summary>
    /// Name and text differ here: loading is reported as "Request", and further down DidDisplay as
    /// "Displayed", the same last parts that the other formats use.
    /// </summary>
    [Sent("Bonkfest:AppOpenAd:Request")]
    AppOpenAd_Load,

    [Sent("Bonkfest:AppOpenAd:ShowCall")]
    AppOpenAd_Show,

    [Sent("Bonkfest:AppOpenAd:Loaded")]
    AppOpenAd_Loaded,

    [Sent("Bonkfest:AppOpenAd:WillDisplay")]
    AppOpenAd_WillDisplay,

    [Sent("Bonkfest:AppOpenAd:Displayed")]
    AppOpenAd_DidDisplay,

    [Sent("Bonkfest:AppOpenAd:DidRecordImpression")]
    AppOpenAd_DidRecordImpression,

    [Sent("Bonkfest:AppOpenAd:PaidEvent")]
    AppOpenAd_PaidEvent,

    [Sent("Bonkfest:AppOpenAd:NoInventory")]
    AppOpenAd_NoInventory,

    [Sent("Bonkfest:AppOpenAd:Closed")]
    AppOpenAd_Closed,

    [Sent("Bonkfest:AppOpenAd:Clicked")]
    AppOpenAd_Clicked,

    [Sent("Bonkfest:AppOpenAd:FailToShow")]
    AppOpenAd_FailToShow,
    /// <summary>
    /// Can be passed to GA_Log, but has no effect there until it is given a text.
    /// </summary>
    BannerAd_FailToShow,

    /// <summary>
    /// Reported under "iAd:RequestStatus", apart from the "Bonkfest:iAd" events.
    /// </summary>
    [Sent("iAd:RequestStatus:AdmobNotInitialized")]
    AdMobNotInitialized,
}
