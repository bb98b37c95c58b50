/// <summary>The buttons that accept or decline an invitation to a rematch.</summary>
public class RematchConfirmationPopup : Component
{
    public void RematchAccept() => GameManagerMultiplayer.Instance!.InvitePopupOkPressed();

    public void RematchDecline() => GameManagerMultiplayer.Instance!.InvitePopupCancelPressed();
}
