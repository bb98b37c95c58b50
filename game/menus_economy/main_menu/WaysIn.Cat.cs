using static Constant;

/// Getting into the cat game: free at first, then for an ad, or for coins if the player isn't shown ads.
public partial class WaysIn
{
    public void LoadWhiskrunMode()
    {
        MainMenu.Tap("MainMenu:Whiskrun:Tap");
        if (IsCatFree)
        {
            LogDesignEvent("MainMenu:CatPopUp:Tutorial:Tap");
            PrefManager.FirstGameLaunchWhiskrunInterval++;
            LoadWhiskrunScene();
        }
        else if (HasAd(catMode))
        {
            LogDesignEvent("MainMenu:Whiskrun:rAdLoaded");
            ShowCatAd();
            PrefManager.FirstGameLaunchWhiskrunInterval += 2;
        }
        else if (Pay(catMode, cat))
        {
            WhiskrunModeEnterance = nameof(WhiskrunModeEntryMethod.EnterWhiskrunModeByCoins);
            PrefManager.FirstGameLaunchWhiskrunInterval += 2;
        }
    }

    /// <summary>Pays for the cat game from an offer outside the menu. The fee is taken when the player arrives.</summary>
    public static void PayForCat()
    {
        WhiskrunModeEnterance = nameof(WhiskrunModeEntryMethod.EnterWhiskrunModeByCoins);
        Admission.OnArrival(catMode.Scene, () => TakeFee(catMode));
    }

    /// <summary>Enters the cat game without ever charging coins.</summary>
    public void StartWhiskrun()
    {
        LogDesignEvent(PrefManager.FirstGameLaunch ? "MainMenu:CatPopUp:Tutorial:Tap" : "MainMenu:Whiskrun:Pressed");
        LogDesignEvent(PrefManager.FirstGameLaunch ? "MainMenu:Whiskrun:Pressed" : "MainMenu:Whiskrun:rAdShowCall");
        if (PrefManager.FirstGameLaunch)
            LoadWhiskrunScene();
        else
            ShowCatAd();
    }

    void ShowCatAd() => Admission.ByAd(catMode.Scene, catMode.Placement, LoadWhiskrunScene, WhiskrunOnAdShown, WhiskrunOnAdNotShown);

    public void WhiskrunOnAdShown() => LogDesignEvent("MainMenu:Whiskrun:rAdDisplay");

    public void WhiskrunOnAdNotShown()
    {
        LogDesignEvent("MainMenu:Whiskrun:rAdNotAvailable");
        OnAdNotShown();
    }

    public void LoadWhiskrunScene()
    {
        if (!PrefManager.FirstGameLaunch)
        {
            LogDesignEvent("MainMenu:Whiskrun:rAdDisplayed");
            LogDesignEvent("MainMenu:Whiskrun:RewardReceived");
        }
        menu.waitingBG.Active = true;
        SceneNames.SplashSceneCat.Load();
    }
}
