/*
 * Holds the volume settings and plays the scene's general sounds: clicks, jingles, background
 * noise and the cat's voice. On waking, the board makes itself the current instance and applies
 * the stored effects volume to its sources. The tune belongs to GameplayBgMusic, which this class
 * only starts, mutes or hands out.
 */
using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The cat game's sound board. It lasts as long as its scene, but the settings last until the game is closed.</summary>
public class SoundManager : PropSoundBoard
{
    // csharpier-ignore
    public enum Sound { Success, Fail, ChaseFootSteps }

    public static SoundManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>
    /// MusicVolume may be set directly, as it is read every frame. SoundVolume should be changed
    /// through SetSoundVolume, because writing the field alone does not reach the sources.
    /// </summary>
    public static float MusicVolume = 1,
        SoundVolume = 1;

    [Required]
    public GameplayBgMusic music = null!;

    /// <summary>The source for jingles and background noise, and the one for the cat's voice.</summary>
    [Required]
    public AudioSource audioSource = null!,
        CatIdleAudioSource = null!;

    // csharpier-ignore
    public AudioClip? winSound, failSound, chaseFootSteps, groundfloorAmbientSound, levelFail, buttonClick, completeTask, HitAudio, CatAttack,
        scratchSound, pickSound, throwSound, InsertCoinSound, GameTransitionSound, poofSound;

    public AudioClip[] idleCatSounds = [];

    protected override void OnWake()
    {
        // Replaces any earlier board, so the last one to wake is the current one.
        instance = this;
        SetSoundVolume(SoundVolume);
    }

    /// <summary>
    /// These two outlive the board, so they go back to full here. SoundVolume keeps the player's
    /// choice, and the next board applies it again.
    /// </summary>
    protected override void OnDisabled() => Punchline.Loudness = Button.Loudness = 1;

    public void SetSoundVolume(float volume)
    {
        SoundVolume = Punchline.Loudness = Button.Loudness = volume;
        sfxAudioSources.ForEach(source => source.Volume = volume);
    }

    // -- cues

    public void Play(AudioClip? clip) => genericAudioSource.PlayOnce(clip);

    /// <summary>
    /// Scales the volume by the setting here: 0.5 at a setting of 0.4 plays at 0.2.
    /// </summary>
    public void PlayAt(AudioClip? clip, Vector3 place, float volume = 1) => Engine.Sound.PlayAt(clip, place, volume * SoundVolume);

    public void Click() => Play(buttonClick);

    // -- music and jingles

    public AudioSource BgAudioSource() => music.audioSource;

    public AudioSource GetBackgroundAudioSource() => BgAudioSource();

    public AudioSource GetSFXAudioSource() => audioSource;

    public void StartGame() => music.audioSource.Play();

    public void WinAudioPlay()
    {
        // Mutes the tune so that it does not play over the jingle. Chase music ignores this
        // switch.
        music.ToggleGameplayMusic(false);
        PlayAudioClip(Sound.Success);
    }

    public void PlayAudioClip(Sound sound) => Put(audioSource, ClipOf(sound));

    /// <summary>
    /// A missing clip counts as 0 seconds, so a caller that waits for its end goes straight on.
    /// </summary>
    public float ReturnAudioClipLength(Sound sound) => ClipOf(sound)?.Seconds ?? 0;

    /// <summary>
    /// The last case takes every value not named, so a new Sound without a case of its own would
    /// play the chase footsteps.
    /// </summary>
    AudioClip? ClipOf(Sound sound) =>
        sound switch
        {
            Sound.Success => winSound,
            Sound.Fail => failSound,
            _ => chaseFootSteps,
        };

    public void ChangeSound() => Put(audioSource, groundfloorAmbientSound);

    public void SetAudioSourceLoop(bool loops) => audioSource.Loop = loops;

    public void StopAudio() => audioSource.Stop();

    // -- the cat

    public void PlayCatFootSteps()
    {
        // Skips a missing source as well as one already playing, so repeated calls do not restart
        // the steps.
        if (playerFootstepsSource is { IsPlaying: false })
            playerFootstepsSource.Play();
    }

    public void StopCatFootSteps() => playerFootstepsSource?.Stop();

    public void PlayAttackSound() => CatIdleAudioSource.PlayOnce(CatAttack);

    public void HitAudioPlay() => CatIdleAudioSource.PlayOnce(HitAudio);

    public void PlayIdleCatSounds() => CatIdleAudioSource.PlayOnce(Chance.Of(idleCatSounds), 0.4f);

    public IEnumerator<Wait> IdleCatSoundPlayer()
    {
        // Together with the wait in the loop, this keeps the cat silent for the first 10 seconds.
        // After that it gets a chance every 5.
        yield return Wait.Seconds(5);
        while (true)
        {
            yield return Wait.Seconds(5);
            // Nobody miaows with a full mouth, or in hiding.
            if (Ui.IsPlayed && Hub.player.Active && !Picker.m_Pick)
                PlayIdleCatSounds();
        }
    }
}
