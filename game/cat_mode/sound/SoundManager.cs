using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The cat game's sound board. It comes and goes with its scene; the settings last for the run.</summary>
public class SoundManager : Component
{
    public static SoundManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public static float MusicVolume = 1,
        SoundVolume = 1;

    [Required]
    public GameplayBgMusic music = null!;

    [Required]
    public AudioSource genericAudioSource = null!,
        CatIdleAudioSource = null!,
        playerFootstepsSource = null!;

    // csharpier-ignore
    public AudioClip? winSound, levelFail, buttonClick, completeTask, HitAudio, CatAttack, scratchSound, pickSound, throwSound,
        InsertCoinSound, GameTransitionSound, dialSound, wrongSound, centralLocksuccessSound, poofSound;

    public AudioClip[] idleCatSounds = [];

    protected override void OnWake() => instance = this;

    protected override void OnFrame() =>
        genericAudioSource.Volume = CatIdleAudioSource.Volume = playerFootstepsSource.Volume = Teacher.audioSource.Volume = SoundVolume;

    public void Play(AudioClip? clip) => genericAudioSource.PlayOnce(clip);

    public void PlayAt(AudioClip? clip, Vector3 place, float volume = 1) => Sound.PlayAt(clip, place, volume * SoundVolume);

    public void Click() => Play(buttonClick);

    public void WinAudioPlay()
    {
        music.ToggleGameplayMusic(false);
        Play(winSound);
    }

    public void PlayCatFootSteps()
    {
        if (!playerFootstepsSource.IsPlaying)
            playerFootstepsSource.Play();
    }

    public void StopCatFootSteps() => playerFootstepsSource.Stop();

    public void PlayAttackSound() => CatIdleAudioSource.PlayOnce(CatAttack);

    public void HitAudioPlay() => CatIdleAudioSource.PlayOnce(HitAudio);

    public void PlayIdleCatSounds() => CatIdleAudioSource.PlayOnce(Chance.Of(idleCatSounds), 0.4f);

    public IEnumerator<Wait> IdleCatSoundPlayer()
    {
        yield return Wait.Seconds(5);
        while (true)
        {
            yield return Wait.Seconds(5);
            // Nobody mews with his mouth full, or in hiding.
            if (Ui.IsPlayed && Hub.player.Active && !Picker.m_Pick)
                PlayIdleCatSounds();
        }
    }
}
