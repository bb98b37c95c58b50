/*
 * Runs two music sources side by side and settles every frame which one is heard. During a chase
 * the costume's tune is muted, not stopped. SetMusicAccordingly picks the tune, and OnFrame sets
 * its volume, so a volume set elsewhere lasts only until the next frame.
 */
using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The cat game's music: a tune for each of the teacher's costumes, which gives way to the chase music.</summary>
public class GameplayBgMusic : Component
{
    const float Loudness = 0.75f;

    public AudioClip[] bgMusics = [];

    [Required]
    public AudioSource audioSource = null!,
        _chaseAudioSource = null!;

    bool isOn = true;

    protected override void OnStart() => SetMusicAccordingly();

    protected override void OnFrame()
    {
        var isChased = Hub.teacher.Active && Teacher.TeacherState is TeacherState.ChasePropSound or TeacherState.BurgerRun;
        // Starts only a silent source; otherwise the chase music would begin afresh every frame.
        if (isChased && !_chaseAudioSource.IsPlaying)
            _chaseAudioSource.Play();
        else if (!isChased)
            _chaseAudioSource.Stop();
        _chaseAudioSource.Volume = Loudness * SoundManager.MusicVolume;
        audioSource.Volume = isOn && !isChased && !Hub.isPlayerCaught ? _chaseAudioSource.Volume : 0;
    }

    public void SetMusicAccordingly()
    {
        // The costume is used as an index, so bgMusics needs a tune for each costume number.
        var tune = bgMusics[Teacher.Costume];
        if (audioSource.Clip == tune && audioSource.IsPlaying)
            return;
        audioSource.Clip = tune;
        audioSource.Play();
    }

    public void ToggleGameplayMusic(bool on) => isOn = on;
}
