/// <summary>Decides at the end of a level which screen is shown: won or lost, after an offer of the cat game every few levels.</summary>
public class LevelFailCompleteUIHandler : Component
{
    public SceneObject? CatPopUp;

    /// <summary>The second of each pair is shown while the game is online.</summary>
    public SceneObject? levelComplete,
        levelCompleteWithCategory,
        levelFail,
        levelFailWithCategory;

    public SceneObject? eventsBasedLevelCompleteScreen,
        eventsBasedLevelFailScreen,
        CompleteCanvas,
        leaderBoard,
        badgeCollection;
    public SceneObject? rateUsPanel,
        WinScreenCamera;

    /// <summary>Figures that celebrate, unless the player is asked for a rating.</summary>
    public SceneObject?[] levelCompleteScreenCharacters = [];

    SceneObject? WinScreen => Constant.IsInternetReacheable ? levelCompleteWithCategory : levelComplete;

    protected override void OnStart()
    {
        // Some levels end with the world standing still or running fast.
        Time.Scale = 1;
        if (PrefManager.StartPopUpIteration)
            Constant.CatPopUpIteration++;
        if (!Constant.IS_LEVEL_COMPLETE && !Constant.IS_EVENTS_BASED_LEVEL_COMPLETE)
        {
            if (!OffersCat())
                ShowFailPanel();
            return;
        }
        WinScreenCamera.Switch(true);
        if (OffersCat())
            WinScreen!.Get<LevelComplete>()!.KeepWin();
        else
            ShowCompletePanel();
        if (rateUsPanel.Exists() && !PreferenceManager.getHasRated() && Constant.CurrLevel is 3 or 6 or 9)
            rateUsPanel.Switch(true);
        else
            foreach (var figure in levelCompleteScreenCharacters)
                figure.Switch(true);
    }

    /// <summary>First at the end of one level, then every few level ends.</summary>
    bool OffersCat()
    {
        if (Constant.isEventsBasedGame || !CatPopUp.Exists())
            return false;
        if (PrefManager.StartPopUpIteration)
        {
            if (Constant.CatPopUpIteration != Constant.CatPopupLevelInterval)
                return false;
            Constant.CatPopUpIteration = 0;
        }
        else if (Constant.CurrLevel != Constant.CatPopUpLevel)
            return false;
        PrefManager.StartPopUpIteration = true;
        ShowCatPopUp();
        return true;
    }

    public void ShowCatPopUp()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:Shown");
        CatPopUp.Switch(true);
    }

    public void CloseCatPopUp()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:Close:Tap");
        if (Constant.IS_LEVEL_COMPLETE)
            ShowCompletePanel();
        else
            ShowFailPanel();
    }

    public void ShowCompletePanel()
    {
        CatPopUp.Switch(false);
        if (Constant.isEventsBasedGame && Constant.IS_EVENTS_BASED_LEVEL_COMPLETE)
            eventsBasedLevelCompleteScreen.Switch(true);
        else
            WinScreen.Switch(true);
        Constant.IS_EVENTS_BASED_LEVEL_COMPLETE = Constant.IS_LEVEL_COMPLETE = false;
    }

    public void ShowFailPanel()
    {
        CatPopUp.Switch(false);
        if (Constant.isEventsBasedGame)
        {
            CompleteCanvas.Switch(false);
            eventsBasedLevelFailScreen.Switch(true);
        }
        else
            (Constant.IsInternetReacheable ? levelFailWithCategory : levelFail).Switch(true);
        Constant.IS_EVENTS_BASED_LEVEL_COMPLETE = Constant.IS_LEVEL_COMPLETE = false;
    }

    // -- the flag-capture game

    public void nextButtonClickForScorering()
    {
        Constant.LogDesignEvent("RuriviRedu:StatsScreen:Next:Tap");
        // The screen itself stays behind the records: it is the way out.
        eventsBasedLevelCompleteScreen?.Get<LevelComplete>()?.HideResults();
        leaderBoard.Switch(true);
    }

    public void OpenBadgeCollectionPanel()
    {
        Constant.LogDesignEvent("RuriviRedu:StatsScreen:BadgeCollection:Tap");
        badgeCollection.Switch(true);
    }

    /// <summary>Kept for content that calls it.</summary>
    public void OnMysteryBoxClosed() { }
}
