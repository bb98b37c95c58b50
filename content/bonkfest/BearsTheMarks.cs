namespace Content.Bonkfest;

/// <summary>Shows how battered Dame Vorla is in this round:
/// her hair comes loose with the first star, and her glasses crack with the second.</summary>
sealed class BearsTheMarks : Component
{
    public SceneObject[] ruffled = [],
        battered = [];

    protected override void OnEnabled()
    {
        var round = MiniGameControllers.instance!;
        foreach (var mark in ruffled)
            mark.Active = round.hits >= round.firstStarScore;
        foreach (var mark in battered)
            mark.Active = round.hits >= round.secondStarScore;
    }
}
