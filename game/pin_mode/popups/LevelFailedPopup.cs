/*
 * Handles the choices after a lost puzzle. Restart, Home and Next each pass through
 * PinAds.Interstitial before LeaveFor changes the scene, while GetCoins plays a rewarded ad and
 * leaves the popup open. OnRewardedAdDisplayed sets isRadShown, which spares the player the
 * interstitial on the way out.
 */
namespace PullTheString;

/// <summary>The popup after a lost puzzle: play again, go to the mode's menu, or watch an ad for a heap of coins.</summary>
public class LevelFailedPopup : PopupBase
{
    const string Screen = "MiniGame:LevelFail:";
    /// <summary>
    /// Coins paid for a watched ad, independent of the level's own reward.
    /// </summary>
    const int Comfort = 1000;

    bool isRadShown;

    protected override void OnStart()
    {
        GAHandler.LogDesignEvent(Screen + "Show:" + Utilities.currentSelectedLevel);
        SoundsManager.Instance?.PlaySound(SoundClipName.LEVEL_FAILED);
        UpdateUI();
    }

    public void OnButtonPressed(string button)
    {
        if (!TakesPress())
            return;
        switch (button)
        {
            case "Restart":
                GAHandler.LogDesignEvent(Screen + "Retry");
                PinAds.Interstitial(Screen + "Retry", isRadShown);
                LeaveFor(Utilities.GameplayScene);
                break;
            case "Home":
                // A null name skips only the report of whether an ad was ready; the interstitial
                // itself can still appear.
                PinAds.Interstitial(null, isRadShown);
                GAHandler.LogDesignEvent(Screen + "Home");
                LeaveFor(Utilities.MenuScene);
                break;
            // Loads the same scene as Restart and leaves currentSelectedLevel unchanged.
            case "Next":
                PinAds.Interstitial(null, isRadShown);
                LeaveFor(Utilities.GameplayScene);
                break;
            case "GetCoins" when PinAds.HasRewarded:
                GAHandler.LogDesignEvent("LevelFail:1000Coins:OnAdAvailable");
                PinAds.ShowRewarded(RewardUser, OnRewardedAdDisplayed, "ravezedaveRewared");
                break;
            // Reached only if no rewarded ad is ready: it requests one for a later try and pays
            // nothing.
            case "GetCoins":
                GAHandler.LogDesignEvent("LevelFail:1000Coins:OnAdNotAvailable");
                PinAds.LoadRewarded();
                break;
        }
    }

    void OnRewardedAdDisplayed()
    {
        isRadShown = true;
        GAHandler.LogDesignEvent(Screen + "1000Coins:OnAdDisplayed");
    }

    /// <summary>
    /// Pays without leaving, unlike the reward in LevelCompletePopup, so the player still picks
    /// where to go.
    /// </summary>
    static void RewardUser()
    {
        GAHandler.LogDesignEvent(Screen + "1000Coins:OnAdDisplayed");
        GAHandler.LogDesignEvent(Screen + "1000Coins:RewardUser");
        GAHandler.LogCoins(Comfort, "RewardedVid");
        Utilities.AddCoins(Comfort);
    }
}
