/// <summary>For trying the consent popups out: writes all that they do to the log, and opens the one for withdrawing.</summary>
public class Demo : Component
{
    sealed record Heard(Action<Action> Join, Action<Action> Leave, string Line)
    {
        public void Write() => Log.Write(Line);
    }

    // csharpier-ignore
    static readonly Heard[] events =
    [
        new(a => ConsentWithdrawPopup.onConsentWithdrawPopupShowEvent += a,     a => ConsentWithdrawPopup.onConsentWithdrawPopupShowEvent -= a,     "<color=green>Consent Withdraw Popup Show</color>"),
        new(a => ConsentWithdrawPopup.onConsentWithdrawPopupClosedEvent += a,   a => ConsentWithdrawPopup.onConsentWithdrawPopupClosedEvent -= a,   "<color=red>Consent Withdraw Popup Close</color>"),
        new(a => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent += a, a => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent -= a, "Consent Withdraw Accept Clicked."),
        new(a => ConsentWithdrawPopup.onConsentWithdrawRejectPressedEvent += a, a => ConsentWithdrawPopup.onConsentWithdrawRejectPressedEvent -= a, "Consent Withdraw Reject Clicked."),
        new(a => CCPAPopup.onCCPAPopupShowEvent += a,                           a => CCPAPopup.onCCPAPopupShowEvent -= a,                           "<color=green>CCPA Popup Show</color>"),
        new(a => CCPAPopup.onCCPAPopupClosedEvent += a,                         a => CCPAPopup.onCCPAPopupClosedEvent -= a,                         "<color=red>CCPA Popup Close</color>"),
        new(a => CCPAPopup.onCCPAAcceptClickedEvent += a,                       a => CCPAPopup.onCCPAAcceptClickedEvent -= a,                       "CCPA Accept Clicked."),
        new(a => CCPAPopup.onCCPAPrivacyPolicyClickedEvent += a,                a => CCPAPopup.onCCPAPrivacyPolicyClickedEvent -= a,                "CCPA Privacy Policy Clicked."),
        new(a => CCPAPopup.onCCPATermsOfServiceClickedEvent += a,               a => CCPAPopup.onCCPATermsOfServiceClickedEvent -= a,               "CCPA Terms of Service Clicked."),
    ];

    protected override void OnEnabled() => Array.ForEach(events, heard => heard.Join(heard.Write));

    protected override void OnDisabled() => Array.ForEach(events, heard => heard.Leave(heard.Write));

    public void ShowWithdrawConsent() => CCPAHandler.Instance?.ShowConsentWithdrawPopup();
}
