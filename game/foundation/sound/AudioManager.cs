/// <summary>Plays clips on one source, each after its own delay. Each clip cuts off the previous one.</summary>
public class AudioManager : Component
{
    public AudioSource? audioSource;
    public List<AudioClip?> audioClips = [];

    /// <summary>Seconds until each of the <see cref="audioClips"/> plays; missing delays count as 0.</summary>
    public List<float> delay = [];

    protected override void OnWake()
    {
        audioSource ??= Get<AudioSource>();
        if (audioSource != null)
            audioSource.PlaysOnWake = false;
    }

    protected override void OnEnabled()
    {
        for (var i = 0; i < audioClips.Count; i++)
            Run(Play(audioClips[i], delay.ElementAtOrDefault(i)));
    }

    IEnumerator<Wait> Play(AudioClip? clip, float after)
    {
        yield return Wait.Seconds(after);
        if (!audioSource.Exists())
            yield break;
        audioSource.Stop();
        audioSource.Clip = clip;
        audioSource.Play();
    }
}
