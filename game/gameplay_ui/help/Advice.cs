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

    /// <summary>What he should know before he sets out, such as that she won't see him, or what he could do instead of waiting.</summary>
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

    /// <summary>What keeps him from his task; null if nothing does.</summary>
    public string? Says =>
        this switch
        {
            { Move: Move.StayHidden, Why: Reason.Chase } => "Stay hidden till she gives up",
            { Move: Move.Hide, Why: Reason.Chase, Spot: { } spot } => $"Run, and hide {spot.called}",
            { Why: Reason.Chase } => "Run, and keep out of her sight",
            { Move: Move.StayHidden, Why: Reason.Her } => $"Stay hidden {Till}{OrElse("or come out and")}",
            { Move: Move.Hide, Why: Reason.Her, Spot: { } spot } => $"Hide {spot.called} {Till}",
            { Move: Move.Wait } => $"Wait here {Till}{OrElse("or")}",
            { Move: Move.KeepAway, Why: Reason.Her } => "Keep out of her sight",
            _ => Warning,
        };

    const string Till = "till she is out of the way";

    string OrElse(string or) => Warning == null ? "" : $", {or} {Warning}";
}
