namespace Whiskrun;

/// <summary>The state of the cat game while it runs.</summary>
public static class ConstantCat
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

    public static int totalLevels = 5;

    /// <summary>Seconds of undisturbed play before something is offered.</summary>
    public static float VGPTime = 60;

    /// <summary>The chapter panel has been seen, so the next level begins without it.</summary>
    public static bool isGameStarted;

    /// <summary>Hide-and-seek was entered from the chapter panel, and leads back there.</summary>
    public static bool fromMenuToMini;

    /// <summary>Where a level stood when the cat jumped into the arcade machine; it goes on from there.</summary>
    public static (int Level, int Task, int Done)? LeftAt;

    public static bool ShowVGP,
        IsGPBackButton,
        isStorePanelActive,
        isCostumeChanging;

    public static bool canLog = true;

    public static class REWARDS
    {
        public static int LEVELCOMPLETECOINS = 50;
    }

    public static bool isInternetReachable => Device.IsOnline;

    public static void LogDesignEvent(string eventName)
    {
        Engine.Log.Write(eventName);
        Analytics.Design(eventName);
    }

    public static void LogProgressionEvent(GAProgressionStatus status, string world, string point, string phase, int prize)
    {
        Analytics.Progression(status, world, point, phase, prize);
        Log($"Prog:: {status}:{point}Test:");
    }

    public static void Log(object? value)
    {
        if (canLog)
            Engine.Log.Write("Log >> " + value);
    }
}
