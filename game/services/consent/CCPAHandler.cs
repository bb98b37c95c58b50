/// <summary>The consent gate that remembers the answer: once the privacy question is settled, the game's later starts don't wait.</summary>
public class CCPAHandler : ConsentGate
{
    /// Seconds after which the loading screen disappears, whether or not the player has answered the privacy question.
    const float Patience = 3 + 4;

    public static CCPAHandler? Instance
    {
        get => field.IfExists();
        private set;
    }

    protected override void OnWake()
    {
        if (!Stays(Instance))
            return;
        Instance = this;
        if (CheckCCPAStatus())
            ShowSplashItems();
    }

    protected override void OnEnabled() => UMPConsentManager.consentCallback += FetchConsent;

    protected override void OnDisabled() => UMPConsentManager.consentCallback -= FetchConsent;

    protected override void OnStart()
    {
        UMPConsentManager.Instance?.GetConsent();
        Later(nameof(DisableLoading), Patience);
    }

    public void FetchConsent(int status)
    {
        SetCCPAStatus(1);
        DisableLoading();
        ShowSplashItems();
    }

    public void SetCCPAStatus(int val) => Preferences.SetInt("CCPA", val);

    public bool CheckCCPAStatus() => Preferences.GetInt("CCPA", 0) == 1;

    public void ShowConsentWithdrawPopup() => Resources.Clone("Popups/ConsentWithdraw_Popup");
}
