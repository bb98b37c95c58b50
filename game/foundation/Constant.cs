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

/// <summary>Why a level was lost: the prank went wrong, or she found out.</summary>
public enum LevelFailCase
{
    PrankFailed,
    PrankDetected,
}

public delegate void BasicCallBack();

/// <summary>The state of the whole game while it runs. Nothing here is saved: every launch starts from the values below.</summary>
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

    /// <summary>Above 0: the level that the next spawn plays once in place of <see cref="CurrLevel"/>.</summary>
    public static int ReplayLevel;

    public static int CurrEP = 1;
    public static int totalNumberOfLevels = 29;
    public static int levelValue = 1;

    /// <summary>The level clock counts.</summary>
    public static bool isLvlProgressionStart;

    /// <summary>Stars collected in the level that ended last, for the screen after it.</summary>
    public static int levelCollectedStars;

    /// <summary>How often she got hold of him in the level that is played, or was played last.</summary>
    public static int levelCatches;

    /// <summary>Whole seconds that the level has run.</summary>
    public static int LevelProgressionTime;

    public static bool IS_LEVEL_COMPLETE;
    public static bool IS_EVENTS_BASED_LEVEL_COMPLETE;
    public static bool LevelWinFailDone;

    /// <summary>The flag-capture game is played: it has its own scene, levels and screens.</summary>
    public static bool isEventsBasedGame;

    public static bool isVideoBaseChapter;
    public static int DLCDownloadingChapterNo;
    public static List<int> DLCEpisodeLoadedAssets = [];
    public static string VideoFolder = "";
    public static bool allLevelsUnlocked;
    public static bool allEpisodesUnlocked;
    public static int Count;
    public static int objectsCounter;

    // -- device class, set in the splash

    public static DevicePerformance myPerformance = DevicePerformance.Low;
    public static bool isLowEndDevice;
    public static bool isLowRamDevice;

    /// <summary>Far distance forced on the player's camera in the low-end mode; 0 or less forces nothing.</summary>
    public static float explicitPlayerCameraFar = -100;

    public static float explicitSecondaryCameraFar = -100;

    // -- log and analytics

    public static bool canLog = true;

    /// <summary>While true the primary analytics service hears nothing.</summary>
    public static bool isAmazonBuild;

    /// <summary>The secondary analytics service is ready; before that it hears nothing.</summary>
    public static bool IS_FIREBASE_INITIALIZE;

    public static bool UsePaidEvent = true;
    public static bool canNotify = true;

    // -- ads

    public static bool isAdmobInitialized;
    public static bool IS_OPEN_AD;
    public static bool IsSmartSegmentation;
    public static string[] OpenAdAndSegmentation = ["0", "0"];

    /// <summary>App-open ads left for this run.</summary>
    public static int APP_OPEN_AD_SHOW_COUNT = 10;

    /// <summary>The next return to the game shows no app-open ad, since the player comes from another ad or a link.</summary>
    public static bool isAppOpenAd_NoDisplay;

    public static bool dontShowAppOpenAd;
    public static bool showAdOnLoadScreen = true;

    /// <summary>Where the rewarded ad that is shown was asked for.</summary>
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

    /// <summary>The footsteps guide costs a rewarded ad in place of tickets: in the store, and in the level.</summary>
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

    /// <summary>Rewarded ads, then stars, that unlock a level.</summary>
    public static string?[] RadValuesForUnlockingLevels = new string?[16];

    /// <summary>Stars that unlock a level, by episode.</summary>
    public static string?[] StarValuesForUnlockingLevels = new string?[18];

    public static int CatPopUpLevel = 4,
        CatPopupLevelInterval = 2,
        CatPopUpIteration;
    public static int VGPActiveRegionWise;
    public static CurrentRegion currentRegion = CurrentRegion.Other;
    public static bool FirstModeSelect = true;

    /// <summary>What the badges of the flag-capture game ask for.</summary>
    public static int FlagCapturer = 15,
        GadgetChamp = 10,
        FlagVeteran = 20;

    // -- result of a flag-capture match

    public static int teacherDetectionScore,
        BestScores,
        RewardTickets,
        totalGadgetsUsed,
        totalSecuredFlags,
        badgeTicketReward;
    public static bool usedAnyPowerUp;

    // -- hints, instructions and boosters inside a level

    /// <summary>The group of hints reached.</summary>
    public static int HintCount;

    /// <summary>The instruction shown, and the one before it.</summary>
    public static int InstructionsCount,
        previousInstructionIndex;

    public static int bonusHintsMultiplier = 1;
    public static bool boosterShownInLevel;
    public static int[] boostersOccurence = [];
    public static bool isGameLaunch;

    /// <summary>No hurt effect and no loss of energy.</summary>
    public static bool isUnlimitedEnergyBoosterActive;

    public static bool isCatInHand;
    public static float storeTutorialOffset = 0.015f;

    // -- side modes, menus and multiplayer

    /// <summary>How the menu entered a side mode.</summary>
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

    /// <summary>The pull-the-pin game is held upright.</summary>
    public static void SetPortriat() => Screen.IsPortrait = true;

    /// <summary>A date as saved text; its fractions of a second are lost.</summary>
    public static string ConvertDateTimeToString(DateTime date) => date.ToString("R", CultureInfo.InvariantCulture);

    /// <summary>Reads a saved date. Text that is none counts as now, so that a damaged timer starts anew.</summary>
    public static DateTime ConverStringToDateTime(string text) =>
        DateTime.TryParseExact(text, "R", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : Time.Today;
}
