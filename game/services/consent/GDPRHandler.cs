/// <summary>The consent gate that asks each time the game starts. The settings of the side games use it to ask again.</summary>
public class GDPRHandler : ConsentGate
{
    public static GDPRHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public UMPConsentManager umpManager = null!;

    protected override void OnWake()
    {
        if (Stays(Instance))
            Instance = this;
    }

    protected override void OnEnabled()
    {
        UMPConsentManager.consentCallback += GetConsent;
        umpManager.loadingScreen.Switch(true);
    }

    protected override void OnDisabled() => UMPConsentManager.consentCallback -= GetConsent;

    protected override void OnStart() => umpManager.GetConsent();

    public void GetConsent(int status) => ConsentBtn();

    public void ConsentBtn()
    {
        DisableLoading();
        ShowSplashItems();
    }

    public void ShowConsentWithdrawPopup() => WithdrawConsent();

    public void WithdrawConsent()
    {
        if (UMPConsentManager.Instance is not { } manager)
            return;
        manager.loadingScreen.Switch(true);
        // The delay is counted in real time, because the settings that lead here may have stopped the clock.
        Run(DisableLoadingWithDelay());
        manager.WihtdrawConsent(LoadingScreenDisable);
    }

    IEnumerator<Wait> DisableLoadingWithDelay()
    {
        yield return Wait.RealSeconds(4);
        DisableLoading();
    }

    public void LoadingScreenDisable(int status) => DisableLoading();

    public void ShowGDPRPopup() => Resources.Clone("Popups/GDPR_Popup");

    public void SetGDPRStatus(int val) => Preferences.SetInt("GDPR", val);

    public bool CheckGDPRStatus() => Preferences.GetInt("GDPR", 0) == 1;
}
