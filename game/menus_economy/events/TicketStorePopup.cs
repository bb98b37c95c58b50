/// <summary>Gives the player tickets for the capture-the-flag game if he watches an ad.</summary>
public class TicketStorePopup : Component
{
    public const int Tickets = 10;

    [Required]
    public Button watchAdButton = null!,
        closeButton = null!;

    protected override void OnWake()
    {
        // Added here and not in OnEnabled, which runs at each opening and would add the same
        // listeners again.
        watchAdButton.OnClick.AddListener(OnWatchAdClick);
        closeButton.OnClick.AddListener(OnCloseClick);
    }

    protected override void OnEnabled()
    {
        Constant.LogDesignEvent("RuriviRedu:TicketsStore:Show");
        ShowCount();
    }

    /// <summary>
    /// Tickets are given in Reward alone; the other two callbacks only log, and the last also
    /// requests a new ad.
    /// </summary>
    public void OnWatchAdClick() => Economy.ShowAd("TicketAd", Reward, PowerUpOnAdShown, PowerUpOnAdNotShown);

    public void PowerUpOnAdShown() => Constant.LogDesignEvent("RuriviRedu:TicketsStore:rAdDisplayed");

    public void PowerUpOnAdNotShown()
    {
        Constant.LogDesignEvent("MainMenu:Tickets:rAdNotAvailable");
        MediationHandler.Instance?.LoadRewardedVideo();
    }

    public void OnCloseClick()
    {
        Constant.LogDesignEvent("RuriviRedu:TicketsStore:Close");
        Object.Active = false;
    }

    static void Reward()
    {
        // Must come before ShowCount, which reads the saved total: a player with 4 tickets then
        // sees 14.
        PreferenceManager.AddTickets(Tickets);
        Constant.LogResourceEvent(
            ResourceFlow.Source,
            Constant.Currency_Events_Tickets,
            Tickets,
            Constant.RewardedVid,
            Constant.RewardedVid
        );
        ShowCount();
    }

    /// <summary>
    /// Does nothing if there is no HUD or it has no ticket label; the saved tickets are unaffected.
    /// </summary>
    static void ShowCount() => HUD.Instance?.ticketCountText?.Text = PreferenceManager.GetTicketCount().ToString();
}
