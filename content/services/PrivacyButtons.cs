namespace Content.Services;

/// <summary>Leads from the privacy settings to the popups of the consent gates. Whoever withdraws is asked anew at once.</summary>
sealed class PrivacyButtons : Component
{
    protected override void OnEnabled() => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent += AskAgain;

    protected override void OnDisabled() => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent -= AskAgain;

    public void Withdraw() => CCPAHandler.Instance?.ShowConsentWithdrawPopup();

    public void Read() => GDPRHandler.Instance?.ShowGDPRPopup();

    void AskAgain() => GDPRHandler.Instance?.WithdrawConsent();
}
