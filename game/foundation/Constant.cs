using System.Globalization;

public enum DevicePerformance
{
    Low,
    Medium,
    High,
}

public enum CurrentRegion
{
    india,
    Other,
}

/// <summary>Why a level was lost: the prank went wrong, or the teacher found out.</summary>
public enum LevelFailCase
{
    PrankFailed,
    PrankDetected,
}

public delegate void BasicCallBack();

/// <summary>The state of the whole game while it runs. Nothing here is saved: every launch starts with the values below.</summary>
public static partial class Constant
{
    public enum MiniGames
    {
        raveZedAveMode,
        MiniGamesMode,
    }

    // -- level and episode

    public static int currentEpisode = 1;

    /// <summary>The level within the episode, counted from 1.</summary>
    public static int CurrLevel;

    /// <summary>If above 0, this level is loaded next, once, instead of <see cref="CurrLevel"/>.</summary>
    public static int ReplayLevel;

    public static int CurrEP = 1;
    public static int totalNumberOfLevels = 29;
    public static int levelValue = 1;

    /// <summary>True while the level's clock is running.</summary>
    public static bool isLvlProgressionStart;

    /// <summary>Stars collected in the last level, for the screen that follows it.</summary>
    public static int levelCollectedStars;

    /// <summary>How many times the teacher has caught the player in this level or, between levels, in the last one.</summary>
    public static int levelCatches;

    /// <summary>How long the level has been running, in whole seconds.</summary>
    public static int LevelProgressionTime;

    public static bool IS_LEVEL_COMPLETE;
    public static bool IS_EVENTS_BASED_LEVEL_COMPLETE;
    public static bool LevelWinFailDone;

    /// <summary>True in the capture-the-flag game, which has its own scene, levels and screens.</summary>
    public static bool isEventsBasedGame;

    public static bool isVideoBaseChapter;
    public static int DLCDownloadingChapterNo;
    public static List<int> DLCEpisodeLoadedAssets = [];
    public static string VideoFolder = "";
    public static bool allLevelsUnlocked;
    public static bool allEpisodesUnlocked;
    public static int Count;
    public static int objectsCounter;

    // -- how powerful the device is, set in the splash scene

    public static DevicePerformance myPerformance = DevicePerformance.Low;
    public static bool isLowEndDevice;
    public static bool isLowRamDevice;

    /// <summary>How far the player's camera sees on low-end devices; 0 or less changes nothing.</summary>
    public static float explicitPlayerCameraFar = -100;

    public static float explicitSecondaryCameraFar = -100;

    // -- log and analytics

    public static bool canLog = true;

    /// <summary>While true, nothing is sent to the primary analytics service.</summary>
    public static bool isAmazonBuild;

    /// <summary>True once the secondary analytics service is ready; before that, nothing is sent to it.</summary>
    public static bool IS_FIREBASE_INITIALIZE;

    public static bool UsePaidEvent = true;
    public static bool canNotify = true;

    // -- ads

    public static bool isAdmobInitialized;
    public static bool IS_OPEN_AD;
    public static bool IsSmartSegmentation;
    public static string[] OpenAdAndSegmentation = ["0", "0"];

    /// <summary>How many more app-open ads can be shown in this run.</summary>
    public static int APP_OPEN_AD_SHOW_COUNT = 10;

    /// <summary>If true, no app-open ad is shown when the player next returns, because he is coming from another ad or a link.</summary>
    public static bool isAppOpenAd_NoDisplay;

    public static bool dontShowAppOpenAd;
    public static bool showAdOnLoadScreen = true;

    /// <summary>The place in the game that asked for the current rewarded ad.</summary>
    public static string PlacementforAds = "";

    public static bool fromSplashScreen;

    // -- tuned by the remote configuration

    public static int LevelCompleteCoinsDivider = 2;
    public static int FreeTickets = 3;
    public static int ChapterUnlockOnDailyGift = 9;
    public static float initialEnergy = 100;
    public static float footstepTimer = 35;
    public static bool arrowenable = true;
    public static bool footstepenable = true;

    /// <summary>
    /// True if the footsteps that guide the player cost an ad instead of tickets. The first applies in the store, the second in the level.
    /// </summary>
    public static bool FootStepRad = true,
        FootStepRadNew = true;

    public static string FlyingInventory = "1,60";
    public static bool IsFlyingInventoryEnable = true;
    public static float FlyingInventoryTime = 60;
    public static int miniGameEnableLevelCount = 5;
    public static bool miniGameSelect;
    public static MiniGames miniGamesCurrentMode = MiniGames.MiniGamesMode;
    public static bool useSeperateMusicForHalloween;

    /// <summary>Chapters hidden on devices with little memory, such as "7,12".</summary>
    public static string ChaptersToDisableOnLowEnd = "";

    /// <summary>How many rewarded ads (entry 0) or stars (entry 1) it takes to unlock a level.</summary>
    public static string?[] RadValuesForUnlockingLevels = new string?[16];

    /// <summary>How many stars it takes to unlock a level, for each episode.</summary>
    public static string?[] StarValuesForUnlockingLevels = new string?[18];

    public static int CatPopUpLevel = 4,
        CatPopupLevelInterval = 2,
        CatPopUpIteration;
    public static int VGPActiveRegionWise;
    public static CurrentRegion currentRegion = CurrentRegion.Other;
    public static bool FirstModeSelect = true;

    /// <summary>What it takes to earn each badge of the capture-the-flag game.</summary>
    public static int FlagCapturer = 15,
        GadgetChamp = 10,
        FlagVeteran = 20;

    // -- the result of a capture-the-flag match

    public static int teacherDetectionScore,
        BestScores,
        RewardTickets,
        totalGadgetsUsed,
        totalSecuredFlags,
        badgeTicketReward;
    public static bool usedAnyPowerUp;

    // -- hints, instructions and boosters inside a level

    /// <summary>The index of the current group of hints.</summary>
    public static int HintCount;

    /// <summary>The index of the current instruction, and of the previous one.</summary>
    public static int InstructionsCount,
        previousInstructionIndex;

    public static int bonusHintsMultiplier = 1;
    public static bool boosterShownInLevel;
    public static int[] boostersOccurence = [];
    public static bool isGameLaunch;

    /// <summary>While true, the player loses no energy, and the screen doesn't flash when he is hurt.</summary>
    public static bool isUnlimitedEnergyBoosterActive;

    public static bool isCatInHand;
    public static float storeTutorialOffset = 0.015f;

    // -- side modes, menus and multiplayer

    /// <summary>How the player got into each side mode, such as by paying coins or by watching an ad.</summary>
    public static string teaserModeEnterance = "",
        DivAdizediModeEnterance = "",
        raveZedAveModeEnterance = "",
        WhiskrunModeEnterance = "";

    public static int MinutesForTeaserMode,
        SecondsForTeaserMode;
    public static int ShowScufflewickPanel;
    public static int DailyGiftCycleIndex;
    public static string Prefix = "";
    public static int[] GiftBoxLocationIndex = [-1, -1, -1];
    public static int GiftBoxLocationIndexForTutorialLevel1 = -1;
    public static bool IsGiftBoxAlreadyCollected;
    public static int MultiplayerWinRewardForTeacher = 70,
        MultiplayerWinRewardForTheif = 100;

    // -- helpers

    public static bool isInternetReachable => Device.IsOnline;
    public static bool IsInternetReacheable => Device.IsOnline;

    public static void SetLandscapeOnly() => Screen.IsPortrait = false;

    public static void SetPortriat() => Screen.IsPortrait = true;

    /// <summary>Converts a date to text so that it can be saved. Fractions of a second are lost.</summary>
    public static string ConvertDateTimeToString(DateTime date) => date.ToString("R", CultureInfo.InvariantCulture);

    /// <summary>Reads a saved date. Returns the current time if the text isn't a date, so that a damaged timer simply restarts.</summary>
    public static DateTime ConverStringToDateTime(string text) =>
        DateTime.TryParseExact(text, "R", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : Time.Today;
}
