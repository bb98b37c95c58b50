namespace Gloomhall_5;

/// <summary>Tires the player, so that he learns what a drink is good for.</summary>
public class EnergyTutorialPoint : TutorialWayPoints
{
    public float energyToAssign = 14;

    public override void TutorialPointTriggerEvent()
    {
        if (EnergyManager.Instance is { } energy)
        {
            energy.cause = "Worn out";
            energy.currentEnergy = energyToAssign;
        }
        base.TutorialPointTriggerEvent();
    }
}
