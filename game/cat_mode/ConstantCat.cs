namespace Whiskrun;

/// <summary>The state of the cat game while it runs.</summary>
public static partial class ConstantCat
{
    public static bool FirstTimeAdShow = true;

    /// <summary>Costumes cost coins in place of a rewarded ad.</summary>
    public static bool CostumeBuy;

    /// <summary>The second ad units are used too.</summary>
    public static bool is2ndInterstitial,
        is2ndRewardedVideo;

    /// <summary>An ad may greet a player who comes back; not while she chases him.</summary>
    public static bool showAppOpenAd = true;

    public static bool isInHideNSeekGame;

    /// <summary>Where the rewarded ad that is shown was asked for.</summary>
    public static string PlacementforAds = "";

    public static bool isInternetReachable => Device.IsOnline;

    public static void LogDesignEvent(string eventName) => Analytics.Design(eventName);
}
