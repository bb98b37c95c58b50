/// <summary>Starts the cat game, from its splash screen or from the offer at the end of a level of the main game.</summary>
public class CatSplashToGameplay : Component
{
    public void LoadCatGameplaySceneFromGamePlayPopUp()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:TryNow:Tap");
        if (WaysIn.IsFree(SceneNames.GamePlayCat))
            EnterSplash();
        else
            Admission.ByAd(SceneNames.GamePlayCat, "Whiskrun", LoadCatScene, WhiskrunOnAdShown, WhiskrunOnAdNotShown);
    }

    /// <summary>Accepts the offer to play the cat game, and pays with coins instead of an ad.</summary>
    public void PayForCat()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:TryNow:Tap");
        WaysIn.PayForCat();
        EnterSplash();
    }

    public void WhiskrunOnAdShown() => Constant.LogDesignEvent("Gameplay:CatPopUp:rAdDisplay");

    public void WhiskrunOnAdNotShown()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:rAdNotAvailable");
        MediationHandler.Instance?.LoadRewardedVideo();
    }

    public void LoadCatScene()
    {
        if (!PrefManager.FirstGameLaunch)
        {
            Constant.LogDesignEvent("Gameplay:CatPopUp:rAdDisplayed");
            Constant.LogDesignEvent("Gameplay:CatPopUp:RewardReceived");
        }
        EnterSplash();
    }

    public void LoadCatGameplayScene()
    {
        MediationHandler.Instance?.DestroyRewardedVideo();
        MediationHandler.Instance?.DestroyInterstitial();
        AdmobAdsManagerForSecondInter.instance?.DestroySecondInterstitial();
        // The free first go is used up only once the player has arrived.
        Admission.OnArrival(SceneNames.GamePlayCat, () => PrefManager.FirstGameLaunch = false);
        SceneNames.GamePlayCat.Load();
    }

    static void EnterSplash()
    {
        Constant.IS_LEVEL_COMPLETE = false;
        SceneNames.SplashSceneCat.Load();
    }
}
