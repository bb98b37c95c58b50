/// <summary>Plays the sound of what the teacher does in a film, such as scratching herself, when her clip asks for it.</summary>
public class CinematicSounds : Component
{
    [Required]
    public AudioSource workingAudio = null!;

    public void WorkingSound() => workingAudio.Play();
}
