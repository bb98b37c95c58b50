/// <summary>Knows whether a booster holds the teacher, and lets no booster outlast its level.</summary>
public class BoosterController : Component
{
    /// <summary>Where the last booster struck her.</summary>
    [Fresh]
    public RedirectToMe? boosterPoint;

    /// <summary>She is reacting to a booster, and can't catch him while she does.</summary>
    [Fresh]
    public bool isBoosterState;

    protected override void OnWake() => Logger.Log("booster point is reset");

    protected override void OnDestroyed()
    {
        Constant.bonusHintsMultiplier = 1;
        Constant.isUnlimitedEnergyBoosterActive = false;
        Constant.isCatInHand = false;
    }
}
