/// <summary>A film plays the sound of work at its own moment.</summary>
public class CinematicSounds : Component
{
    [Required]
    public AudioSource workingAudio = null!;

    public void WorkingSound() => workingAudio.Play();
}
