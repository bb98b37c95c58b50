namespace Content.Services;

/// <summary>
/// The buttons in the privacy settings with which the player reads the policy and withdraws his consent to ads.
/// If he withdraws it, he is asked again at once.
/// </summary>
sealed class PrivacyButtons : Component
{
    /// <summary>Shown only to a player who has answered the question about ads, because nobody else has an answer to withdraw.</summary>
    [Required]
    public SceneObject answer = null!;

    protected override void OnEnabled()
    {
        answer.Active = Consent.State == ConsentState.Obtained;
        ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent += AskAgain;
    }

    protected override void OnDisabled() => ConsentWithdrawPopup.onConsentWithdrawAcceptPressedEvent -= AskAgain;

    public void Withdraw() => CCPAHandler.Instance?.ShowConsentWithdrawPopup();

    public void Read() => GDPRHandler.Instance?.ShowGDPRPopup();

    void AskAgain() => GDPRHandler.Instance?.WithdrawConsent();
}
