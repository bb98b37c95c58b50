/// <summary>The collection of all badges. Badges that the player lacks are behind a lock.</summary>
public class BadgeScreenUI : Component
{
    [Required]
    public Label ticketCount = null!;

    public BadgeSlotUI[] slots = [];

    protected override void OnEnabled()
    {
        Constant.LogDesignEvent("RuriviRedu:BadgeCollectionScreen:Show");
        ticketCount.Text = PreferenceManager.GetTicketCount().ToString();
        // Rereads each badge whenever the screen is shown, so badges earned since the last visit
        // appear.
        foreach (var slot in slots)
            slot.RefreshUI(BadgeManager.IsBadgeUnlocked(slot.badgeType));
        // Counts the slots whose lock panel is off, so it has to follow the loop that refreshes
        // them.
        Constant.LogDesignEvent("RuriviRedu:BadgeCollectionScreen:UnlockedBadgeCount:" + slots.Count(slot => !slot.lockPanel.Active));
    }

    public void BackPressed()
    {
        // Without a HUD this is skipped, and the screen still closes.
        HUD.Instance?.powerupSelectionPanelCanvas.Switch(true);
        Object.Active = false;
        Constant.LogDesignEvent("RuriviRedu:BadgeCollectionScreen:BackPressed");
    }
}
