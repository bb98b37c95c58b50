namespace PullTheString;

/// <summary>What the pull-the-pin game remembers while the program runs: tuning, the selected level and the next scene.</summary>
public static class Utilities
{
    public const int LevelCount = 30;

    public const string SplashScene = "SplashRaveZedAve",
        GameplayScene = "RaveZedAveAssets/Scenes/RaveZedAve",
        MenuScene = "Scenes/MainMenu";

    /// <summary>The key of the store page's address in the settings file.</summary>
    public const string StorePage = "store";

    public static int currentSelectedLevel = 1;
    public static int coinsOnLevelComplete = 10;
    public static int coinsOnWelcomeBack = 250;
    public static int currentHouseBG;
    public static bool showLevel1Varient = true;

    /// <summary>Joined together, these list the number of the template for each level.</summary>
    public static string LevelNoVarient = "1,2,3,4,5,6,7,8,",
        LevelNoVarient2 = "9,10,11,12,13,14";

    public static bool IsStartTap;
    public static bool WasWelcomed;
    public static bool allLevelsUnlocked = true;
    public static string nextSceneToLoadPath = GameplayScene;

    // -- tuned by remote settings

    public static float WaitBeforeLevelStart = 3;
    public static float SPINNER_AD_LOAD_WAIT = 5;
    public static bool SkipIadAfter1st2Levels;
    public static float ShowNextButtonAfterDelay;
    public static bool RegisterFirebasePaidEvents = true;
    public static bool IS_OPEN_AD = true;
    public static bool miniGameBtn = true;
    public static int APP_OPEN_AD_SHOW_COUNT = 10;
    public static bool isAppOpenAd_NoDisplay;
    public static bool NewSession = true;
    public static bool dontShowAppOpenAd;

    public static int currentEpisode => 1;
    public static string? RateUsURL => Links.Address(StorePage);

    public static void AddCoins(int coinsAmount)
    {
        PreferenceHandler.coins += coinsAmount;
        MenusManager.Instance?.CallUpdateUI();
    }

    /// <summary>
    /// Saves a win and pays for it at once, because the player may leave
    /// before the popup appears. After the last level, the first one follows.
    /// </summary>
    public static void MoveOnOneLevel()
    {
        AddCoins(coinsOnLevelComplete);
        if (PreferenceHandler.currentLevel == currentSelectedLevel)
            PreferenceHandler.currentLevel++;
        if (++currentSelectedLevel > LevelCount)
            PreferenceHandler.currentLevel = currentSelectedLevel = 1;
    }

    /// <summary>Changes the scene behind the loading popup.</summary>
    public static void Load(string scenePath, GameState loading = GameState.LOADING)
    {
        nextSceneToLoadPath = scenePath;
        GameStateManager.Instance!.ChangeGameState(loading);
    }

    public static void LeaveForMainGame()
    {
        Constant.SetLandscapeOnly();
        Load(nameof(SceneNames.Menu), GameState.MAIN_LOADING);
    }
}

public enum SceneNames
{
    MainMenu,
    RaveZedAve,
    Menu,
}
