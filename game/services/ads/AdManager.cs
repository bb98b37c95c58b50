/// <summary>A component that owns ad units.</summary>
public abstract class AdManager : Component
{
    /// <summary>The component that reports what ads earn.
    /// It is looked up again when its scene is gone, because a manager can outlive that scene.</summary>
    public EnginePaidEvent? ENGINE_PAID_EVENTS => field = field.IfExists() ?? Get<EnginePaidEvent>() ?? World.Find<EnginePaidEvent>();

    protected static bool AreAdsOn => PreferenceManager.GetAdsStatus();

    public static GAAdError getLatestAdError(string? error) =>
        error switch
        {
            "Offline" => GAAdError.Offline,
            "NoFill" => GAAdError.NoFill,
            "InternalError" => GAAdError.InternalError,
            "InvalidRequest" => GAAdError.InvalidRequest,
            "UnableToPrecached" => GAAdError.UnableToPrecache,
            _ => GAAdError.Unknown,
        };
}
