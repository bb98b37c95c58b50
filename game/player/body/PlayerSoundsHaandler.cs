/*
 * Plays the clips listed for a sound type through one audio source, while the panting object is
 * switched separately. Each PlaySound call records the type, clears the source's clip and goes
 * through the whole list, so several entries of one type all take effect.
 */
namespace Gloomhall_5;

/// <summary>The player's own sounds: footsteps, voice and breath.</summary>
public class PlayerSoundsHaandler : Component
{
    const float Loudness = 0.5f;

    public PlayerController? playerController;
    public AudioSource? audioSource;

    /// <summary>Makes a panting sound while it is shown.</summary>
    [Required]
    public SceneObject sprintAudioObject = null!;

    public List<AudioClipType> playerAudioClips = [];

    /// <summary>The sounds that replace the usual footsteps on certain surfaces.</summary>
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
        // Set before the check for a source, so CurrentlyPlayingSound gives the type last asked
        // for, even if nothing could be played.
        currentSound = type;
        if (!audioSource.Exists())
            return;
        // Otherwise the former loop's clip would stay in the source when the new type has only
        // one-shot entries.
        audioSource.Clip = null;
        foreach (var sound in playerAudioClips)
        {
            if (sound.clipType != type)
                continue;
            if (sound.audioPlayType == AudioPlayType.LOOP_SOUND)
            {
                audioSource.Clip = sound.audioClip;
                audioSource.Loop = true;
                continue;
            }
            audioSource.Loop = false;
            audioSource.Volume = Loudness;
            // WALK on a ground named in stepSounds plays that entry's clip; if At returns null,
            // the listed clip plays.
            audioSource.PlayOnce((type is SoundType.WALK or SoundType.RUN ? StepSound.At(Position, stepSounds) : null) ?? sound.audioClip);
        }
    }

    public void Toggle_Sprint_Audio(bool b) => sprintAudioObject.Active = b;
}
