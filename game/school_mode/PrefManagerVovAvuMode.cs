/*
 * Exposes saved values as static properties that read and write the preferences store directly, so
 * apart from GetAdsStatus each value lives under a key written out here, and a renamed key loses
 * what players have saved. Flags are stored as 1 or 0, and whatever isn't 1 reads as false.
 * PartFromTheCat moves progress from the old shared keys to ones that begin with "School_". It has
 * to run before anything sets LevelNumber, whose key also marks the move as done. PaidHints builds
 * its key from LevelNumber, so a change of level switches it to another entry.
 */
using static Engine.Preferences;

/// <summary>What the school game saves.</summary>
// csharpier-ignore
public abstract class PrefManagerVovAvuMode : SharedProgress
{
    /// <summary>
    /// Separates the progress of the school game from that of the cat game, because earlier versions saved both under
    /// the same keys. In each game, the player continues where he was, or starts from the beginning if he has never played it.
    /// </summary>
    public static void PartFromTheCat()
    {
        // Both paths below set LevelNumber, which creates this key. The separation therefore
        // happens once, and later calls leave the progress of both games alone.
        if (Has("School_levelNumber"))
            return;
        // True means that the school has no progress to take over. PrefManager.FirstGameLaunch
        // answers the same question for the cat game.
        var isNew = PrefManager.FirstGameLaunchDivAdizedi;
        if (isNew && PrefManager.FirstGameLaunch)
        {
            // The getter returns 1 without a key too, but the value has to be written. Otherwise a
            // later call, when the launch flags have changed, could overwrite the school's
            // progress with the cat's.
            LevelNumber = 1;
            return;
        }
        (LevelNumber, IsTutorialLevel) = isNew ? (1, false) : (PrefManager.LevelNumber, PrefManager.IsTutorialLevel);
        // A player who is new to the school gets 0 for each lesson, even where the old key holds
        // 1, since that came from the cat game. Otherwise the old value is copied: 1 under
        // "TutorialShown" becomes 1 under "School_TutorialShown".
        foreach (var lesson in lessons)
            SetInt("School_" + lesson, isNew ? 0 : GetInt(lesson));
        // If the cat game has been played, its values stay. Beyond this point the old progress was
        // the school's alone: with level 7 saved, the school now has 7, and
        // PrefManager.LevelNumber goes back to 1.
        if (!PrefManager.FirstGameLaunch)
            return;
        (PrefManager.LevelNumber, PrefManager.IsTutorialLevel) = (1, false);
        // Clearing has to follow the copying loop, which would otherwise read these zeros.
        foreach (var lesson in lessons)
            SetInt(lesson, 0);
    }

    // -- progress
    public static int LevelNumber { get => GetInt("School_levelNumber", 1); set => SetInt("School_levelNumber", value); }
    public static bool IsTutorialLevel { get => GetInt("School_IsTutorialLevel") == 1; set => SetInt("School_IsTutorialLevel", value ? 1 : 0); }
    /// <summary>
    /// This property and the next three use keys without the prefix, which PartFromTheCat neither
    /// copies nor clears.
    /// </summary>
    public static bool IsLevelFailed { get => GetInt("IsLevelFailed") == 1; set => SetInt("IsLevelFailed", value ? 1 : 0); }
    public static bool ShouldShowChapterPanel { get => GetInt("ShouldShowChapterPanel") == 1; set => SetInt("ShouldShowChapterPanel", value ? 1 : 0); }
    public static float ExperiencePoints { get => GetFloat("ExperiencePoints"); set => SetFloat("ExperiencePoints", value); }
    public static float VGP1stTime { get => GetFloat("VGP1stTime"); set => SetFloat("VGP1stTime", value); }

    /// <summary>The tasks of the current level whose hints are paid for:
    /// one bit for each row. They stay paid until the level is won.</summary>
    public static int PaidHints { get => GetInt($"School_PaidHints{LevelNumber}"); set => SetInt($"School_PaidHints{LevelNumber}", value); }
    /// <summary>
    /// Comes from Saved.AdsAreOn and has no setter, so the setting has to be changed there.
    /// </summary>
    public static bool GetAdsStatus => Saved.AdsAreOn.IsOn;

    // -- lessons
    static readonly string[] lessons =
    [
        "TutorialShown", "isSwipeTutorialShown", "isObjectiveTutorialShown", "isUITutorialShown", "isScratchTutorialShown", "isTeacherThrowTutorial",
    ];

    /// <summary>
    /// The keys of this property and the next five are the names in the lessons array with the
    /// prefix added. The two places must agree, or a lesson isn't carried over.
    /// </summary>
    public static bool TutorialShown { get => GetInt("School_TutorialShown") == 1; set => SetInt("School_TutorialShown", value ? 1 : 0); }
    public static bool isSwipeTutorialShown { get => GetInt("School_isSwipeTutorialShown") == 1; set => SetInt("School_isSwipeTutorialShown", value ? 1 : 0); }
    public static bool isObjectiveTutorialShown { get => GetInt("School_isObjectiveTutorialShown") == 1; set => SetInt("School_isObjectiveTutorialShown", value ? 1 : 0); }
    public static bool isUITutorialShown { get => GetInt("School_isUITutorialShown") == 1; set => SetInt("School_isUITutorialShown", value ? 1 : 0); }
    public static bool isScratchTutorialShown { get => GetInt("School_isScratchTutorialShown") == 1; set => SetInt("School_isScratchTutorialShown", value ? 1 : 0); }
    public static bool isTeacherThrowTutorial { get => GetInt("School_isTeacherThrowTutorial") == 1; set => SetInt("School_isTeacherThrowTutorial", value ? 1 : 0); }
    /// <summary>
    /// Not in the lessons array, so PartFromTheCat doesn't touch it.
    /// </summary>
    public static bool isTeacherThrowTutorialShowing { get => GetInt("School_isTeacherThrowTutorialShowing") == 1; set => SetInt("School_isTeacherThrowTutorialShowing", value ? 1 : 0); }
    /// <summary>
    /// The default of 1 makes this true until false is saved.
    /// </summary>
    public static bool IsMiniGameTutorial { get => GetInt("IsMiniGameTutorial", 1) == 1; set => SetInt("IsMiniGameTutorial", value ? 1 : 0); }
    public static bool isTaskTutorialShown { get => GetInt("isTaskTutorialShown") == 1; set => SetInt("isTaskTutorialShown", value ? 1 : 0); }
    public static bool isSlapTutorialShown { get => GetInt("isSlapTutorialShown") == 1; set => SetInt("isSlapTutorialShown", value ? 1 : 0); }
    public static bool isInteractionTutorialFirstStep { get => GetInt("isInteractionTutorialFirstStep") == 1; set => SetInt("isInteractionTutorialFirstStep", value ? 1 : 0); }
    public static bool isInteractionTutorial2nd { get => GetInt("isInteractionTutorial2nd") == 1; set => SetInt("isInteractionTutorial2nd", value ? 1 : 0); }
    public static bool isInteractionTutorial3rd { get => GetInt("isInteractionTutorial3rd") == 1; set => SetInt("isInteractionTutorial3rd", value ? 1 : 0); }
    public static bool isInteractionTutorialLast { get => GetInt("isInteractionTutorialLast") == 1; set => SetInt("isInteractionTutorialLast", value ? 1 : 0); }

    // -- found in players' saved files, but not used by the school
    public static int backFillTimeActual { get => GetInt("backFillTimeActual", 45); set => SetInt("backFillTimeActual", value); }
    public static bool CafeArea { get => GetInt("CafeArea") == 1; set => SetInt("CafeArea", value ? 1 : 0); }
    /// <summary>
    /// The key differs from the property's name, and TutorialStep has a separate one.
    /// </summary>
    public static int tutorialIdx { get => GetInt("TutorialIndex"); set => SetInt("TutorialIndex", value); }
    public static bool OptimizationMessageGiven { get => GetInt("OptimizationMessageGiven") == 1; set => SetInt("OptimizationMessageGiven", value ? 1 : 0); }
    public static int ProgressionLogsCounter { get => GetInt("ProgressionLogsCounter", 1); set => SetInt("ProgressionLogsCounter", value); }
    public static int SfxStatus { get => GetInt("SfxStatus", 1); set => SetInt("SfxStatus", value); }
    public static int HintsCounter { get => GetInt("HintsCounter"); set => SetInt("HintsCounter", value); }
    public static int HapticStatus { get => GetInt("HapticStatus", 1); set => SetInt("HapticStatus", value); }
    public static float SoundVolume { get => GetFloat("SoundVolume", 0.65f); set => SetFloat("SoundVolume", value); }
    public static int EnvironmentNumber { get => GetInt("EnvironmentNumber"); set => SetInt("EnvironmentNumber", value); }
    public static int PlayerCoins { get => GetInt("PlayerCoins"); set => SetInt("PlayerCoins", value); }
    public static int BackgroundIndex { get => GetInt("BackgroundIndex"); set => SetInt("BackgroundIndex", value); }
    public static int BuildingFillIndex { get => GetInt("BuildingFillIndex"); set => SetInt("BuildingFillIndex", value); }
    public static int CurrentFillerIndex { get => GetInt("CurrentFillerIndex"); set => SetInt("CurrentFillerIndex", value); }
    public static bool IsBuildingSpawned { get => GetInt("IsBuildingSpawned") == 1; set => SetInt("IsBuildingSpawned", value ? 1 : 0); }
    public static float CurrentFillValue { get => GetFloat("CurrentFillValue", 6f); set => SetFloat("CurrentFillValue", value); }
    /// <summary>
    /// Independent of the field with the same name in ConstantDivadizediGame, which starts as true
    /// and isn't saved.
    /// </summary>
    public static bool ShowFirstTimeNoThanksAd { get => GetInt("ShowFirstTimeNoThanksAd") == 1; set => SetInt("ShowFirstTimeNoThanksAd", value ? 1 : 0); }
    public static int TutorialStep { get => GetInt("TutorialStep"); set => SetInt("TutorialStep", value); }
    public static bool isInteractionTutorialShown { get => GetInt("isInteractionTutorialShown") == 1; set => SetInt("isInteractionTutorialShown", value ? 1 : 0); }
    public static bool LockCamera { get => GetInt("LockCamera") == 1; set => SetInt("LockCamera", value ? 1 : 0); }
}
