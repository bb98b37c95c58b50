namespace Content.Bonkfest;

/// <summary>What the round has done to her so far: with the first star her hair comes loose, with the second her glasses crack.</summary>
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
