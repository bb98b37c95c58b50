/// <summary>Plays the sound of someone working when a film asks for it.</summary>
public class CinematicSounds : Component
{
    [Required]
    public AudioSource workingAudio = null!;

    public void WorkingSound() => workingAudio.Play();
}
