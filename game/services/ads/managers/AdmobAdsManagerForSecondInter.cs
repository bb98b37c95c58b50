/// <summary>The ad between the choice of a level and its loading screen.</summary>
public class AdmobAdsManagerForSecondInter() : SingleInterstitialManager(MainAdUnits.LoadingScreen)
{
    public static AdmobAdsManagerForSecondInter? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>True if the player has been in the main menu since the last level.</summary>
    public static bool isMainMenu;

    public string ADMOB_InterSecondID = "loading screen";

    public Ad? scndinterstitial => Unit.Held;
    public bool IsInterstitialAdReady_scnd => Unit.IsReady;

    static bool IsAllowed => AreAdsOn && Constant.showAdOnLoadScreen;

    protected override void OnWake() => instance = this;

    protected override void OnStart() => Later(nameof(LoadInterstitial_scnd), 1);

    public void LoadInterstitial_scnd()
    {
        if (IsAllowed)
            Unit.Load(ADMOB_InterSecondID);
    }

    /// <param name="pOnInterAdClose">Runs exactly once, whatever becomes of the ad.</param>
    public void ShowInterstitial_scnd(BasicCallBack? pOnInterAdClose) => Show(IsAllowed, pOnInterAdClose);

    public void DestroySecondInterstitial() => Unit.Release("Second Interstitial is Destroyed");

    public void CreateAdsObjects(string intertitialAdId) => LoadInterstitial_scnd();
}
