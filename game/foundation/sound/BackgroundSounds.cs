/// <summary>The two sounds that lie under every level, found by their objects' names.</summary>
static class BackgroundSounds
{
    public static AudioSource? House => World.WithName("Ambience Sound")?.Get<AudioSource>();
    public static AudioSource? Outside => World.WithName("exterior")?.Get<AudioSource>();

    /// <summary>Plays one of the clips; without any it falls silent.</summary>
    public static void PlayAny(this AudioSource source, List<AudioClip?> clips)
    {
        if (clips.Count == 0)
        {
            source.Stop();
            return;
        }
        source.Clip = Chance.Of(clips);
        source.Play();
    }
}

/// <summary>Gives a level a background of its own while it is switched on.</summary>
public class BGAudioSetter : Component
{
    public List<AudioClip?> audioClips = [];
    public AudioClip? prevAudioClip;
    public bool replayPreviousClipOnDisable;

    /// <summary>The house, and what is heard from outside.</summary>
    public AudioSource? audioSource, audioSource2;

    protected override void OnWake()
    {
        (audioSource, audioSource2) = (BackgroundSounds.House, BackgroundSounds.Outside);
        prevAudioClip = audioSource?.Clip;
    }

    protected override void OnEnabled()
    {
        audioSource?.PlayAny(audioClips);
        audioSource2?.Stop();
    }

    protected override void OnDisabled()
    {
        if (!replayPreviousClipOnDisable) return;
        if (audioSource.Exists()) audioSource.PlayAny([prevAudioClip]);
        if (audioSource2.Exists()) audioSource2.Play();
    }
}

/// <summary>Begins with one of its clips.</summary>
public class RandomBGAudioManager : Component
{
    public List<AudioClip?> audioClips = [];
    public AudioSource? audioSource;

    protected override void OnWake()
    {
        audioSource = Get<AudioSource>();
        if (audioClips.Count > 0) audioSource?.PlayAny(audioClips);
    }
}

/// <summary>Halloween has music of its own, when the remote configuration says so.</summary>
public class BGSoundHandler : Component
{
    public AudioSource? audioSource;
    public AudioClip? halloweenClip, normalClip;

    protected override void OnEnabled() =>
        audioSource?.PlayAny([Constant.useSeperateMusicForHalloween ? halloweenClip : normalClip]);
}

/// <summary>Turns the house's sound down while it is switched on.</summary>
public class ChangeBGVolume : Component
{
    public float volumeToSet = 0.1f, previousVolume;
    public AudioSource? bgaudio;
    public bool increaseOnDisable = true;

    protected override void OnEnabled()
    {
        bgaudio = BackgroundSounds.House;
        if (bgaudio == null) return;
        previousVolume = bgaudio.Volume;
        bgaudio.Volume = volumeToSet;
    }

    protected override void OnDisabled()
    {
        if (increaseOnDisable && bgaudio.Exists()) bgaudio.Volume = previousVolume;
    }
}
