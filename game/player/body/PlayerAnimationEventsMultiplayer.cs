/// <summary>Hears the clips of the other player of a match, who neither sounds nor tires here.</summary>
public class PlayerAnimationEventsMultiplayer : Component
{
    public void FootStepsSound() { }

    public void ConsumeWalkingEnergy() { }
}
