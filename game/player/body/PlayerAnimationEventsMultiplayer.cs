/// <summary>Ignores the animation events of the other player in a match, who makes no sound here and doesn't tire.</summary>
public class PlayerAnimationEventsMultiplayer : Component
{
    public void FootStepsSound() { }

    public void ConsumeWalkingEnergy() { }
}
