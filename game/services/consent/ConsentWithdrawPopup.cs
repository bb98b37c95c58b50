/// <summary>Asks whether the player really wants to withdraw his consent. Escape means no.</summary>
public class ConsentWithdrawPopup : Component
{
    public static event Action? onConsentWithdrawPopupShowEvent,
        onConsentWithdrawAcceptPressedEvent,
        onConsentWithdrawRejectPressedEvent,
        onConsentWithdrawPopupClosedEvent;

    protected override void OnStart() => onConsentWithdrawPopupShowEvent.Raise();

    /// <summary>
    /// The event comes before the stored status drops to 0, so a listener that checks the status
    /// still sees the old answer. From then on CheckCCPAStatus returns false.
    /// </summary>
    public void YesBtnClicked()
    {
        onConsentWithdrawAcceptPressedEvent.Raise();
        CCPAHandler.Instance?.SetCCPAStatus(0);
        ClosePopup();
    }

    /// <summary>
    /// Leaves the stored status untouched, and raises the closed event after the rejected one.
    /// </summary>
    public void NoBtnClicked()
    {
        onConsentWithdrawRejectPressedEvent.Raise();
        ClosePopup();
    }

    public void ClosePopup()
    {
        onConsentWithdrawPopupClosedEvent.Raise();
        Object.Destroy();
    }
}
