/// <summary>An interstitial for the boosters that the player uses on the teacher. It loads only when asked.</summary>
public class AdmobAdmanagerForThirdInterstital() : SingleInterstitialManager(MainAdUnits.Booster)
{
    public static AdmobAdmanagerForThirdInterstital? instance
    {
        get => field.IfExists();
        private set;
    }

    public string ADMOB_InterThirdID = "booster";

    public Ad? thirdinterstitial => Unit.Held;
    public bool IsInterstitialAdReady_Third => Unit.IsReady;

    protected override void OnWake() => instance = this;

    public void LoadInterstitial_Third()
    {
        if (AreAdsOn)
            Unit.Load(ADMOB_InterThirdID);
    }

    public void LoadThirdIntersitialAfterDelay(float wait) => Later(nameof(LoadInterstitial_Third), wait);

    public void ShowInterstitial_Third() => Show(AreAdsOn, null);
}
