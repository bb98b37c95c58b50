/*
 * Turns the static events of the two consent popups into calls of a single method, Hear, which a
 * subclass implements. A table pairs each event with the code to join and leave it and with two
 * texts. When the component is switched on, it joins every event in the table with a delegate made
 * for that row, and when switched off it leaves them with the same delegates. A new event needs
 * only a new row.
 */
using static CCPAPopup;
using static ConsentWithdrawPopup;

/// <summary>Hears everything that the player does in the consent popups, for as long as it is on.</summary>
public abstract class ConsentPopupListener : Component
{
    /// <param name="Event">The step's name in the reports to the analytics service.</param>
    /// <param name="Line">The step's name in a developer's log.</param>
    protected sealed record Step(Action<Action> Join, Action<Action> Leave, string Event, string Line);

    // csharpier-ignore
    static readonly Step[] steps =
    [
        new(a => onConsentWithdrawPopupShowEvent += a,     a => onConsentWithdrawPopupShowEvent -= a,     "WithdrawConsentPopup:Show",       "<color=green>Consent Withdraw Popup Show</color>"),
        new(a => onConsentWithdrawPopupClosedEvent += a,   a => onConsentWithdrawPopupClosedEvent -= a,   "WithdrawConsentPopup:Close",      "<color=red>Consent Withdraw Popup Close</color>"),
        new(a => onConsentWithdrawAcceptPressedEvent += a, a => onConsentWithdrawAcceptPressedEvent -= a, "WithdrawConsentPopup:YesPressed", "Consent Withdraw Accept Clicked."),
        new(a => onConsentWithdrawRejectPressedEvent += a, a => onConsentWithdrawRejectPressedEvent -= a, "WithdrawConsentPopup:NoPressed",  "Consent Withdraw Reject Clicked."),
        new(a => onCCPAPopupShowEvent += a,                a => onCCPAPopupShowEvent -= a,                "CCPAPopup:Show",                  "<color=green>CCPA Popup Show</color>"),
        new(a => onCCPAPopupClosedEvent += a,              a => onCCPAPopupClosedEvent -= a,              "CCPAPopup:Close",                 "<color=red>CCPA Popup Close</color>"),
        new(a => onCCPAAcceptClickedEvent += a,            a => onCCPAAcceptClickedEvent -= a,            "CCPAPopup:AcceptPressed",         "CCPA Accept Clicked."),
        new(a => onCCPAPrivacyPolicyClickedEvent += a,     a => onCCPAPrivacyPolicyClickedEvent -= a,     "GDPRPopup:PrivacyPolicyPressed",  "CCPA Privacy Policy Clicked."),
        new(a => onCCPATermsOfServiceClickedEvent += a,    a => onCCPATermsOfServiceClickedEvent -= a,    "GDPRPopup:TermsOfServicePressed", "CCPA Terms of Service Clicked."),
    ];

    /// <summary>
    /// Made once per listener and kept, because leaving an event works only with a delegate equal
    /// to the one that joined. Fresh lambdas would capture anew and never match, so the listener
    /// would go on hearing after it is switched off.
    /// </summary>
    Action[] Ears => field ??= Array.ConvertAll(steps, step => (Action)(() => Hear(step)));

    protected abstract void Hear(Step step);

    protected override void OnEnabled()
    {
        // Pairs by position: ConvertAll keeps the table's order and length, so the third ear
        // always belongs to the third step.
        foreach (var (step, ear) in steps.Zip(Ears))
            step.Join(ear);
    }

    protected override void OnDisabled()
    {
        foreach (var (step, ear) in steps.Zip(Ears))
            step.Leave(ear);
    }
}
