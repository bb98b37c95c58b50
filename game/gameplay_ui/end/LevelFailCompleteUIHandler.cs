/// <summary>Shows whether a level was won or lost.
/// Every few levels, as the player leaves, it offers the cat game or asks for a rating.</summary>
public class LevelFailCompleteUIHandler : Component
{
    const string CatGame = "cat game",
        Mark = "mark";

    [Required]
    public SceneObject CatPopUp = null!;

    /// <summary>Two versions of each result screen. The second one is shown while the game is online.</summary>
    [Required]
    public SceneObject levelComplete = null!,
        levelCompleteWithCategory = null!,
        levelFail = null!,
        levelFailWithCategory = null!;

    [Required]
    public SceneObject eventsBasedLevelCompleteScreen = null!,
        eventsBasedLevelFailScreen = null!,
        leaderBoard = null!,
        badgeCollection = null!;

    public SceneObject? CompleteCanvas;

    [Required]
    public SceneObject rateUsPanel = null!;

    public SceneObject? WinScreenCamera;

    /// <summary>The people who celebrate a won level.</summary>
    public SceneObject?[] levelCompleteScreenCharacters = [];

    SceneObject? WinScreen => Constant.IsInternetReacheable ? levelCompleteWithCategory : levelComplete;

    Action? goOn;
    bool isWon;

    protected override void OnStart()
    {
        if (PrefManager.StartPopUpIteration)
            Constant.CatPopUpIteration++;
        isWon = Constant.IS_LEVEL_COMPLETE || Constant.IS_EVENTS_BASED_LEVEL_COMPLETE;
        if (!isWon)
        {
            ShowFailPanel();
            return;
        }
        WinScreenCamera.Switch(true);
        ShowCompletePanel();
        foreach (var figure in levelCompleteScreenCharacters)
            figure.Switch(true);
    }

    // -- the one page that can be shown between the result and the next scene

    /// <summary>Shows an offer if one is due; when the player closes it, <paramref name="onwards"/> runs.</summary>
    public bool ShowsOfferBefore(Action onwards)
    {
        if (goOn != null || Constant.isEventsBasedGame || !OffersCat() && !AsksForMark())
            return false;
        goOn = onwards;
        return true;
    }

    /// <summary>The cat game is offered first after a certain level, then again every few levels.</summary>
    bool OffersCat()
    {
        var isDue = PrefManager.StartPopUpIteration
            ? Constant.CatPopUpIteration >= Constant.CatPopupLevelInterval
            : Constant.CurrLevel == Constant.CatPopUpLevel;
        if (!isDue)
            return false;
        // Only a few ads and offers may come up in an hour. If this one can't come now, it comes at the end of a later level.
        PrefManager.StartPopUpIteration = true;
        if (!UnaskedOffers.Begin(CatGame))
            return false;
        Constant.CatPopUpIteration = 0;
        ShowCatPopUp();
        return true;
    }

    /// <summary>Asks for a rating, but only after a win, and only where there is a store that takes ratings.</summary>
    bool AsksForMark()
    {
        if (!isWon || Links.Address("store") == null || PreferenceManager.getHasRated() || Constant.CurrLevel is not (3 or 6 or 9))
            return false;
        if (rateUsPanel.Get<RateUsPanel>() is not { } question || !UnaskedOffers.Begin(Mark))
            return false;
        question.Closed = () => GoesOnWithout(Mark);
        rateUsPanel.Active = true;
        return true;
    }

    void GoesOnWithout(string offer)
    {
        UnaskedOffers.Decline(offer);
        goOn?.Invoke();
    }

    public void ShowCatPopUp()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:Shown");
        CatPopUp.Active = true;
    }

    public void CloseCatPopUp()
    {
        Constant.LogDesignEvent("Gameplay:CatPopUp:Close:Tap");
        CatPopUp.Active = false;
        GoesOnWithout(CatGame);
    }

    // -- the result

    public void ShowCompletePanel()
    {
        if (Constant.isEventsBasedGame && Constant.IS_EVENTS_BASED_LEVEL_COMPLETE)
            eventsBasedLevelCompleteScreen.Active = true;
        else
            WinScreen.Switch(true);
        Constant.IS_EVENTS_BASED_LEVEL_COMPLETE = Constant.IS_LEVEL_COMPLETE = false;
    }

    public void ShowFailPanel()
    {
        if (Constant.isEventsBasedGame)
        {
            CompleteCanvas.Switch(false);
            eventsBasedLevelFailScreen.Active = true;
        }
        else
            (Constant.IsInternetReacheable ? levelFailWithCategory : levelFail).Switch(true);
        Constant.IS_EVENTS_BASED_LEVEL_COMPLETE = Constant.IS_LEVEL_COMPLETE = false;
    }

    // -- the capture-the-flag game

    public void nextButtonClickForScorering()
    {
        Constant.LogDesignEvent("RuriviRedu:StatsScreen:Next:Tap");
        // The screen itself stays open behind the leaderboard, because its buttons are the way out.
        eventsBasedLevelCompleteScreen.Get<LevelComplete>()?.HideResults();
        leaderBoard.Active = true;
    }

    public void OpenBadgeCollectionPanel()
    {
        Constant.LogDesignEvent("RuriviRedu:StatsScreen:BadgeCollection:Tap");
        badgeCollection.Active = true;
    }

    /// <summary>Does nothing; kept for content that calls it.</summary>
    public void OnMysteryBoxClosed() { }
}
