namespace Gloomhall_5;

/// <summary>Tires the player, so that he learns what a drink is good for.</summary>
public class EnergyTutorialPoint : TutorialWayPoints
{
    public float energyToAssign = 14;

    public override void TutorialPointTriggerEvent()
    {
        EnergyManager.Instance?.WearOut(energyToAssign, "No breakfast!");
        base.TutorialPointTriggerEvent();
    }
}
