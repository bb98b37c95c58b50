/// <summary>Begins with one of its clips.</summary>
public class RandomBGAudioManager : Component
{
    public List<AudioClip?> audioClips = [];
    public AudioSource? audioSource;

    protected override void OnWake()
    {
        audioSource = Get<AudioSource>();
        if (audioClips.Count > 0)
            audioSource?.PlayAny(audioClips);
    }
}
