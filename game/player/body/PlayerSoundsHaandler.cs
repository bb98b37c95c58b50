namespace Gloomhall_5;

/// <summary>How steps sound on some grounds.</summary>
public class StepSound
{
    /// <summary>Names of their materials.</summary>
    public string[] grounds = [];

    public AudioClip? clip;
}

/// <summary>The player's own sounds: his steps, his voice and his breath.</summary>
public class PlayerSoundsHaandler : Component
{
    const float Loudness = 0.5f;

    public PlayerController? playerController;
    public AudioSource? audioSource;

    /// <summary>Breathes and pants while it is on.</summary>
    public SceneObject? sprintAudioObject;

    public List<AudioClipType> playerAudioClips = [];

    /// <summary>Take the place of the usual step on their grounds.</summary>
    public List<StepSound> stepSounds = [];

    public SoundType currentSound;

    public SoundType CurrentlyPlayingSound => currentSound;

    protected override void OnStart()
    {
        playerController ??= Get<PlayerController>();
        audioSource ??= Get<AudioSource>();
    }

    public void PlaySound(SoundType type)
    {
        currentSound = type;
        if (!audioSource.Exists()) return;
        audioSource.Clip = null;
        foreach (var sound in playerAudioClips)
        {
            if (sound.clipType != type) continue;
            if (sound.audioPlayType == AudioPlayType.LOOP_SOUND)
            {
                audioSource.Clip = sound.audioClip;
                audioSource.Loop = true;
                continue;
            }
            audioSource.Loop = false;
            audioSource.Volume = Loudness;
            audioSource.PlayOnce((type is SoundType.WALK or SoundType.RUN ? StepHere() : null) ?? sound.audioClip);
        }
    }

    AudioClip? StepHere()
    {
        if (!Sound.IsHeard || Ground.Below(Position) is not { } ground) return null;
        foreach (var step in stepSounds)
            if (Array.IndexOf(step.grounds, ground.Name) >= 0) return step.clip;
        return null;
    }

    public void Toggle_Sprint_Audio(bool b)
    {
        if (sprintAudioObject.Exists()) sprintAudioObject.Active = b;
    }
}
