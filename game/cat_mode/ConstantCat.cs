namespace Whiskrun;

/// <summary>The state of the cat game while it runs.</summary>
public static class ConstantCat
{
    public static bool FirstTimeAdShow = true;

    /// <summary>Whether costumes are paid for with coins instead of an ad.</summary>
    public static bool CostumeBuy;

    /// <summary>Whether the second ad unit of each kind is used too.</summary>
    public static bool is2ndInterstitial,
        is2ndRewardedVideo;

    /// <summary>
    /// Whether an ad may greet a player who comes back to the game. False while she
    /// is hitting the cat or scolding the dog, and after the level's last task.
    /// </summary>
    public static bool showAppOpenAd = true;

    public static bool isInHideNSeekGame;

    /// <summary>Where in the game the player asked for the current rewarded ad.</summary>
    public static string PlacementforAds = "";

    public static int totalLevels = 5;

    /// <summary>Seconds of undisturbed play before the player is offered a special thing to throw.</summary>
    public static float VGPTime = 60;

    /// <summary>True once the chapter panel has been seen, so that the next level begins without it.</summary>
    public static bool isGameStarted;

    /// <summary>True if hide-and-seek was entered from the chapter panel, so that it leads back there.</summary>
    public static bool fromMenuToMini;

    /// <summary>How far the player had got in the level, and where the cat stood, when it jumped into the arcade machine.
    /// Afterwards, the level continues from there.</summary>
    public static (int Level, int Task, int Done, Vector3 Place)? LeftAt;

    public static bool ShowVGP,
        IsGPBackButton,
        isCostumeChanging;

    public static bool isStorePanelActive => UIManager.instance?.dressing.characterSelectionPanel.Active == true;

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
