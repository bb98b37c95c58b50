namespace PullTheString;

/// <summary>Greets the player before his first pin puzzle with coins, and doubles them for watching an ad.</summary>
public class WelcomePopupHandler : Component
{
    const string Screen = "MainMenu:WelcomePopup:";

    [Required]
    public SceneObject continueBtn = null!,
        overlayBG = null!,
        teacher = null!,
        tapToStart = null!,
        RewardButton = null!;

    protected override void OnEnabled()
    {
        Cover(true);
        GAHandler.LogDesignEvent(Screen + "Show");
        EnableContinueBtn();
        if (!PinAds.HasRewarded)
            return;
        RewardButton.Active = true;
        GAHandler.LogDesignEvent(Screen + "2xRewardShow");
    }

    public void EnableContinueBtn() => continueBtn.Active = true;

    public void ContinuePressed()
    {
        SoundsManager.Click();
        Pay(Utilities.coinsOnWelcomeBack, "WelcomePopup");
        CloseWelcomePopup();
        GAHandler.LogDesignEvent(Screen + "Continue:Tap");
    }

    public void OnDoubleRewardPressed()
    {
        SoundsManager.Click();
        GAHandler.LogDesignEvent(Screen + "2xReward:Tap");
        if (!PinAds.HasRewarded)
        {
            GAHandler.LogDesignEvent(Screen + "2xReward:OnAdNotAvailable");
            PinAds.LoadRewarded();
            return;
        }
        GAHandler.LogDesignEvent(Screen + "2xReward:OnAdAvailable");
        PinAds.ShowRewarded(TakeDouble, () => GAHandler.LogDesignEvent(Screen + "2xReward:OnAdDisplayed"));
    }

    /// The panel stays open until now, because the puzzle begins when it closes, and a player who breaks off the ad still gets his present.
    void TakeDouble()
    {
        Pay(2 * Utilities.coinsOnWelcomeBack, "RewardedVid");
        CloseWelcomePopup();
        GAHandler.LogDesignEvent(Screen + "2xReward:Received");
    }

    public void CloseWelcomePopup()
    {
        Object.Active = false;
        Cover(false);
    }

    void Cover(bool isOpen)
    {
        overlayBG.Active = isOpen;
        teacher.Active = !isOpen;
        tapToStart.Active = !isOpen;
    }

    static void Pay(int coins, string source)
    {
        Utilities.AddCoins(coins);
        GAHandler.LogCoins(coins, source);
    }
}
