using PullTheString;

/// <summary>The saved settings of the pull-the-pin game, and one setting of the flag hunt.</summary>
public static class PreferenceHandler
{
    public static int currentLevel
    {
        get => Saved.PinLevel.Value;
        set => Write(Saved.PinLevel, value);
    }

    /// <summary>The coins of the pull-the-pin game, which are kept apart from the player's wallet.</summary>
    public static int coins
    {
        get => Saved.PinCoins.Value;
        set => Write(Saved.PinCoins, value);
    }

    /// <summary>Whether the tutorial of the selected level is done.</summary>
    public static bool isTutorialCompleted
    {
        get => Saved.PinTutorial(Utilities.currentSelectedLevel).IsOn;
        set => Write(Saved.PinTutorial(Utilities.currentSelectedLevel), value);
    }

    public static bool IsSoundOn
    {
        get => Saved.PinSound.IsOn;
        set => Write(Saved.PinSound, value);
    }

    public static bool IsMusicOn
    {
        get => Saved.PinMusic.IsOn;
        set => Write(Saved.PinMusic, value);
    }

    public static float splashSceneTransisionDelay
    {
        get => Saved.PinSplashDelay.Value;
        set => Preferences.SetFloat(Saved.PinSplashDelay.Key, value);
    }

    public static void SetLevelCompletedStatus(int level) => Write(Saved.PinLevelCompleted(level), true);

    public static bool GetLevelCompletedStatus(int level) => Utilities.allLevelsUnlocked || Saved.PinLevelCompleted(level).IsOn;

    public static bool GetIsGamePlayedFirstTime() => Saved.IsFirstPinGame.IsOn;

    /// <summary>Always saves false, whatever is passed: there is no second first time.</summary>
    public static void SetIsGamePlayedFirstTime(bool value) => Write(Saved.IsFirstPinGame, false);

    public static bool GetIsFlagPickedFirstTime() => Saved.FirstFlagPicked.IsOn;

    public static void SetIsFlagPickedFirstTime(bool value) => Write(Saved.FirstFlagPicked, value);

    public static void SavePrefs() => Preferences.Save();

    static void Write(SavedNumber saved, int value) => saved.Value = value;

    static void Write(SavedNumber saved, bool isOn) => saved.IsOn = isOn;
}
