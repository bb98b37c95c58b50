/// <summary>A report about one step of an ad's life. The detail depends on the step: an error, a value or a time.</summary>
public delegate void AdReport(AdUnit unit, string detail);

/// <summary>Everything that tells one ad unit from another: its kind, when it may load, and what it reports at each step.</summary>
public sealed record AdUnitRow(AdKind Kind, string Placement)
{
    /// <summary>If true, the unit doesn't ask for an ad before the ads service has started.</summary>
    public bool WaitsForStart { get; init; } = true;

    /// <summary>Whether the unit counts as loading once it has asked for an ad. If not, it may ask again before the first answer.</summary>
    public bool IsLoadingFromRequest { get; init; } = Kind != AdKind.Interstitial;

    public AdReport[] Requested { get; init; } = [];
    public AdReport[] Answered { get; init; } = [];
    public AdReport[] NoInventory { get; init; } = [];
    public AdReport[] Loaded { get; init; } = [];

    public AdReport[] Showing { get; init; } = [];
    public AdReport[] NotReady { get; init; } = [];
    public AdReport[] NotGiven { get; init; } = [];

    public AdReport[] Opened { get; init; } = [];
    public AdReport[] Started { get; init; } = [];
    public AdReport[] Seen { get; init; } = [];
    public AdReport[] Paid { get; init; } = [];
    public AdReport[] Clicked { get; init; } = [];
    public AdReport[] Earning { get; init; } = [];
    public AdReport[] Earned { get; init; } = [];
    public AdReport[] Closed { get; init; } = [];
    public AdReport[] TimerStopped { get; init; } = [];
    public AdReport[] Refused { get; init; } = [];
}

/// <summary>The analytics events that an ad unit sends, one for each step from the request for an ad to its end.</summary>
/// <param name="Fruit">The click on an interstitial, or the reward of a rewarded ad.</param>
public sealed record AdSteps(
    Enum Request,
    Enum Loaded,
    Enum NoInventory,
    Enum ShowCall,
    Enum WillDisplay,
    Enum Displayed,
    Enum Fruit,
    Enum Closed
);
