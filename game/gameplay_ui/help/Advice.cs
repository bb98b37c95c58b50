using static InLevel;

/// <summary>What the player can do.</summary>
public enum Move
{
    Watch,
    Go,
    Wait,
    Hide,
    StayHidden,
    KeepAway,
}

/// <summary>Why he has to hide or to wait: the level tells him to, she is in his way, or she is chasing him.</summary>
public enum Reason
{
    Step,
    Her,
    Chase,
}

/// <summary>What the player should do now. Everything that helps him shows this, each in its own way.</summary>
public sealed record Advice(Move Move, Reason Why = Reason.Step)
{
    /// <summary>Index of the level's target that he needs next; -1 if he needs none.</summary>
    public int Target { get; init; } = -1;

    /// <summary>Where to hide.</summary>
    public HidingSpot? Spot { get; init; }

    /// <summary>The way to the target or the hiding place; null if he should stay where he is, or if there is none.</summary>
    public Route? Way { get; init; }

    /// <summary>What he should know before he sets out, such as that she is leaving, or what he could do instead of waiting.</summary>
    public string? Warning { get; init; }

    /// <summary>How far from the hiding place he may be for the instruction to name it. A farther one is named by the hint.</summary>
    public const float MetresInTime = 12;

    /// <summary>The instruction of a step in which he has to hide.</summary>
    public string Line =>
        this switch
        {
            { Move: Move.StayHidden } => "Stay hidden and watch",
            { Move: Move.Hide, Spot: { } spot, Way: null or { Metres: <= MetresInTime } } => "Hide " + spot.called,
            { Why: Reason.Chase, Spot: null } => "Run from her",
            _ => "Keep out of her sight",
        };

    /// While she is sitting somewhere, he may have to wait for long, so he should know what he is waiting for.
    static string Till =>
        Hub.wayPointMovement.IsAtATask
            ? "till she leaves " + Hub.hintManager.whereabouts.NameOf(Hub.neighbor.Position)
            : "till she is out of the way";

    /// <summary>What keeps him from his task; null if nothing does.</summary>
    public string? Says =>
        (Move, Why) switch
        {
            (Move.StayHidden, Reason.Chase) => "Stay hidden till she gives up",
            (Move.Hide, Reason.Chase) => $"Run, and hide {Spot!.called}",
            (_, Reason.Chase) => "Run, and keep out of her sight",
            (Move.StayHidden, Reason.Her) => $"Stay hidden {Till}{Warning}",
            (Move.Hide, Reason.Her) => $"Hide {Spot!.called} {Till}",
            (Move.Wait, _) => $"Wait here {Till}{Warning}",
            (Move.KeepAway, Reason.Her) => "Keep out of her sight",
            _ => Warning,
        };
}
