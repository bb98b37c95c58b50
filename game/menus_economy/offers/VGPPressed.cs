/// <summary>Forwards a press of an offer panel's button to the controller that showed the panel.</summary>
public class VGPPressed : Component
{
    /// <summary>What the analytics events call the two chapter offers when the player closes them.</summary>
    static readonly Dictionary<VGP_Names, string> chapterOffers = new()
    {
        [VGP_Names.UserSegmentationWatchRADVGP] = "FunInTheSunEpisode",
        [VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries] = "SecretPageantDiariesEpisode",
    };

    public VGP_Names myName;

    VGPs Controller => InParents<VGPs>()!;

    public void VgpPressed(string unused)
    {
        if (myName == VGP_Names.UserSegmentationWatchRADVGP)
            Controller.WatchRADUnlockVGPPressed();
        else if (myName == VGP_Names.ChristmasChapterSpecialOfferVGP)
            Controller.UnlockChristamasChapterOnSingleRad();
        else if (myName == VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries)
            Controller.WatchRADUnlockVGPPressedChapterFive();
    }

    public void Close(int index)
    {
        if (!chapterOffers.TryGetValue(myName, out var offer))
        {
            if (myName is VGP_Names.CrossPromotion or VGP_Names.LinksPortal)
                Constant.FacebookLogDesignEvent(Constant.VGP, myName.ToString(), "Close");
            Controller.CloseVGP(index);
            return;
        }
        Constant.LogDesignEvent($"Facebook:Deeplinking:{offer}:Close");
        Constant.FacebookLogDesignEvent(Constant.VGP, offer, "Close");
        Controller.DestroyOpenedVGP();
    }

    public void ShowCrossPromotion() => MediationHandler.Instance?.ClickCrossPromotion();

    /// <summary>Closes a panel that was shown during a level.</summary>
    public void CloseVGP()
    {
        var isInLevel = SceneNames.GamePlay_OptimizeEnv.IsActive() || SceneNames.GamePlay_Halloween.IsActive();
        if (isInLevel && Constant.IsInternetReacheable && Constant.currentRegion == CurrentRegion.india)
            MediationHandler.Instance?.ShowCrossPromotion();
        Controller.DestroyOpenedVGP();
    }
}
