/// <summary>What the cat game saves.</summary>
public abstract class PrefManager : SharedProgress
{
    // -- the cat game's own level and lessons; the school has separate ones
    // csharpier-ignore-start
    public static int LevelNumber { get => Preferences.GetInt("levelNumber", 1); set => Preferences.SetInt("levelNumber", value); }
    public static bool IsTutorialLevel { get => Preferences.GetInt("IsTutorialLevel") == 1; set => Preferences.SetInt("IsTutorialLevel", value ? 1 : 0); }
    public static bool TutorialShown { get => Preferences.GetInt("TutorialShown") == 1; set => Preferences.SetInt("TutorialShown", value ? 1 : 0); }
    public static bool isSwipeTutorialShown { get => Preferences.GetInt("isSwipeTutorialShown") == 1; set => Preferences.SetInt("isSwipeTutorialShown", value ? 1 : 0); }
    public static bool isObjectiveTutorialShown { get => Preferences.GetInt("isObjectiveTutorialShown") == 1; set => Preferences.SetInt("isObjectiveTutorialShown", value ? 1 : 0); }
    public static bool isUITutorialShown { get => Preferences.GetInt("isUITutorialShown") == 1; set => Preferences.SetInt("isUITutorialShown", value ? 1 : 0); }
    public static bool isScratchTutorialShown { get => Preferences.GetInt("isScratchTutorialShown") == 1; set => Preferences.SetInt("isScratchTutorialShown", value ? 1 : 0); }
    public static bool isTeacherThrowTutorial { get => Preferences.GetInt("isTeacherThrowTutorial") == 1; set => Preferences.SetInt("isTeacherThrowTutorial", value ? 1 : 0); }
    public static bool isTeacherThrowTutorialShowing { get => Preferences.GetInt("isTeacherThrowTutorialShowing") == 1; set => Preferences.SetInt("isTeacherThrowTutorialShowing", value ? 1 : 0); }
    // csharpier-ignore-end

    /// <summary>
    /// True until the cat game has loaded its very first app-open ad. That ad isn't shown.
    /// The opposite is saved, so that a missing value means true.
    /// </summary>
    public static bool AmINewUser
    {
        get => Preferences.GetInt("isAmINewUser", 0) == 0;
        set => Preferences.SetInt("isAmINewUser", value ? 0 : 1);
    }

    /// <summary>True until the player first enters the school.</summary>
    public static bool FirstGameLaunchDivAdizedi
    {
        get => Preferences.GetInt("FirstGameLaunchDivAdizedi", 1) == 1;
        set => Preferences.SetInt("FirstGameLaunchDivAdizedi", value ? 1 : 0);
    }

    /// <summary>
    /// How many times the player has left the main menu to play, counted up to 4. From 2 on, his first visit to the cat game is free.
    /// </summary>
    public static int FirstGameLaunchWhiskrunInterval
    {
        get => Preferences.GetInt("FirstGameLaunchWhiskrunInterval");
        set => Preferences.SetInt("FirstGameLaunchWhiskrunInterval", Math.Min(value, 4));
    }

    public static bool GetAdsStatus() => PreferenceManager.GetAdsStatus();

    /// <summary>
    /// True once the player has finished the career level after which the cat
    /// game is first offered. From then on, it is offered every few levels.
    /// </summary>
    public static bool StartPopUpIteration
    {
        get => Saved.CatOffers.IsOn;
        set
        {
            var saved = Saved.CatOffers;
            saved.IsOn = value;
        }
    }

    /// <summary>True once the dog has moved in. It then stays for all later levels.</summary>
    public static bool EnableDog
    {
        get => Preferences.GetInt("EnableDog") == 1;
        set => Preferences.SetInt("EnableDog", value ? 1 : 0);
    }

    /// <summary>True once the player has seen her overlook the box that the cat is hiding in.</summary>
    public static bool HasLookedPastTheBox
    {
        get => Preferences.GetInt("catLookedPastTheBox") == 1;
        set => Preferences.SetInt("catLookedPastTheBox", value ? 1 : 0);
    }

    /// <summary>Whether an ad follows a declined offer. The school uses the same key, but there a missing value means no.</summary>
    public static bool ShowFirstTimeNoThanksAd
    {
        get => Preferences.GetInt("ShowFirstTimeNoThanksAd", 1) == 1;
        set => Preferences.SetInt("ShowFirstTimeNoThanksAd", value ? 1 : 0);
    }

    /// <summary>The tasks of the current level for which the player has had a hint, with one bit for each.
    /// A hint may have cost him an ad, so it lasts until he wins the level.</summary>
    public static int HintedTasks
    {
        get => Preferences.GetInt("hintedTasks");
        set => Preferences.SetInt("hintedTasks", value);
    }

    /// <summary>True once the player's one free go at the arcade machine has been used.</summary>
    public static bool isPlayedMiniGameFree
    {
        get => Preferences.GetInt("isPlayedMiniGameFree") == 1;
        set => Preferences.SetInt("isPlayedMiniGameFree", value ? 1 : 0);
    }

    public static bool isTeacherScratchTutorialShowing
    {
        get => Preferences.GetInt("isTeacherScratchTutorialShowing") == 1;
        set => Preferences.SetInt("isTeacherScratchTutorialShowing", value ? 1 : 0);
    }

    public static bool isTeacherStoreTutorialShowing
    {
        get => Preferences.GetInt("isTeacherStoreTutorialShowing") == 1;
        set => Preferences.SetInt("isTeacherStoreTutorialShowing", value ? 1 : 0);
    }
}
