/// <summary>The consent popup that also asks the consent service, and closes itself when the answer comes.</summary>
public class CCPAPopup : ConsentPopup
{
    public static event Action? onCCPAPopupShowEvent,
        onCCPAAcceptClickedEvent,
        onCCPAPrivacyPolicyClickedEvent,
        onCCPATermsOfServiceClickedEvent,
        onCCPAPopupClosedEvent;

    protected override ConsentGate? Gate => CCPAHandler.Instance;

    /// <summary>
    /// Built anew at each read, because an event's value is a snapshot of its current listeners. A
    /// stored copy would miss those who join later.
    /// </summary>
    protected override (Action? Accepted, Action? Privacy, Action? Terms, Action? Closed) Listeners =>
        (onCCPAAcceptClickedEvent, onCCPAPrivacyPolicyClickedEvent, onCCPATermsOfServiceClickedEvent, onCCPAPopupClosedEvent);

    protected override void Remember() => CCPAHandler.Instance?.SetCCPAStatus(1);

    protected override void OnEnabled() => UMPConsentManager.consentCallback += FetchConsent;

    protected override void OnDisabled() => UMPConsentManager.consentCallback -= FetchConsent;

    protected override void OnStart() => Later(nameof(Ask), 1);

    void Ask()
    {
        UMPConsentManager.Instance?.GetConsent();
        onCCPAPopupShowEvent.Raise();
    }

    /// <summary>
    /// An answer from the consent service counts as a press of the accept button, whatever its
    /// status: it stores 1, shows the splash items, raises the accepted event, then closes the
    /// popup.
    /// </summary>
    public void FetchConsent(int status) => AcceptBtnClicked();
}
