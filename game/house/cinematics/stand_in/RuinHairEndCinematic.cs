/// <summary>The film of her ruined hair. It begins with the stops that belong to the prank that was set.</summary>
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
