/// <summary>Plays the steps of somebody whose clips call for them.</summary>
public class Footsteps : Component
{
    public AudioSource? footstep1,
        footstep2;

    public void playFootStepSound() => footstep1?.Play();

    public void FootStep02() => footstep2?.Play();
}
