/// <summary>Knows whether a booster holds the teacher, and lets no booster outlast its level.</summary>
public class BoosterController : Component
{
    /// <summary>Where the last one struck her.</summary>
    [Fresh]
    public RedirectToMe? boosterPoint;

    /// <summary>She reacts to a booster, and can't catch him meanwhile.</summary>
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
