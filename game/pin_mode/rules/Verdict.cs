namespace PullTheString;

/// <summary>The texts of a level: its name, its goal for the strip at the top, and the popup's reason for a loss.</summary>
public sealed class Verdict : Component
{
    public string Title = "",
        Goal = "",
        Reason = "";

    /// <summary>The mishap that lost the level, if there was one.</summary>
    public Mishap? Mishap { get; set; }

    /// <summary>The child who suffers for the loss.</summary>
    public Characters Loser = Characters.JORY;

    /// <summary>True if a prank on the teacher worked, but was the wrong one.</summary>
    public bool IsHers { get; set; }

    /// <summary>The heading of the popup after a loss.</summary>
    public string Fate = "Oops!";

    protected override void OnStart() => HUDRavezedAve.instance!.ShowObjective(Goal);
}
