/// <summary>The ruined-hair film. Where the teacher goes first depends on the prank that the player has set up.</summary>
public class RuinHairEndCinematic : FadedEndCinematic
{
    public ChainedWayPoint? chainedPointToReach;

    /// <summary>Where she goes first, for each prank in <see cref="FadedEndCinematic.redirectPointsList"/>, in the same order.</summary>
    public List<ChainedWayPoint> chainedPointsList = [];

    protected override void OnEnabled()
    {
        chainedPointToReach = chainedPointsList[Math.Max(0, redirectPointsList.FindIndex(prank => prank is { Active: true }))];
        Run(FadeAndSendTo(chainedPointToReach));
    }
}
