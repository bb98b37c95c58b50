namespace PullTheString;

/// <summary>A gateway to the consent service for a pull-the-pin game that runs without the main game's splash.
/// It has listeners of its own, and ends with its scene.</summary>
[Spare("One form asks for everything")]
public class UMPConsentManager : global::UMPConsentManager
{
    public static new UMPConsentManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public static new event ConsentCallback? consentCallback;

    protected override int Settled => Status;

    protected override void OnWake()
    {
        if (Instance != null)
            Object.Destroy();
        else
            Instance = this;
    }

    protected override void OnStart() => Log.Write($"KX >> ConsentStatus{Consent.State}_consentValue{_consentValue}");

    protected override void Tell(int status) => consentCallback?.Invoke(status);
}
