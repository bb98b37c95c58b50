/*
 * Passes reads and writes straight through to the preferences and holds no copy, so a value set by
 * one game is what the other reads next. The key strings are the link to what players have already
 * saved, so renaming a member is harmless but changing its key loses the value. Flags are stored
 * as whole numbers, and the default passed to GetInt decides what a new player sees.
 */
using static Engine.Preferences;

/// <summary>Saved values that the school and the cat game share: costumes, and the levels won towards them.</summary>
// csharpier-ignore
public abstract class SharedProgress
{
    // -- levels
    public static int CompletedLevels { get => GetInt("CompletedLevels"); set => SetInt("CompletedLevels", value); }
    public static bool isFirstTimeAd { get => GetInt("isFirstTimeAd") == 1; set => SetInt("isFirstTimeAd", value ? 1 : 0); }
    /// <summary>
    /// With nothing saved this reads 1, so it is true until someone sets it to false.
    /// FirstGameLaunch has a key of its own, so clearing one leaves the other set.
    /// </summary>
    public static bool IsFirstGameLaunch { get => GetInt("IsFirstGameLaunch", 1) == 1; set => SetInt("IsFirstGameLaunch", value ? 1 : 0); }
    /// <summary>
    /// The key lacks the word "Intro" that the property has.
    /// </summary>
    public static bool CanShowIntroCutScene { get => GetInt("CanShowCutScene", 1) == 1; set => SetInt("CanShowCutScene", value ? 1 : 0); }
    public static int GetCurrentLevelForProgression() => GetInt("CurrentLevelProgression", 1);
    public static void SetCurrentLevelForProgression(int level) => SetInt("CurrentLevelProgression", level);
    public static bool FirstGameLaunch { get => GetInt("FirstGameLaunch", 1) == 1; set => SetInt("FirstGameLaunch", value ? 1 : 0); }

    // -- lessons
    public static bool IsTutorialCostumePanelUsed { get => GetInt("IsTutorialCostumePanelUsed") == 1; set => SetInt("IsTutorialCostumePanelUsed", value ? 1 : 0); }
    public static bool isHintTutorialShown { get => GetInt("isHintTutorialShown") == 1; set => SetInt("isHintTutorialShown", value ? 1 : 0); }
    public static bool isShopTutorialShown { get => GetInt("isShopTutorialShown") == 1; set => SetInt("isShopTutorialShown", value ? 1 : 0); }
    /// <summary>
    /// Stored the other way round from the other flags: 0 means true, and 1, the default, means
    /// false.
    /// </summary>
    public static bool IsTutorial { get => GetInt("IsTutorial", 1) == 0; set => SetInt("IsTutorial", value ? 0 : 1); }

    // -- costumes, which the player earns one after another by winning levels
    public static float GetCostumeFill(int costume) => GetFloat("CostumeFill" + costume);
    /// <summary>
    /// The number becomes part of the key, so costume 3 is saved under "CostumeFill3", and the
    /// value is stored without clamping.
    /// </summary>
    public static void SetCostumeFill(int costume, float value) => SetFloat("CostumeFill" + costume, value);
    public static int GetCostumeData(int costume) => GetInt("Costume" + costume);
    public static void SetCostumeData(int costume, int value) => SetInt("Costume" + costume, value);
    public static int FilledCostumeNumber { get => GetInt("FilledCostumeNumber", 1); set => SetInt("FilledCostumeNumber", value); }
    /// <summary>
    /// Kept as text, not as a number, and the only setter here that also calls Save.
    /// </summary>
    public static string PurchaseCostumeNumber { get => GetText("PurchaseCostumeNumber", "0"); set { SetText("PurchaseCostumeNumber", value); Save(); } }
    public static int SelectCostumeNumber { get => GetInt("SelectCostumeNumber"); set => SetInt("SelectCostumeNumber", value); }
    public static int SelectedCostumeNumber { get => GetInt("SelectedCostumeNumber"); set => SetInt("SelectedCostumeNumber", value); }
    public static int CurrentSelectedCostumeNumber { get => GetInt("CurrentSelectedCostumeNumber"); set => SetInt("CurrentSelectedCostumeNumber", value); }
    public static int PreviousCostumeNumber { get => GetInt("PreviousCostumeNumber"); set => SetInt("PreviousCostumeNumber", value); }
    public static bool CostumeChanged { get => GetInt("CostumeChanged") == 1; set => SetInt("CostumeChanged", value ? 1 : 0); }
    public static bool IsAllCostumePurchased { get => GetInt("IsAllCostumePurchased") == 1; set => SetInt("IsAllCostumePurchased", value ? 1 : 0); }
}
