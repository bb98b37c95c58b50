/// <summary>A sound that grows louder or quieter after a while.</summary>
public class SoundVolumeRate : Component
{
    public AudioSource? audioSource;
    public float soundLevelAtStart,
        soundLevelToAlterAfter,
        timeToAlterSoundLevel;

    protected override void OnStart()
    {
        audioSource ??= Get<AudioSource>();
        SetLevel(soundLevelAtStart);
        // The level jumps once and doesn't fade: with 0.2, 0.8 and a delay of 5, it is 0.2 until
        // the delay ends and 0.8 from then on.
        Later(nameof(ChangeSoundLevel), timeToAlterSoundLevel);
    }

    public void ChangeSoundLevel() => SetLevel(soundLevelToAlterAfter);

    void SetLevel(float level)
    {
        if (audioSource.Exists())
            audioSource.Volume = level;
    }
}
