using static Constant;

/// <summary>The menu's settings page: the account, the player's consent, and links to pages outside the game.</summary>
public class MenuSettings : Component
{
    /// <summary>To open or close a popup, it is enough to switch it on or off. It tells the back key's handler itself.</summary>
    [Required]
    public SceneObject settingPopUp = null!,
        PrivacyPolicyConfirmationPopUp = null!;

    [Required]
    public Button SettingLogin = null!;

    [Required]
    public Label linkAcountText = null!;

    [Required]
    public SceneObject WithdrawBtn = null!;

    /// <summary>Covers the page while the consent form is busy.</summary>
    [Required]
    public SceneObject waitingBGforCMP = null!;

    public void OnSettingButtonPressed()
    {
        MainMenu.Tap("MainMenu:SettingPopup:Show");
        // The text never changes, because there is no account service that the player could have signed in to.
        linkAcountText.Text = "Link Account";
        WithdrawBtn.Active = Consent.State == ConsentState.Obtained;
        settingPopUp.Active = true;
    }

    public void SettingsBackButtonPressed() => settingPopUp.Active = false;

    public void LocalLogIn() => PreferenceManager.SetLoginAsGuest(1);

    public void PlayAsGuestPressed()
    {
        LocalLogIn();
        LogDesignEvent("MainMenu:RuriviRedu:LogInOptionsPopup:PlayAsGuest:Tap");
        Economy.Say("You play as a guest. Your progress stays on this computer.");
    }

    public void WithdrawConsentButtonPressed()
    {
        LogDesignEvent("MainMenu:SettingPopup:WithdrawConsentPressed");
        waitingBGforCMP.Active = true;
        Later(nameof(DisableLoading), 4);
        UMPConsentManager.Instance?.WihtdrawConsent(DisableGDPR);
    }

    public void DisableGDPR(int status) => DisableLoading();

    public void DisableLoading() => waitingBGforCMP.Active = false;

    public void PrivacyPolicyButtonPressed()
    {
        MainMenu.Tap("MainMenu:PrivacyPolicyPressed");
        PrivacyPolicyConfirmationPopUp.Active = true;
    }

    public void PrivacyPolicyConfirmation()
    {
        PrivacyPolicyConfirmationPopUp.Active = false;
        Visit("privacy", "MainMenu:PrivacyPolicyOkPressed");
    }

    public void PrivacyPolicyDecline()
    {
        PrivacyPolicyConfirmationPopUp.Active = false;
        MainMenu.Tap("MainMenu:PrivacyPolicyNoPressed");
    }

    // -- pages outside the game

    public void RateUsButtonPressed() => Visit("store", "MainMenu:RateUsPressed");

    public void FacebookLikePagePressed() => Visit("fans", "MainMenu:FacebookLikePressed");

    public void YoutubePagePressed() => Visit("films", "MainMenu:YoutubePressed");

    public void TwitterPagePressed() => Visit("notes", "MainMenu:TwitterPressed");

    public void DiscordPagePressed() => Visit("club", "MainMenu:DiscordPressed");

    static void Visit(string page, string designEvent)
    {
        MainMenu.Tap(designEvent);
        OutsidePages.Open(page);
    }
}
