namespace PullTheString;

/// <summary>Writes the name of the puzzle, or why it was lost.</summary>
sealed class TellsOfLevel : Component
{
    public bool TellsName;

    protected override void OnStart()
    {
        var verdict = World.Find<Verdict>();
        Get<Label>()!.Text = (TellsName ? verdict?.Title : verdict?.Reason) ?? "";
    }
}
