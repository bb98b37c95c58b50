namespace Gloomhall_5;

/// <summary>Tires the player, so that he learns what a drink is good for. Anyone who knows that already stays as fresh as he is.</summary>
public class EnergyTutorialPoint : TutorialWayPoints
{
    public float energyToAssign = 14;

    public override void TutorialPointTriggerEvent()
    {
        if (!PreferenceManager.IsEnergyTutorialPlayed)
            EnergyManager.Instance?.WearOut(energyToAssign, "No breakfast!");
        base.TutorialPointTriggerEvent();
    }
}
