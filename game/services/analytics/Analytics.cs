/// <summary>What happened to an ad, as the primary analytics service counts it.</summary>
public enum GAAdAction
{
    Clicked = 1,
    Show,
    FailedShow,
    RewardReceived,
    Request,
    Loaded,
}

public enum GAAdType
{
    RewardedVideo = 2,
    Interstitial = 4,
    OfferWall,
}

public enum GAAdError
{
    Unknown = 1,
    Offline,
    NoFill,
    InternalError,
    InvalidRequest,
    UnableToPrecache,
}

/// <summary>The services that the game reports to. All of them write to the same local event log.</summary>
public static class Analytics
{
    public const string Primary = "primary",
        Secondary = "secondary",
        Attribution = "attribution";

    /// <summary>Called when the player refuses consent. For the rest of the run the services are told nothing,
    /// and the game's own log, which would otherwise record the same things, notes only what goes wrong.</summary>
    public static void Stop()
    {
        EventLog.IsOn = false;
        Log.TellsOnlyOfTrouble = true;
    }

    /// <summary>Reports something that the player did, as a path such as "ObjectiveScreen:PlayTap".</summary>
    public static void Design(string text) => EventLog.Write(Primary, "design " + text);

    /// <summary>Reports how far the player got in a level.</summary>
    public static void Progression(GAProgressionStatus status, string world, string point, string phase, int score) =>
        EventLog.Write(Primary, $"progression {status} {world}:{point}:{phase} {score}");

    public static void Ad(GAAdAction action, GAAdType type, string placement, GAAdError? error = null) =>
        EventLog.Write(Primary, $"ad {action} {type} admob {placement} {error}".TrimEnd());

    public static void Named(string service, string name, params (string Name, object Value)[] parameters) =>
        EventLog.Write(service, name + string.Concat(parameters.Select(p => $" {p.Name}={p.Value}")));
}
