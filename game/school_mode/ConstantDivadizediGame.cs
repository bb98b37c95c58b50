namespace badStundent;

/// <summary>The tuning of the school game, its state from scene to scene, and its reports to the analytics service.</summary>
public static partial class ConstantDivadizediGame
{
    public const string miniGamemode = "MiniGame";

    public static int totalLevels = 11;

    /// <summary>True while a level or the mini game is running.
    /// The next scene then begins without the page that has the "Play" button.</summary>
    public static bool isGameStarted;

    public static bool ShowVGP,
        ShowFirstTimeObjectiveIndicator,
        CameraRotate,
        showAppOpenAd;

    /// <summary>The index of the next classmate to join a queue.</summary>
    public static int randomKid;

    public static bool canLog = true;

    // -- the mini game

    public static bool isIadInMiniGame = true;

    /// <summary>Seconds from the start of the mini game to its ad, and the value it is reset to after each ad.</summary>
    public static float isIadInMiniGameTime = 65,
        IadInMiniGameTemp = 65;

    /// <summary>The length of the countdown before the mini game's ad, in seconds.</summary>
    public static float fillDuration = 5;

    /// <summary>How many things the player can throw after the lesson before most of them cost an ad.</summary>
    public static int miniGameUsageSecondTime = 2;

    /// <summary>True from the throw that ends the mini game's lesson until the teacher has got over it.</summary>
    public static bool hitted;

    // -- kept for tuning, but not read by anything yet

    // csharpier-ignore
    public static float hintFlashingTimer = 30, adIntervalNoThanks = 90, MorphTimer = 20, ChickenTimer = 10, PlayerSpeed = 3.6f,
        BackFillTimer = 60, BackFillTimerForNewUser = 30, VGPTime = 60, NoThanksAdTime = 60;

    // csharpier-ignore
    public static bool UsePaidEvent = true, canNotify = true, is2ndInterstitial = true, is2ndRewardedVideo = true, FirstTimeAdShow = true,
        CanReviveThroughRad = true, showWrongOption = true, ShowFirstTimeNoThanksAd = true;

    public static int levelNumberToShowMorphTutorial = 3;
    public static string IsFirstTime = "IsFirstTime";

    public static bool isInternetReachable => Device.IsOnline;

    public static void LogDesignEvent(string eventName)
    {
        Engine.Log.Write("School event: " + eventName);
        global::Analytics.Design(eventName);
    }

    public static void LogProgressionEvent(GAProgressionStatus status, string world, string point, string phase, int score)
    {
        global::Analytics.Progression(status, world, point, phase, score);
        Log($"Prog:: {status}:{point}Test:");
    }

    public static void Log(object value)
    {
        if (canLog)
            Engine.Log.Write("Log >> " + value);
    }

    /// <summary>Sorts computers into three classes by their score: 1 is the weakest, 0 is weak, 2 is good.</summary>
    public static class DeviceData
    {
        public static float deviceScore = 25,
            lowTierDeviceScore = 65,
            potatoTierDeviceScore = 40;

        public static int deviceCalibre;

        public static float DeviceScore
        {
            get => deviceScore;
            set
            {
                deviceScore = value;
                SetDeviceTier();
            }
        }

        public static void SetDeviceTier() =>
            deviceCalibre =
                deviceScore <= potatoTierDeviceScore ? 1
                : deviceScore <= lowTierDeviceScore ? 0
                : 2;
    }
}
