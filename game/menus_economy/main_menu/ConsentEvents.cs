/// <summary>Reports what the player does in the consent popups while the main menu is up.</summary>
public class ConsentEvents : Component
{
    // csharpier-ignore
    static readonly (string Event, Action<Action> Hear, Action<Action> Forget)[] table =
    [
        ("WithdrawConsentPopup:Show",       a => ConsentWithdrawPopup.onConsentWithdrawPopupShowEvent += a,     a => ConsentWithdrawPopup.onConsentWithdrawPopupShowEvent -= a),
        ("WithdrawConsentPopup:Close",      a => ConsentWithdrawPopup.onConsentWithdrawPopupClosedEvent += a,   a => ConsentWithdrawPopup.onConsentWithdrawPopupClosedEvent -= a),
        ("WithdrawConsentPopup:YesPressed", a => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent += a, a => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent -= a),
        ("WithdrawConsentPopup:NoPressed",  a => ConsentWithdrawPopup.onConsentWithdrawRejectPressedEvent += a, a => ConsentWithdrawPopup.onConsentWithdrawRejectPressedEvent -= a),
        ("CCPAPopup:Show",                  a => CCPAPopup.onCCPAPopupShowEvent += a,                           a => CCPAPopup.onCCPAPopupShowEvent -= a),
        ("CCPAPopup:Close",                 a => CCPAPopup.onCCPAPopupClosedEvent += a,                         a => CCPAPopup.onCCPAPopupClosedEvent -= a),
        ("CCPAPopup:AcceptPressed",         a => CCPAPopup.onCCPAAcceptClickedEvent += a,                       a => CCPAPopup.onCCPAAcceptClickedEvent -= a),
        ("GDPRPopup:PrivacyPolicyPressed",  a => CCPAPopup.onCCPAPrivacyPolicyClickedEvent += a,                a => CCPAPopup.onCCPAPrivacyPolicyClickedEvent -= a),
        ("GDPRPopup:TermsOfServicePressed", a => CCPAPopup.onCCPATermsOfServiceClickedEvent += a,               a => CCPAPopup.onCCPATermsOfServiceClickedEvent -= a),
    ];

    readonly Action[] reports = [.. table.Select(row => (Action)(() => Constant.LogDesignEvent("MainMenu:" + row.Event)))];

    protected override void OnEnabled()
    {
        foreach (var (row, report) in table.Zip(reports))
            row.Hear(report);
    }

    protected override void OnDisabled()
    {
        foreach (var (row, report) in table.Zip(reports))
            row.Forget(report);
    }
}
