/// <summary>Through it every screen asks for ads.</summary>
public class MediationHandler : Component
{
    public static MediationHandler? Instance { get => field.IfExists(); private set; }

    /// <summary>The longest wait for a rewarded ad that is still loading, in seconds.</summary>
    public float waitBetweenRewardedNotLoadedRequest = 3;

    protected override void OnWake() => Instance = this;

    public virtual bool IsRewardedAdReady() => false;
    public virtual void LoadRewardedVideo() { }
    public bool IsAnyRadAvaiable() => IsRewardedAdReady();
}
