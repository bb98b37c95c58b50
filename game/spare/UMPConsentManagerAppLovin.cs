/// <summary>For an ad network that asks the privacy question itself. It only logs that it was called.</summary>
[Spare("It does nothing by design")]
public class UMPConsentManagerAppLovin : Component
{
    public static UMPConsentManagerAppLovin? Instance
    {
        get => field.IfExists();
        private set;
    }

    protected override void OnWake() => Instance = Scenes.KeepFirst(Instance, this);

    public void GetConsent() => Log.Write("KX >> GetConsent");

    public void LoadConsentForm() => Log.Write("KX >> LoadConsentForm");
}
