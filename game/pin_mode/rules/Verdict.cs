namespace PullTheString;

/// <summary>The words of a level: its name, its goal for the strip above it, and why it was lost for the popup.</summary>
public sealed class Verdict : Component
{
    public string Title = "",
        Goal = "",
        Reason = "";

    /// <summary>What lost the level, if it was something that befell somebody.</summary>
    public Mishap? Mishap { get; set; }

    protected override void OnStart() => HUDRavezedAve.instance!.ShowObjective(Goal);
}
