/// <summary>The film of the itching powder. She walks to two places, at the speed of a silent film if wanted.</summary>
public class ItchingPowderEndCinematic : FadedEndCinematic
{
    public RedirectToMe? chainedPointToReach;

    /// <summary>The two places that she goes to, in order.</summary>
    public List<RedirectToMe> chainedPointsList = [];
    public bool ShouldIncreaseTimeScale;
    public float TimeScaleValue = 1;

    protected override void OnEnabled()
    {
        chainedPointToReach = chainedPointsList[0];
        if (ShouldIncreaseTimeScale)
            Time.Hold(this, TimeScaleValue);
        Run(FadeAndSendTo(chainedPointToReach));
    }

    public IEnumerator<Wait> SetNewDestination(float seconds)
    {
        yield return Wait.Seconds(seconds);
        chainedPointToReach = chainedPointsList[1];
        if (endCineEnemyNavAgent.Exists())
            endCineEnemyNavAgent.Enabled = true;
        cineWayPointMovement?.HeadFor(chainedPointToReach);
    }
}
