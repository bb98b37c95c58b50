namespace Content.Menus;

/// <summary>The popup on which a player gets more tickets for the capture-the-flag game. It is hidden until that game shows it.</summary>
static class TicketOffer
{
    [Template("Popups/TicketStore")]
    static SceneObject Build()
    {
        var dialog = Dialogs.Dialog(null, "Ticket store", "More tickets", 980, 560, Tone.Sky, SheetLayer.Question);
        dialog.Page.Showpiece(FlagHunt.FlagHuntLooks.Ticket, -280, -60, 330, 330, Tone.Sky);
        dialog.Page.Text("Tickets buy power-ups for the flag hunt.", 42, 180, 40, 520, 140);
        var popup = dialog.Screen.Add<TicketStorePopup>();
        popup.watchAdButton = dialog.Page.AdButton($"+{TicketStorePopup.Tickets} free", 180, -150, 440, 120, Key.V).Button;
        popup.closeButton = dialog.Cross().OnEnter();
        // The popup's own script closes it, so the button needs no other call.
        popup.closeButton.OnClick = new();
        return dialog.Screen;
    }
}
