using static Engine.Preferences;

/// <summary>What the school game saves. Progress, lessons and costumes lie under the same keys as the cat game's, so they go along from one to the other.</summary>
// csharpier-ignore
public static class PrefManagerVovAvuMode
{
    // -- progress
    public static int LevelNumber { get => GetInt("levelNumber", 1); set => SetInt("levelNumber", value); }
    public static int CompletedLevels { get => GetInt("CompletedLevels"); set => SetInt("CompletedLevels", value); }
    public static bool IsTutorialLevel { get => GetInt("IsTutorialLevel") == 1; set => SetInt("IsTutorialLevel", value ? 1 : 0); }
    public static bool IsLevelFailed { get => GetInt("IsLevelFailed") == 1; set => SetInt("IsLevelFailed", value ? 1 : 0); }
    public static bool ShouldShowChapterPanel { get => GetInt("ShouldShowChapterPanel") == 1; set => SetInt("ShouldShowChapterPanel", value ? 1 : 0); }
    public static float ExperiencePoints { get => GetFloat("ExperiencePoints"); set => SetFloat("ExperiencePoints", value); }
    public static bool isFirstTimeAd { get => GetInt("isFirstTimeAd") == 1; set => SetInt("isFirstTimeAd", value ? 1 : 0); }
    public static bool IsFirstGameLaunch { get => GetInt("IsFirstGameLaunch", 1) == 1; set => SetInt("IsFirstGameLaunch", value ? 1 : 0); }
    public static bool CanShowIntroCutScene { get => GetInt("CanShowCutScene", 1) == 1; set => SetInt("CanShowCutScene", value ? 1 : 0); }
    public static float VGP1stTime { get => GetFloat("VGP1stTime"); set => SetFloat("VGP1stTime", value); }
    public static int GetCurrentLevelForProgression() => GetInt("CurrentLevelProgression", 1);
    public static void SetCurrentLevelForProgression(int level) => SetInt("CurrentLevelProgression", level);
    public static bool GetAdsStatus => Saved.AdsAreOn.IsOn;

    // -- lessons
    public static bool TutorialShown { get => GetInt("TutorialShown") == 1; set => SetInt("TutorialShown", value ? 1 : 0); }
    public static bool IsMiniGameTutorial { get => GetInt("IsMiniGameTutorial", 1) == 1; set => SetInt("IsMiniGameTutorial", value ? 1 : 0); }
    public static bool isSwipeTutorialShown { get => GetInt("isSwipeTutorialShown") == 1; set => SetInt("isSwipeTutorialShown", value ? 1 : 0); }
    public static bool isTaskTutorialShown { get => GetInt("isTaskTutorialShown") == 1; set => SetInt("isTaskTutorialShown", value ? 1 : 0); }
    public static bool isSlapTutorialShown { get => GetInt("isSlapTutorialShown") == 1; set => SetInt("isSlapTutorialShown", value ? 1 : 0); }
    public static bool isInteractionTutorialFirstStep { get => GetInt("isInteractionTutorialFirstStep") == 1; set => SetInt("isInteractionTutorialFirstStep", value ? 1 : 0); }
    public static bool isInteractionTutorial2nd { get => GetInt("isInteractionTutorial2nd") == 1; set => SetInt("isInteractionTutorial2nd", value ? 1 : 0); }
    public static bool isInteractionTutorial3rd { get => GetInt("isInteractionTutorial3rd") == 1; set => SetInt("isInteractionTutorial3rd", value ? 1 : 0); }
    public static bool isInteractionTutorialLast { get => GetInt("isInteractionTutorialLast") == 1; set => SetInt("isInteractionTutorialLast", value ? 1 : 0); }
    public static bool isObjectiveTutorialShown { get => GetInt("isObjectiveTutorialShown") == 1; set => SetInt("isObjectiveTutorialShown", value ? 1 : 0); }
    public static bool isUITutorialShown { get => GetInt("isUITutorialShown") == 1; set => SetInt("isUITutorialShown", value ? 1 : 0); }
    public static bool isScratchTutorialShown { get => GetInt("isScratchTutorialShown") == 1; set => SetInt("isScratchTutorialShown", value ? 1 : 0); }
    public static bool isTeacherThrowTutorial { get => GetInt("isTeacherThrowTutorial") == 1; set => SetInt("isTeacherThrowTutorial", value ? 1 : 0); }
    public static bool isTeacherThrowTutorialShowing { get => GetInt("isTeacherThrowTutorialShowing") == 1; set => SetInt("isTeacherThrowTutorialShowing", value ? 1 : 0); }
    public static bool IsTutorialCostumePanelUsed { get => GetInt("IsTutorialCostumePanelUsed") == 1; set => SetInt("IsTutorialCostumePanelUsed", value ? 1 : 0); }

    // -- costumes
    public static string PurchaseCostumeNumber { get => GetText("PurchaseCostumeNumber", "0"); set { SetText("PurchaseCostumeNumber", value); Save(); } }
    public static int SelectCostumeNumber { get => GetInt("SelectCostumeNumber"); set => SetInt("SelectCostumeNumber", value); }
    public static int SelectedCostumeNumber { get => GetInt("SelectedCostumeNumber"); set => SetInt("SelectedCostumeNumber", value); }
    public static int CurrentSelectedCostumeNumber { get => GetInt("CurrentSelectedCostumeNumber"); set => SetInt("CurrentSelectedCostumeNumber", value); }
    public static int PreviousCostumeNumber { get => GetInt("PreviousCostumeNumber"); set => SetInt("PreviousCostumeNumber", value); }
    public static bool CostumeChanged { get => GetInt("CostumeChanged") == 1; set => SetInt("CostumeChanged", value ? 1 : 0); }
    public static bool IsAllCostumePurchased { get => GetInt("IsAllCostumePurchased") == 1; set => SetInt("IsAllCostumePurchased", value ? 1 : 0); }

    // -- found in players' files, but of no use to the school
    public static bool IsTutorial { get => GetInt("IsTutorial", 1) == 0; set => SetInt("IsTutorial", value ? 0 : 1); }
    public static int backFillTimeActual { get => GetInt("backFillTimeActual", 45); set => SetInt("backFillTimeActual", value); }
    public static bool FirstGameLaunch { get => GetInt("FirstGameLaunch", 1) == 1; set => SetInt("FirstGameLaunch", value ? 1 : 0); }
    public static bool CafeArea { get => GetInt("CafeArea") == 1; set => SetInt("CafeArea", value ? 1 : 0); }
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
    public static bool ShowFirstTimeNoThanksAd { get => GetInt("ShowFirstTimeNoThanksAd") == 1; set => SetInt("ShowFirstTimeNoThanksAd", value ? 1 : 0); }
    public static int TutorialStep { get => GetInt("TutorialStep"); set => SetInt("TutorialStep", value); }
    public static bool isHintTutorialShown { get => GetInt("isHintTutorialShown") == 1; set => SetInt("isHintTutorialShown", value ? 1 : 0); }
    public static bool isInteractionTutorialShown { get => GetInt("isInteractionTutorialShown") == 1; set => SetInt("isInteractionTutorialShown", value ? 1 : 0); }
    public static bool isShopTutorialShown { get => GetInt("isShopTutorialShown") == 1; set => SetInt("isShopTutorialShown", value ? 1 : 0); }
    public static bool LockCamera { get => GetInt("LockCamera") == 1; set => SetInt("LockCamera", value ? 1 : 0); }
}
