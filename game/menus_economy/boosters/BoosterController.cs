/// <summary>Knows whether the teacher is under the effect of a booster, and makes sure that no booster outlasts its level.</summary>
public class BoosterController : Component
{
    /// <summary>Where the last booster hit the teacher.</summary>
    [Fresh]
    public RedirectToMe? boosterPoint;

    /// <summary>True while the teacher is reacting to a booster. She can't catch the player then.</summary>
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
