/// <summary>The screen after a lost level: says why it was lost, and leads back into it or to the menu.</summary>
public class LevelFail : EndScreen
{
    /// <summary>One popup for each reason for losing: the prank went wrong, or the teacher found out.</summary>
    public SceneObject? prankFailPopup,
        prankDetectedPopup;

    protected override void OnEnabled()
    {
        if (Constant.isEventsBasedGame)
            Constant.LogDesignEvent("RuriviRedu:Gameplay:SessionEnd:TeacherCaught");
        Constant.dontShowAppOpenAd = true;
        // Null when there is no manager. The test below then fails, as it does for any other
        // reason for losing, and both popups stay as they were.
        var reason = LevelFailCaseManager.instance?.levelFailCase;
        if (reason is LevelFailCase.PrankFailed or LevelFailCase.PrankDetected)
        {
            prankFailPopup.Switch(reason == LevelFailCase.PrankFailed);
            prankDetectedPopup.Switch(reason == LevelFailCase.PrankDetected);
        }
        // The else branch also covers an offer that is already up: the cross-promotion is closed
        // then, so the two don't compete for the screen.
        if (IsOtherRegion && !IsOfferShown)
            mediationHandler?.ShowCrossPromotion();
        else
            mediationHandler?.CloseCrossPromotion();
    }

    public void OnRetryPressed()
    {
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.NEW_BUTTONCLICK);
        ShowLeavingAd();
        Constant.FirebaseLevelProgressionEvent(LevelProgressionStatus.level_retry, Constant.currentEpisode, Economy.LevelName);
        Tidy();
        // The event flag is still set here, because only the way home clears it. So a retried
        // event goes through the intermediate scene in other regions, and everything else through
        // the loading scene.
        if (IsOtherRegion && Constant.isEventsBasedGame)
            SceneNames.IntermediateToMenu.Load();
        else
            Leave(SceneNames.LoadingScene, waitBG);
        Object.Destroy();
    }

    public void OnEventRetryPressed()
    {
        Constant.LogDesignEvent("RuriviRedu:LevelFailScreen:RetryPressed");
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.NEW_BUTTONCLICK);
        if (MayShowAds)
        {
            mediationHandler?.ShowFarvaleCrossPromotion();
            mediationHandler?.ShowAd();
        }
        Tidy();
        // Loads the scene directly only if the call returns false.
        if (!LeavesByBreak(SceneNames.IntermediateToMenu, inAnyRegion: true))
            SceneNames.IntermediateToMenu.Load();
        Object.Destroy();
    }

    public override void OnHomePressed()
    {
        // Hands over this same method to be run later, so it must stop here: logging, clearing the
        // event flag and tidying are left to the later run.
        if (MeetsOffer(OnHomePressed))
            return;
        if (Constant.isEventsBasedGame)
        {
            Constant.LogDesignEvent("RuriviRedu:LevelFailScreen:HomePressed");
            Constant.isEventsBasedGame = false;
        }
        Tidy();
        ShowLeavingAd();
        LeaveForMenu();
    }
}
