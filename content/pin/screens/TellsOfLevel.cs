namespace PullTheString;

/// <summary>Writes the name of the puzzle, why it was lost, or the heading of the joke that follows.</summary>
sealed class TellsOfLevel : Component
{
    public enum Part
    {
        Name,
        Reason,
        Fate,
    }

    public Part Tells;

    protected override void OnStart()
    {
        var verdict = World.Find<Verdict>();
        var told = Tells switch
        {
            Part.Name => verdict?.Title,
            Part.Reason => verdict?.Reason,
            _ => verdict?.Fate,
        };
        Get<Label>()!.Text = told ?? "";
    }
}
