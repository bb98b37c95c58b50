public class CinematicSounds : Component
{
    public AudioSource? workingAudio;

    public void WorkingSound() => workingAudio?.Play();
}
