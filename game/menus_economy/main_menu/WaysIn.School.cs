using static Constant;

/// Getting into the school, from its tile or from the panel that advertises it.
public partial class WaysIn
{
    public void LoadScufflewickMode()
    {
        MainMenu.Tap("MainMenu:Bonkfest:Tap");
        if (PrefManager.FirstGameLaunchDivAdizedi)
            loadbadStundet();
        else if (HasAd(schoolMode))
        {
            LogDesignEvent("MainMenu:Bonkfest:rAdLoaded");
            Admission.ByAd(schoolMode.Scene, schoolMode.Placement, loadbadStundet, OnAdBadStundentShown, OnAdNotShown);
        }
        else if (Pay(schoolMode, school))
            DivAdizediModeEnterance = nameof(DivAdizediModeEntryMethod.EnterDivAdizediModeByCoins);
    }

    public void OnAdBadStundentShown()
    {
        DivAdizediModeEnterance = nameof(DivAdizediModeEntryMethod.EnterDivAdizediModeByRad);
        LogDesignEvent("MainMenu:Bonkfest:ShowRad");
    }

    public void loadbadStundet()
    {
        var way = PrefManager.FirstGameLaunchDivAdizedi ? null : PaidWay(DivAdizediModeEnterance);
        if (way == "ByRad")
            LogDesignEvent("MainMenu:Bonkfest:RewardGiven");
        LogDesignEvent("MainMenu:Bonkfest:LoadBonkfest:" + (way ?? "FreeTutorial"));
        LoadDivAdizediVGP();
    }

    /// <summary>Advertises the school at the first opportunity, then on every third visit to the menu until he goes there.</summary>
    void PromoteSchool()
    {
        var isFirst = PrefManagerVovAvuMode.VGP1stTime == 0;
        if (!isFirst && ++ShowScufflewickPanel < VisitsBetweenPromotions || !UnaskedOffers.Begin("school"))
            return;
        PrefManagerVovAvuMode.VGP1stTime = 1;
        ShowScufflewickPanel = 0;
        newModeVGP.Active = true;
    }

    /// <summary>Called by the button on the panel that advertises the school.</summary>
    public void LoadfromVGP()
    {
        if (PrefManager.FirstGameLaunchDivAdizedi)
        {
            loadbadStundet();
            return;
        }
        if (HasAd(schoolMode))
        {
            LogDesignEvent("MainMenu:Bonkfest:VGP:rAdShow");
            Admission.ByAd(schoolMode.Scene, schoolMode.Placement, LoadDivAdizediVGP, OnAdBadStundentShown, OnAdNotShown);
            return;
        }
        MediationHandler.Instance?.LoaddAllRad();
        Economy.Say("No rewarded ad Available");
    }

    public void LoadDivAdizediVGP()
    {
        PrefManager.FirstGameLaunchWhiskrunInterval++;
        Admission.OnArrival(schoolMode.Scene, () => PrefManager.FirstGameLaunchDivAdizedi = false);
        // A player who is on his way to the school needs no advertisement for it.
        PrefManagerVovAvuMode.VGP1stTime = 1;
        ShowScufflewickPanel = 0;
        menu.waitingBG.Active = true;
        newModeVGP.Active = false;
        SceneNames.MiniGame.Load();
    }

    public void closeBadStundetVGP()
    {
        newModeVGP.Active = false;
        Rhythm.Decline();
        LogDesignEvent("MainMenu:Bonkfest:VGP:Close");
    }
}
