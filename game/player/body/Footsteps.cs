/// <summary>Plays footsteps when a character's animation clips ask for them.</summary>
public class Footsteps : Component
{
    [Required]
    public AudioSource footstep1 = null!,
        footstep2 = null!;

    public void playFootStepSound() => footstep1.Play();

    public void FootStep02() => footstep2.Play();
}
