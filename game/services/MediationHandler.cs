/// <summary>Through it every screen asks for ads.</summary>
public class MediationHandler : Component
{
    public static MediationHandler? Instance { get => field.IfExists(); private set; }

    /// <summary>From now on ads can be loaded.</summary>
    public static event Action? onAdsInitialized;

    /// <summary>The longest wait for a rewarded ad that is still loading, in seconds.</summary>
    public float waitBetweenRewardedNotLoadedRequest = 3;

    protected override void OnWake() => Instance = this;
    protected override void OnStart() => Run(Begin());

    static IEnumerator<Wait> Begin()
    {
        // The remote configuration arrives first, and says which ads there are.
        yield return Wait.RealSeconds(1);
        Constant.isAdmobInitialized = true;
        onAdsInitialized?.Invoke();
    }

    public virtual bool IsRewardedAdReady() => false;
    public virtual void LoadRewardedVideo() { }
    public bool IsAnyRadAvaiable() => IsRewardedAdReady();
}
