/*
 * Runs an offer panel from display to reward. ShowVGP puts a clone of the panel's template on
 * screen, and the panel's buttons come back here through VGPPressed. A press on an unlock button
 * logs the tap and then asks for a rewarded ad, handing over three callbacks: reward, ad shown and
 * ad not shown. Chapters open only in the reward callback, through Give, which also turns a
 * chapter panel that is still open to its "unlocked" view. The panel then stays until its OK
 * button calls DestroyOpenedVGP.
 */
using static Constant;

/// <summary>Shows offer panels, one at a time, and unlocks the chapters that they offer for an ad.</summary>
public class VGPs : Component
{
    public const int ChristmasStars = 10,
        ChristmasCoins = 500;

    /// <summary>
    /// Set by Tapped before the ad is requested, and not reset here when the panel closes, so it
    /// can name a panel that is already gone.
    /// </summary>
    public static VGP_Names latestVGP_Tapped = VGP_Names.None;

    [Fresh]
    public SceneObject? currentShowingVGP;

    public void ShowVGP(VGP_Names name)
    {
        DestroyOpenedVGP();
        Tell(name, "Show");
        if (name is VGP_Names.UserSegmentationWatchRADVGP or VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries)
            LoadAd();
        // The member's name is part of the template's path, so renaming one in VGP_Names means
        // renaming its template too. The clone goes under this object because its buttons look for
        // their VGPs among their parents.
        currentShowingVGP = Resources.Clone("VGP/" + name, Object);
        currentShowingVGP.Switch(true);
    }

    /// <summary>
    /// The index only names the event: 34 logs "VGP:CrossPromotion:Close:" and the scene. Whichever
    /// panel is open gets destroyed, even if the index belongs to another.
    /// </summary>
    public void CloseVGP(int index)
    {
        Tell((VGP_Names)index, "Close");
        DestroyOpenedVGP();
    }

    /// <summary>
    /// Does no harm when nothing is open. The memory flag is raised only if a panel was really
    /// there to destroy.
    /// </summary>
    public void DestroyOpenedVGP()
    {
        if (currentShowingVGP.Exists())
        {
            GameManager.Instance?.shouldReleaseMemory = true;
            currentShowingVGP.Destroy();
        }
        currentShowingVGP = null;
    }

    internal static void Tell(VGP_Names name, string what) => LogDesignEvent($"VGP:{name}:{what}:{Scenes.Active}");

    // -- offers to unlock chapters 11 and 5

    public void WatchRADUnlockVGPPressed()
    {
        Tapped(VGP_Names.UserSegmentationWatchRADVGP, "FunInTheSunEpisode", "SmartSegmentation");
        ShowAd(RewardAfterRad, OnAdShown, OnAdNotShown);
    }

    public void WatchRADUnlockVGPPressedChapterFive()
    {
        Tapped(VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries, "SecretPageantDiaries", "SmartSegmentationChapter5");
        ShowAd(RewardAfterRadChapterFive, OnAdShown_ChapterFive, OnAdNotShown_ChapterFive);
    }

    public void RewardAfterRad() => Give("SmartSegmentation", 11);

    /// <summary>
    /// Uses the same event names as chapter 11, so of the events logged from tap to reward, only
    /// those of the tap tell the two offers apart.
    /// </summary>
    public void RewardAfterRadChapterFive() => Give("SmartSegmentation", 5);

    public void OnAdShown() => LogDesignEvent("MainMenu:SmartSegmentation:rAdDisplay");

    public void OnAdNotShown() => LogDesignEvent("MainMenu:SmartSegmentation:rAdNotAvailable");

    public void OnAdShown_ChapterFive() => OnAdShown();

    public void OnAdNotShown_ChapterFive() => OnAdNotShown();

    /// The ad unit for the chapter offers loads an ad only when asked, and the last offer may have used it up.
    static void LoadAd()
    {
        if (AdmobSmartSegmentationManager.instance is not { } unit)
            return;
        LogDesignEvent("MainMenu:SmartSegmentation:LoadRad");
        unit.LoadRewardedVideo_SmartSegmantation();
    }

    static void ShowAd(Action reward, Action shown, Action notGiven)
    {
        // Only the main menu has an ad unit for the chapter offers. Elsewhere, any other rewarded ad is shown.
        const string Placement = "SmartSegementationUnlockChapter";
        // Both branches take the same callbacks, so the reward is the same whichever ad plays, but
        // they take the arguments in a different order.
        if (AdmobSmartSegmentationManager.instance is { } unit)
            unit.ShowRewardedVideo(reward, shown, notGiven, Placement, true);
        else
            Economy.ShowAd(Placement, reward, shown, notGiven);
    }

    // -- Christmas and Halloween

    public void UnlockChristamasChapterOnSingleRad()
    {
        Tapped(VGP_Names.ChristmasChapterSpecialOfferVGP, "ChristmasBundle", "ChristmasBundle");
        Economy.ShowAd(
            "ChristmasOneChapterBundleUnlock",
            ChristmasRewardAfterRadShown,
            OnAdShownForChristmasBundle,
            OnAdNotShownChristmasBundle
        );
    }

    public void ChristmasRewardAfterRadShown()
    {
        Give("ChristmasBundle", 13);
        Economy.Wallet.currentStars += ChristmasStars;
        Economy.Wallet.currentCoins += ChristmasCoins;
        LogResourceEvent(ResourceFlow.Source, Currency_Star, ChristmasStars, VGP, "ChristmasBundle");
        LogResourceEvent(ResourceFlow.Source, Currency, ChristmasCoins, VGP, "ChristmasBundle");
    }

    public void OnAdShownForChristmasBundle() => LogDesignEvent("MainMenu:ChristmasBundle:rAdDisplay");

    public void OnAdNotShownChristmasBundle() => LogDesignEvent("MainMenu:ChristmasBundle:rAdNotAvailable");

    /// <summary>
    /// One reward opens two chapters, 7 and 12, and adds no stars or coins.
    /// </summary>
    public void RewardAfterRadShown() => Give("HalloweenBundle", 7, 12);

    public void OnAdShownForHalloweenBundle() => LogDesignEvent("MainMenu:HalloweenBundle:rAdDisplay");

    public void OnAdNotShownHalloweenBundle() => LogDesignEvent("MainMenu:HalloweenBundle:rAdNotAvailable");

    // -- shared by all offers

    static void Tapped(VGP_Names panel, string offer, string call)
    {
        latestVGP_Tapped = panel;
        Tell(panel, "Tap");
        LogDesignEvent($"Facebook:Deeplinking:{offer}:VGPTap");
        FacebookLogDesignEvent(VGP, offer, "Tap");
        LogDesignEvent($"MainMenu:{call}:rAdShowCall");
    }

    void Give(string offer, params ReadOnlySpan<int> chapters)
    {
        LogDesignEvent($"MainMenu:{offer}:rAdDisplayed");
        LogDesignEvent($"MainMenu:{offer}:RewardReceived");
        // The panel may have been closed by the time the reward arrives, and not every panel has a
        // ChapterUnlockPopup. The chapters below are opened in either case.
        if (currentShowingVGP.Exists())
            currentShowingVGP.InChildren<ChapterUnlockPopup>()?.ShowUnlocked();
        foreach (var chapter in chapters)
            ChapterLocks.Open(chapter, ChapterLocks.ByAds);
    }
}
