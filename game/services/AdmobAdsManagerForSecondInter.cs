/// <summary>The second full-screen ad, shown between levels.</summary>
public class AdmobAdsManagerForSecondInter : Component
{
    public static AdmobAdsManagerForSecondInter? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>The main menu is open, or was the last screen.</summary>
    public static bool isMainMenu;

    public bool IsInterstitialAdReady_scnd => false;

    protected override void OnWake() => instance = this;
}
