/// <summary>Reports what ads earn to the attribution service. Nothing in the game calls it at the moment.</summary>
[Spare("No ad earns money here")]
public class SingularPaidEvent : Component
{
    public static SingularPaidEvent? Instance
    {
        get => field.IfExists();
        private set;
    }

    public AdValue impressionData { get; private set; }

    protected override void OnWake()
    {
        Instance = this;
        Scenes.Keep(Object);
    }

    public void PaidEvent(string adType, AdValue adValue, string adAdapter) =>
        Analytics.Named(
            Analytics.Attribution,
            "ad_revenue",
            ("platform", adType),
            ("currency", adValue.Currency),
            ("revenue", (double)adValue.Amount)
        );

    public void SingularHandleAdPaidEvent(AdValue _adValue)
    {
        impressionData = _adValue;
        PaidEvent("Admob", _adValue, "");
    }
}
