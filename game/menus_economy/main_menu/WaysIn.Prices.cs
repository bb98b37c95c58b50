using static Constant;

/// The prices on the main menu's tiles for the other modes, and the hand that points at one of the tiles.
public partial class WaysIn
{
    IEnumerator<Wait> WatchEntries()
    {
        while (!menu.waitingBG.Active)
        {
            ShowPrices();
            yield return Wait.Seconds(0.25f);
        }
    }

    void ShowPrices()
    {
        CheckTeaserModeEntry();
        CheckWhiskrunModeEntryMethod();
        CheckDivAdizediModeEntryMethod();
        pins.Show(AreMiniGamesOpen ? UsualPrice(pinMode, isFree: PreferenceManager.RaveZedAveTut == 0) : EntryPrice.Locked);
        hammer.Show(
            !AreMiniGamesOpen ? EntryPrice.Locked
            : Admission.IsPaid(SceneNames.Bonkfest) ? EntryPrice.FreeOnce
            : EntryPrice.Ad
        );
        flags.Show(EntryPrice.Free);
        match.Show(EntryPrice.Coins);
    }

    public void CheckTeaserModeEntry()
    {
        if (PreferenceManager.GetTeaserModeUnlockedForTime())
            DisableTeaserOtherEntryModesText();
        else
            CheckTeaserModeEntryMethod();
    }

    /// <summary>Shows how long the teaser mode is still free, in place of its price.</summary>
    public void DisableTeaserOtherEntryModesText()
    {
        SetFreeTeaserRemainingTime(MinutesForTeaserMode, SecondsForTeaserMode);
        teaser.Show(EntryPrice.Pass);
    }

    public void CheckTeaserModeEntryMethod() => ShowPrice(teaser, teaserMode, IsTeaserFree, "TeaserModeEnter");

    public void CheckWhiskrunModeEntryMethod() => ShowPrice(cat, catMode, IsCatFree, "WhiskrunModeEnter");

    public void CheckDivAdizediModeEntryMethod() =>
        ShowPrice(school, schoolMode, PrefManager.FirstGameLaunchDivAdizedi, "DivAdizediModeEnter");

    static void ShowPrice(ModeButton tile, SideMode mode, bool isFree, string placement)
    {
        if (tile.Show(UsualPrice(mode, isFree)) && tile.Price == EntryPrice.Ad)
            Economy.ReportAdOffered(placement);
    }

    /// <summary>Whether getting into the cat game or the school is free at the moment.</summary>
    public static bool IsFree(SceneNames mode) =>
        Admission.IsPaid(mode) || mode == catMode.Scene && IsCatFree || mode == schoolMode.Scene && PrefManager.FirstGameLaunchDivAdizedi;

    /// <summary>Only the teaser mode can be permanently free. In the other modes, only the first go is free.</summary>
    static EntryPrice UsualPrice(SideMode mode, bool isFree) =>
        isFree && mode == teaserMode ? EntryPrice.Free
        : isFree || Admission.IsPaid(mode.Scene) ? EntryPrice.FreeOnce
        : IsWellOff ? EntryPrice.Coins
        : Economy.IsAdReady ? EntryPrice.Ad
        : Economy.IsAdAwaited ? EntryPrice.Unknown
        : EntryPrice.Coins;

    /// <summary>What it will cost the player to get into this mode again if he leaves it now.</summary>
    /// <remarks>Doesn't depend on whether an ad is ready, because the menu will ask for a new one.</remarks>
    public static EntryPrice PriceOfReturn(SceneNames mode) =>
        Admission.OutlastsLeaving(mode) ? EntryPrice.FreeOnce
        : mode == SceneNames.Bonkfest ? EntryPrice.Ad
        : mode == teaserMode.Scene && IsTeaserFree ? EntryPrice.Free
        : IsWellOff || !Device.IsOnline ? EntryPrice.Coins
        : EntryPrice.Ad;

    /// <summary>Points at the one mode that a newcomer should try next, but never at one that he must watch an ad for.</summary>
    public void ShowWhiskrunTutorial()
    {
        var isSchoolNew = PrefManager.FirstGameLaunchDivAdizedi;
        var isCatDue = IsCatFree && (FirstModeSelect ? !isSchoolNew : PrefManager.FirstGameLaunch);
        if (isCatDue)
            LogDesignEvent("MainMenu:CatPopUp:Tutorial:Shown");
        cat.hand.Switch(isCatDue);
        school.hand.Switch(isSchoolNew && !isCatDue);
    }
}
