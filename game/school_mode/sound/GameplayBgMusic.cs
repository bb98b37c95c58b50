/*
 * Chooses which tune loops on one audio source, while OnFrame alone decides how loud it is. The
 * costume's tune starts with the scene, and other code switches to suspense, food fight or a
 * numbered tune through the Change methods.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>The school's music: a tune for each of the teacher's costumes, one for suspense, and one for the food fight.</summary>
public class GameplayBgMusic : Component
{
    public static GameplayBgMusic? instance
    {
        get => field.IfExists();
        private set;
    }

    public AudioClip[] bgMusics = [];
    public AudioClip? suspenseAudioClip,
        foodFightAudioClip,
        selectedMusic;

    [Required]
    public AudioSource audioSource = null!;

    /// <summary>The volume that is set in the settings.</summary>
    public float Loudness { get; set; } = 1;

    bool isOn = true;

    protected override void OnWake() => instance = this;

    protected override void OnStart() => SetMusicAccordingly();

    /// <summary>
    /// Muting sets the volume to 0 but lets the tune run on. Otherwise a Loudness of 0.8 gives 0.6.
    /// A volume set on the source elsewhere lasts only until the next frame.
    /// </summary>
    protected override void OnFrame() => audioSource.Volume = isOn && Board.bgAudioSource.Object.Active ? 0.75f * Loudness : 0;

    /// <summary>
    /// A costume number beyond the list gets the last tune: 5 with three tunes gives index 2. The
    /// list must not be empty, or Clamp throws.
    /// </summary>
    public void MusicSelection() =>
        selectedMusic = bgMusics[Math.Clamp(PrefManagerVovAvuMode.SelectedCostumeNumber, 0, bgMusics.Length - 1)];

    public void SetMusicAccordingly()
    {
        MusicSelection();
        Play(selectedMusic);
    }

    public void ChangeMusicOnSuspense() => Play(suspenseAudioClip);

    public void ChangeMusicOnFoodFight() => Play(foodFightAudioClip);

    public void ChangeMusicToNormal() => Play(bgMusics[0]);

    public void OneEternityLater() => Play(bgMusics[1]);

    public void ToggleGameplayMusic(bool state) => isOn = state;

    void Play(AudioClip? music)
    {
        // Asking for the tune that is already playing changes nothing, so it doesn't start over.
        if (audioSource.Clip != music || !audioSource.IsPlaying)
            audioSource.Play(music, loop: true);
    }
}
