/// <summary>The way into the cat game: from its splash, and from the offer at the end of a level of the main game.</summary>
public class CatSplashToGameplay : Component
{
    public void LoadCatGameplaySceneFromGamePlayPopUp()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:TryNow:Tap");
        Admission.ByAd(SceneNames.GamePlayCat, "Whiskrun", LoadCatScene, WhiskrunOnAdShown, WhiskrunOnAdNotShown);
    }

    public void WhiskrunOnAdShown() => Constant.LogDesignEvent("Gameplay:CatPopUp:rAdDisplay");

    public void WhiskrunOnAdNotShown()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:rAdNotAvailable");
        MediationHandler.Instance?.LoadRewardedVideo();
    }

    public void LoadCatScene()
    {
        Constant.IS_LEVEL_COMPLETE = false;
        if (!PrefManager.FirstGameLaunch)
        {
            Constant.LogDesignEvent("Gameplay:CatPopUp:rAdDisplayed");
            Constant.LogDesignEvent("Gameplay:CatPopUp:RewardReceived");
        }
        Enter(SceneNames.SplashSceneCat);
    }

    public void LoadCatGameplayScene()
    {
        MediationHandler.Instance?.DestroyRewardedVideo();
        MediationHandler.Instance?.DestroyInterstitial();
        AdmobAdsManagerForSecondInter.instance?.DestroySecondInterstitial();
        Enter(SceneNames.GamePlayCat);
    }

    void Enter(SceneNames scene)
    {
        scene.Load();
        PrefManager.FirstGameLaunch = false;
    }
}
