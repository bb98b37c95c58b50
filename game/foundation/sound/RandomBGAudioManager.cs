/// <summary>The house sounds a little different each time: one of its clips plays on under the level.</summary>
public class RandomBGAudioManager : Component
{
    public List<AudioClip?> audioClips = [];
    public AudioSource? audioSource;

    protected override void OnWake()
    {
        audioSource = Get<AudioSource>();
        if (audioClips.Count == 0 || audioSource == null)
            return;
        // By the moment, and not by Chance: what is heard must not change what happens.
        audioSource.Clip = audioClips[(int)(Time.Step % audioClips.Count)];
        audioSource.Play();
    }
}
