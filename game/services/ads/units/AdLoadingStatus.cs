/// <summary>How far an ad unit has come with loading.</summary>
public enum AdLoadingStatus
{
    NotLoaded,
    Loading,
    Loaded,

    /// <summary>The last request failed.</summary>
    NoInventory,
}
