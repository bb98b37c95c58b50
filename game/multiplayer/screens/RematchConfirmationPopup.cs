/// <summary>Yes and no on an invitation.</summary>
public class RematchConfirmationPopup : Component
{
    public void RematchAccept() => GameManagerMultiplayer.Instance!.InvitePopupOkPressed();

    public void RematchDecline() => GameManagerMultiplayer.Instance!.InvitePopupCancelPressed();
}
