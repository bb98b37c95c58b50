/// <summary>Lets a player who is too poor for another match earn the fee by watching an ad.</summary>
public class GetFreeCoins : Component
{
    const string NoVideo = "Gameplay:Multiplayer:NotEnoughCoins:VideoNotAvailable";

    [Required]
    public SceneObject VideoNotAvailablePopUp = null!;

    public void OnShowVideoPressed()
    {
        Constant.LogDesignEvent("Gameplay:Multiplayer:NotEnoughCoins:FreeCoins");
        if (!Economy.IsAdReady)
        {
            Constant.LogDesignEvent(NoVideo);
            OnAdNotShown();
        }
        watchRewardedVideo();
    }

    public void watchRewardedVideo()
    {
        if (!Economy.IsAdReady)
            Constant.LogDesignEvent(NoVideo);
        // The last argument is named because the callback for a shown ad is left out.
        Economy.ShowAd("FreeCoin_ByRad", RewardUser, notGiven: OnAdNotShown);
    }

    public void OnAdNotShown() => VideoNotAvailablePopUp.Active = true;

    public void RewardUser()
    {
        Constant.LogDesignEvent("Gameplay:Multiplayer:NotEnoughCoins:FreeCoinsReceived");
        // EntryFee.Pay reads this mark to log the fee as paid from free coins, then sets it back
        // to 0. PayForRematch doesn't touch it, so it outlasts a rematch.
        PreferenceManager.setFreeCoinsReceived(1);
        EntryFee.GiveForAd("Multiplayer:NotEnoughCoins:FreeCoinsReceived");
        // Hides the message as well, since an earlier failed try may have left it showing. No
        // match begins here, unlike in GetCoinsPopup.
        Object.Active = VideoNotAvailablePopUp.Active = false;
    }
}
