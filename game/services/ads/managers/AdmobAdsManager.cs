/// <summary>The main game's ads. Starts the ads service, and holds an interstitial and a rewarded ad for its scene.</summary>
public class AdmobAdsManager : MediationHandler
{
    /// <summary>The ad networks behind the service. Each is recognised by a word in the name of its adapter.
    /// Only the first network that matches is told whether the player consents.</summary>
    // csharpier-ignore
    static readonly (string Key, string Line, string Event)[] networks =
    [
        ("engineads",  "KX >> EngineAds consent is send",  "Admob:Consent:EngineAds"),
        ("applovin",   "KX >> Applovin consent is send",   "Admob:Consent:AppLovin"),
        ("ironsource", "KX >> IronSource consent is send", "Admob:Consent:IronSource"),
    ];

    public AdmobId ADMOB_ANDROID_ID = new() { ADMOB_INTERTITIAL_AD_ID = "interstitial", ADMOB_REWARDED_AD_ID = "rewarded" };

    AdUnit Interstitial =>
        field ??= new(this, MainAdUnits.MainInterstitial) { Paid = (relay, value) => relay.InterstitialAd_OnPaidEvent(value) };

    protected override AdUnit Rewarded =>
        field ??= new(this, MainAdUnits.MainRewarded)
        {
            Paid = (relay, value) => relay.RewardedAd_OnPaidEvent(value),
            Closed = LoadAgainSoon,
        };

    public Ad? interstitial => Interstitial.Held;
    public override AdLoadingStatus iAdStatus => Interstitial.Status;

    static IEnumerable<string> Adapters => networks.Select(network => "local." + network.Key);

    protected override void OnEnabled() => Consent.Changed += SendConsent;

    protected override void OnDisabled() => Consent.Changed -= SendConsent;

    protected override void OnStart()
    {
        Init();
        LoadInterstitial();
        LoadRewardedVideo();
    }

    // -- starting the ad service, and passing on the player's consent

    public void Init()
    {
        AdmobGA_Helper.GA_Log(AdmobGAEvents.Initializing);
        Ads.Start(Started);
    }

    static void Started()
    {
        Logger.Log("KX >> Admob:init");
        AdmobGA_Helper.GA_Log(AdmobGAEvents.Initialized);
        foreach (var adapter in Adapters)
        {
            Logger.Log($"KX >> Adapter: {adapter} is initialized.");
            MediationAdapterConsent(adapter);
        }
        Constant.isAdmobInitialized = true;
        AdsInitialized();
    }

    static void SendConsent()
    {
        foreach (var adapter in Adapters)
            MediationAdapterConsent(adapter);
    }

    /// <summary>Tells a network whether the player has given his consent.
    /// As long as he hasn't answered, that counts as a no, unless no consent is required.</summary>
    public static void MediationAdapterConsent(string AdapterClassname)
    {
        Log.Write("KX >> Admob Class Name " + AdapterClassname);
        if (Array.Find(networks, network => AdapterClassname.Contains(network.Key)) is not { Key: not null } found)
            return;
        Ads.NetworkConsent[found.Key] = Consent.IsGranted ?? Consent.State == ConsentState.NotRequired;
        Log.Write(found.Line);
        Constant.LogDesignEvent(found.Event);
    }

    // -- loading and showing ads

    public override bool IsInterstitialAdReady() => Interstitial.IsReady;

    public override void LoadInterstitial() => Interstitial.Load(ADMOB_ANDROID_ID.ADMOB_INTERTITIAL_AD_ID);

    public override void ShowInterstitial() => Interstitial.Show();

    public override void DestroyInterstitial() => Interstitial.Release("Interstitial is Destroyed");

    public override void LoadRewardedVideo() => Rewarded.Load(ADMOB_ANDROID_ID.ADMOB_REWARDED_AD_ID);

    public override void DestroyRewardedVideo() => Rewarded.Release("Rewarded is Destroyed");

    // There is no ad unit for plain videos. They count as ready, so that nothing else is shown instead.
    public override bool IsVideoAdReady() => true;

    public override void LoadVideo() { }

    public override void ShowVideo() { }
}
