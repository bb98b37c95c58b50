/// <summary>Hears the clips of a player who holds a present.</summary>
public class PlayerAnimationEvents : Component
{
    public Model? GiftBox;

    public void EnableGiftBox()
    {
        if (GiftBox.Exists()) GiftBox.Enabled = true;
    }
}

/// <summary>Hears the clips of the other player of a match, who neither sounds nor tires here.</summary>
public class PlayerAnimationEventsMultiplayer : Component
{
    public void FootStepsSound() { }
    public void ConsumeWalkingEnergy() { }
}

/// <summary>Plays the steps of somebody whose clips call for them.</summary>
public class Footsteps : Component
{
    public AudioSource? footstep1, footstep2;

    public void playFootStepSound() => footstep1?.Play();
    public void FootStep02() => footstep2?.Play();
}
