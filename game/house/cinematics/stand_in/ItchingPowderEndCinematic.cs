/// <summary>The film of the itching powder: two walks, if wanted at a silent film's speed.</summary>
public class ItchingPowderEndCinematic : FadedEndCinematic
{
    public RedirectToMe? chainedPointToReach;

    /// <summary>Where she goes first, and where then.</summary>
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
