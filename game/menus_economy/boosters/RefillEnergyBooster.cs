using static InLevel;

/// <summary>Gives the player all his energy back.</summary>
public class RefillEnergyBooster : Booster
{
    protected override void Begin()
    {
        Gloomhall_5.EnergyManager.Instance!.AddToEnergy(100);
        Hub.mhud.EnergyCanFlyAnimation.Active = false;
        Say("Your energy is full again!");
    }
}
