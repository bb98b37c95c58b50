/// <summary>Gives a level its own background sound while this is switched on.</summary>
public class BGAudioSetter : Component
{
    public List<AudioClip?> audioClips = [];
    public AudioClip? prevAudioClip;
    public bool replayPreviousClipOnDisable;

    /// <summary>The sound of the house, and the sound from outside.</summary>
    public AudioSource? audioSource,
        audioSource2;

    protected override void OnWake()
    {
        audioSource = BackgroundSounds.House;
        audioSource2 = BackgroundSounds.Outside;
        prevAudioClip = audioSource?.Clip;
    }

    protected override void OnEnabled()
    {
        audioSource?.PlayAny(audioClips);
        audioSource2?.Stop();
    }

    protected override void OnDisabled()
    {
        if (!replayPreviousClipOnDisable)
            return;
        if (audioSource.Exists())
            audioSource.PlayAny([prevAudioClip]);
        if (audioSource2.Exists())
            audioSource2.Play();
    }
}
