/// <summary>A film plays the sound of work at its own moment.</summary>
public class CinematicSounds : Component
{
    public AudioSource? workingAudio;

    public void WorkingSound() => workingAudio?.Play();
}
