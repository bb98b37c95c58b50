/// <summary>Takes the animation events of the other player of a match, who makes no sound here and doesn't tire.</summary>
public class PlayerAnimationEventsMultiplayer : Component
{
    public void FootStepsSound() { }

    public void ConsumeWalkingEnergy() { }
}
