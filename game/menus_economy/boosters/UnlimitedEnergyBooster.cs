/// <summary>Makes sure that nothing tires or hurts the player for the rest of the level.</summary>
public class UnlimitedEnergyBooster : Booster
{
    protected override void Begin()
    {
        Constant.isUnlimitedEnergyBoosterActive = true;
        Gloomhall_5.EnergyManager.Instance!.AddToEnergy(100);
        Say("Nothing tires you in this level!");
    }

    protected override void End()
    {
        Constant.isUnlimitedEnergyBoosterActive = false;
        Logger.Log("Unlimited Energy reset: ");
    }
}
