/*
 * Runs the screen after a won puzzle. OnStart records the level as completed and shows the base
 * reward; OnButtonPressed then either leaves through Leave, which may show an interstitial, or
 * starts a rewarded ad. That ad calls back into OnRewardedAdDisplayed and RewardUser, and the
 * latter pays the extra coins and schedules the move to the gameplay scene. The flag isRadShown
 * links the two paths, sparing the player a second ad.
 */
namespace PullTheString;

/// <summary>Shows the coins that a puzzle paid, doubles them for watching an ad, and leads on to the next puzzle.</summary>
public class LevelCompletePopup : PopupBase
{
    const string Screen = "MiniGame:LevelComplete:";
    /// <summary>
    /// The factor that is really paid, whatever the needle shows.
    /// </summary>
    const int Bonus = 2;

    [Required]
    public Label coinsRewardText = null!;

    [Required]
    public Button getRewardBtn = null!;

    [Required]
    public SceneObject continueButton = null!,
        continueParent = null!,
        homebutton = null!,
        needle = null!,
        rewardMeter = null!;

    /// <summary>
    /// Set as soon as a rewarded ad is displayed, even if no reward follows. PinAds.Interstitial
    /// then shows no ad, but still reports its event.
    /// </summary>
    bool isRadShown;

    protected override void OnStart()
    {
        EnableContinueButton();
        if (PinAds.HasRewarded)
        {
            getRewardBtn.Object.Active = true;
            rewardMeter.Active = false;
        }
        GAHandler.LogDesignEvent(Screen + "Show:" + Utilities.currentSelectedLevel);
        PreferenceHandler.SetLevelCompletedStatus(Utilities.currentSelectedLevel);
        coinsRewardText.Text = "+" + Utilities.coinsOnLevelComplete;
        SoundsManager.Instance?.PlaySound(SoundClipName.LEVEL_COMPLETE);
        UpdateUI();
    }

    public void OnButtonPressed(string button)
    {
        if (!TakesPress())
            return;
        switch (button)
        {
            case "Restart":
                GAHandler.LogDesignEvent(Screen + button);
                Leave(button, Utilities.GameplayScene);
                break;
            case "Home":
                GAHandler.LogDesignEvent(Screen + button);
                Leave(button, nameof(SceneNames.Menu));
                break;
            // Continue only logs the base coins; it adds none to the player's balance.
            case "Continue":
                GAHandler.LogCoins(Utilities.coinsOnLevelComplete, "LevelComplete");
                GAHandler.LogDesignEvent(Screen + button);
                GAHandler.LogDesignEvent(Screen + "1xReward:Received");
                Leave(button, Utilities.GameplayScene);
                break;
            // Readiness is checked again at the press, because it may have changed since OnStart.
            // The guard also matters because ShowRewarded relies on the ad manager being present.
            case "GetCoins" when PinAds.HasRewarded:
                PinAds.ShowRewarded(RewardUser, OnRewardedAdDisplayed);
                break;
            case "GetCoins":
                Toast.current?.Show("Rewarded video not available!", 1.5f);
                PinAds.LoadRewarded();
                LogBonus(Bonus, "OnAdNotAvailable");
                break;
        }
    }

    void Leave(string button, string scene)
    {
        PinAds.Interstitial(Screen + button, isRadShown);
        LeaveFor(scene);
    }

    public void EnableContinueButton() => continueButton.Active = true;

    public void ShowNextButton()
    {
        SoundsManager.Instance?.PlaySound(SoundClipName.COINS);
        getRewardBtn.Object.Active = true;
    }

    /// <summary>The bonus that the needle points at. Only the analytics events use it; the bonus that is paid is always the same.</summary>
    public int GetCoinsMultiple() => MultipleAt(needle.LocalAngles.Z);

    /// <summary>
    /// Dropping the sign makes both sides of the dial count alike. The first matching bound wins
    /// and bounds are inclusive: a signed angle of -40 becomes 40, misses 22 and gives 3, while 90
    /// still gives 2 and 91 gives 0.
    /// </summary>
    public static int MultipleAt(float degrees) =>
        MathF.Abs(Turn.Signed(degrees)) switch
        {
            <= 22 => 5,
            <= 65 => 3,
            <= 90 => 2,
            _ => 0,
        };

    void OnRewardedAdDisplayed()
    {
        isRadShown = true;
        LogBonus(GetCoinsMultiple(), "OnAdDisplayed");
    }

    void RewardUser()
    {
        // Blocks another press, so that the bonus is not claimed twice from this popup.
        getRewardBtn.IsUsable = false;
        LogBonus(Bonus, "OnAdDisplayed");
        LogBonus(Bonus, "Received");
        var total = Utilities.coinsOnLevelComplete * Bonus;
        GAHandler.LogCoins(total, "RewardedVid");
        Constant.FirebaseEarnCurrencyEvent("Coins", Bonus, "RavezedaveLevelComplete_DoubleReward", "Ad", 2, "Ravezedave");
        // Adds only what goes beyond the base reward: for a base of 50, total is 100 and 50 are
        // added here, though the label shows +100.
        Utilities.AddCoins(total - Utilities.coinsOnLevelComplete);
        coinsRewardText.Text = "+" + total;
        SoundsManager.Instance?.PlaySound(SoundClipName.COINS);
        // Hides these ways out while the delayed departure is pending.
        continueParent.Active = false;
        homebutton.Active = false;
        Later(nameof(ContinueAterReward), 2);
    }

    /// <summary>
    /// Goes straight to LeaveFor instead of Leave, so no interstitial follows the rewarded ad.
    /// </summary>
    void ContinueAterReward() => LeaveFor(Utilities.GameplayScene);

    static void LogBonus(int multiple, string step) => GAHandler.LogDesignEvent($"{Screen}RewardPanel:{multiple}xReward:{step}");
}
