namespace PullTheString;

/// <summary>The words of a level: its name, its goal for the strip above it, and why it was lost for the popup.</summary>
public sealed class Verdict : Component
{
    public string Title = "",
        Goal = "",
        Reason = "";

    /// <summary>What lost the level, if it was something that befell somebody.</summary>
    public Mishap? Mishap { get; set; }

    /// <summary>The child who pays for it.</summary>
    public Characters Loser = Characters.JORY;

    /// <summary>A prank worked, but it was the wrong one.</summary>
    public bool IsHers { get; set; }

    /// <summary>Heads the popup.</summary>
    public string Fate = "Oops!";

    protected override void OnStart() => HUDRavezedAve.instance!.ShowObjective(Goal);
}
