/// <summary>How far an ad unit has got with loading an ad.</summary>
public enum AdLoadingStatus
{
    NotLoaded,
    Loading,
    Loaded,

    /// <summary>The last request failed.</summary>
    NoInventory,
}
