/// <summary>The itching-powder film. The teacher walks to two places, and the film can be speeded up like an old silent one.</summary>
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
