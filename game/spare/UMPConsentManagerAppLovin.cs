/// <summary>Stands where an ad network asks the privacy question by itself: it only notes that it was called.</summary>
[Spare("By its own rules it does nothing")]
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
