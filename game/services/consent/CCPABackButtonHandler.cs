/// <summary>Tells the back-key handler when a consent popup has closed.</summary>
public class CCPABackButtonHandler : Component
{
    /// <summary>
    /// The events are static and can outlive this component, so OnDisabled must remove exactly what
    /// was added here, or a switched-off handler would still step back.
    /// </summary>
    protected override void OnEnabled()
    {
        CCPAPopup.onCCPAAcceptClickedEvent += StepBack;
        ConsentWithdrawPopup.onConsentWithdrawRejectPressedEvent += StepBack;
    }

    protected override void OnDisabled()
    {
        CCPAPopup.onCCPAAcceptClickedEvent -= StepBack;
        ConsentWithdrawPopup.onConsentWithdrawRejectPressedEvent -= StepBack;
    }

    void StepBack() => BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.GDPR);
}
