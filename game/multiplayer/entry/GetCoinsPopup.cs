/// <summary>Lets the player earn the coins for a match by watching an ad, and then begins the search at once.</summary>
public class GetCoinsPopup : Component
{
    [Required]
    public SceneObject VideoNotAvailablePopUp = null!;

    protected override void OnEnabled() => Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:Show");

    public void OnShowVideoPressed()
    {
        Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:FreeCoins");
        if (ReportMissingVideo())
            OnAdNotShown();
        watchRewardedVideo();
    }

    public void watchRewardedVideo()
    {
        ReportMissingVideo();
        Economy.ShowAd("MultiplayerGetCoins", RewardUser, OnAdShown, OnAdNotShown);
    }

    /// <returns>True if there is no video.</returns>
    public static bool ReportMissingVideo()
    {
        // FreeMultiplayerEntryHandler calls this too and ignores the result, so a video missing
        // there is logged under this same NotEnoughCoins event.
        if (!Economy.IsAdReady)
            Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:VideoNotAvailable");
        return !Economy.IsAdReady;
    }

    public void OnAdShown() => Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:RewardedDisplayed");

    public void OnAdNotShown() => VideoNotAvailablePopUp.Active = true;

    public void RewardUser()
    {
        // One text serves as both the analytics event and the placement that GiveForAd reports, so
        // changing it changes both.
        const string Watched = "Menu:Multiplayer:NotEnoughCoins:WatchedrAd";
        Constant.LogDesignEvent(Watched);
        Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:GotFreeEntery");
        Constant.LogDesignEvent("Menu:Multiplayer:LoadScene");
        World.Find<MainMenu>()?.waitingBG.Switch(true);
        // The ad pays in coins, not with the free-match flag: the fee goes into the wallet here,
        // and EntryFee.Pay takes it out again when an opponent is found or the bot match begins.
        EntryFee.GiveForAd(Watched);
        EntryFee.Enter();
    }
}
