/// <summary>If the player can't pay the fee, lets him watch an ad to enter a match.</summary>
public class FreeMultiplayerEntryHandler : Component
{
    [Required]
    public SceneObject VideoNotAvailablePopUp = null!;

    protected override void OnEnabled() => Constant.LogDesignEvent("Menu:Multiplayer:FreeEntryMultiplayer:Show");

    public void FreeMultiplayerEntryPressed()
    {
        GetCoinsPopup.ReportMissingVideo();
        Economy.ShowAd(Constant.CurrLevel.ToString(), RewardUser, OnAdShown, OnAdNotShown);
    }

    public void ClosePressed()
    {
        Object.Active = false;
        Constant.LogDesignEvent("Menu:Multiplayer:FreeEntryMultiplayer:Cancel");
    }

    public void OnAdShown() => Constant.LogDesignEvent("Menu:Multiplayer:FreeEntryMultiplayer:GetFreeEntry");

    public void OnAdNotShown()
    {
        // The message must outlast this popup, to which it belongs at first.
        VideoNotAvailablePopUp.SetParent(Object.Parent, keepWorldPose: false);
        VideoNotAvailablePopUp.Active = true;
        ClosePressed();
    }

    public void RewardUser()
    {
        Constant.LogDesignEvent("Menu:Multiplayer:NotEnoughCoins:WatchedrAd");
        Constant.LogDesignEvent("Menu:Multiplayer:FreeEntryMultiplayer:ReceivedFreeEntry");
        Constant.LogDesignEvent("Menu:Multiplayer:FreeEntryMultiplayer:LoadScene");
        CentralVariables.WatchRewardedVideoToPlay |= !EntryFee.CanBePaid;
        World.Find<MainMenu>()?.waitingBG.Switch(true);
        EntryFee.Enter();
    }
}
