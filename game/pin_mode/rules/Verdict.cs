namespace PullTheString;

/// <summary>The words of a level: its name, its goal for the strip above it, and for the popup the reason why it was lost.</summary>
public sealed class Verdict : Component
{
    public string Title = "",
        Goal = "",
        Reason = "";

    /// <summary>The mishap that lost the level, if there was one.</summary>
    public Mishap? Mishap { get; set; }

    /// <summary>The child who pays for the loss.</summary>
    public Characters Loser = Characters.JORY;

    /// <summary>True if a prank worked, but was the wrong one.</summary>
    public bool IsHers { get; set; }

    /// <summary>The heading of the popup.</summary>
    public string Fate = "Oops!";

    protected override void OnStart() => HUDRavezedAve.instance!.ShowObjective(Goal);
}
