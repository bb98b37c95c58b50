/// <summary>The ruined-hair film. It begins at the stop for whichever prank the player has set up.</summary>
public class RuinHairEndCinematic : FadedEndCinematic
{
    public ChainedWayPoint? chainedPointToReach;

    /// <summary>The first stop for each of <see cref="FadedEndCinematic.redirectPointsList"/>.</summary>
    public List<ChainedWayPoint> chainedPointsList = [];

    protected override void OnEnabled()
    {
        chainedPointToReach = chainedPointsList[Math.Max(0, redirectPointsList.FindIndex(prank => prank is { Active: true }))];
        Run(FadeAndSendTo(chainedPointToReach));
    }
}
