/// <summary>Plays the sound of work at the moment that a film chooses.</summary>
public class CinematicSounds : Component
{
    [Required]
    public AudioSource workingAudio = null!;

    public void WorkingSound() => workingAudio.Play();
}
