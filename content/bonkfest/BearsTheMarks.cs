namespace Content.Bonkfest;

/// <summary>What the round has done to her so far: with the first star she comes up with a plaster, with the second with a black eye and a bump.</summary>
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
