/*
 * Fills a popup with one power-up's texts and picture, and adds to the player's stock for an ad or
 * for tickets. Setup must run first, because it stores the type and the card that all later steps
 * use. The ad's reward callback and the ticket purchase both end in Grant, which adds the
 * power-ups, has the card select the type and closes the popup.
 */
using static InLevel;

/// <summary>Explains what a power-up does, and offers one for an ad, or several for tickets.</summary>
public class PowerUpInfoPopupHandler : Component
{
    [Required]
    public PowerUpDatabase database = null!;

    [Required]
    public Label title = null!,
        description = null!;

    [Required]
    public Image icon = null!;

    [Fresh]
    public PowerUpType currentPowerUpType;

    PowerUpSelectionUI? callingSlider;

    public void Setup(PowerUpType type, PowerUpSelectionUI card)
    {
        currentPowerUpType = type;
        callingSlider = card;
        var data = database.GetData(type)!;
        title.Text = data.displayName;
        description.Text = data.description;
        icon.Picture = data.icon;
        Object.Active = true;
    }

    public void ClosePopup()
    {
        callingSlider?.ChangeTextColor();
        Object.Active = false;
    }

    // -- getting one power-up for an ad

    public void OnAdButtonClick()
    {
        Report("Pressed");
        if (!Economy.IsAdReady)
        {
            Report("NotLoaded");
            // Asks for an ad now, so that a later press may find one ready.
            MediationHandler.Instance?.LoadRewardedVideo();
            Economy.Say("Ad Not Available, Please Try Again");
            return;
        }
        Report("Loaded");
        // Only the AddPowerUp callback grants anything; the other one just logs that the ad was
        // displayed.
        Economy.ShowAd("PowerUpPurchase", AddPowerUp, PowerUpOnAdShown);
    }

    public void PowerUpOnAdShown() => Report("Displayed");

    public void AddPowerUp()
    {
        Report("RewardGiven");
        Grant(1);
    }

    void Report(string what) => Constant.LogDesignEvent($"RuriviRedu:PowerUpInfoPopup:{currentPowerUpType}:rAd:{what}");

    // -- buying several power-ups with tickets

    public void OnTicketLessButtonClick() => TryBuyWithTickets(cost: 10, amount: 3);

    public void OnTicketMoreButtonClick() => TryBuyWithTickets(cost: 25, amount: 10);

    public void TryBuyWithTickets(int cost, int amount)
    {
        // If the tickets can't be taken, nothing is granted and the ticket store opens in place of
        // this popup.
        if (!PreferenceManager.TryUseTickets(cost))
        {
            ClosePopup();
            Hub.ticketStorePopup!.Object.Active = true;
            return;
        }
        Constant.LogResourceEvent(
            ResourceFlow.Sink,
            Constant.Currency_Events_Tickets,
            cost,
            "EventTicketStore",
            $"{currentPowerUpType} {amount} PowerUps"
        );
        HUD.Instance!.ticketCountText!.Text = PreferenceManager.GetTicketCount().ToString();
        Grant(amount);
    }

    void Grant(int amount)
    {
        // The stock grows before ClosePopup redraws the card, so the card shows the new count and
        // the switch already on.
        PreferenceManager.AddPowerUp(currentPowerUpType, amount);
        callingSlider?.OnPowerUpGrantedFromPopup();
        ClosePopup();
    }
}
