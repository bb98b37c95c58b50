namespace PullTheString;

/// <summary>Says on the popup why the puzzle was lost.</summary>
sealed class TellsWhy : Component
{
    protected override void OnStart() => Get<Label>()!.Text = World.Find<Verdict>()?.Reason ?? "";
}
