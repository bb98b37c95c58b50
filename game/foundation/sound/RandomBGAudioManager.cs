/// <summary>Plays one of its clips in the background of the level, so that the house sounds a little different each time.</summary>
public class RandomBGAudioManager : Component
{
    public List<AudioClip?> audioClips = [];
    public AudioSource? audioSource;

    protected override void OnWake()
    {
        audioSource = Get<AudioSource>();
        if (audioClips.Count == 0 || audioSource == null)
            return;
        // Picked by the clock rather than by Chance, because sounds must not affect what happens in the game.
        audioSource.Clip = audioClips[(int)(Time.Step % audioClips.Count)];
        audioSource.Play();
    }
}
