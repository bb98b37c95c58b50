/*
 * Holds the school's shared clips and the sources that play them. The first board to wake becomes
 * the instance and is kept across scenes, and a later one removes itself. After each scene load,
 * HushForNextScene either quiets the leftovers of the last school scene or, outside the school,
 * stops all its sources and destroys the board. Speech, interface sounds and the ambient sound
 * share kidDialogueAudioSource, so they also share its loop setting and StopAudio.
 */
using badStundent;

/// <summary>
/// The school's sound board. It persists from one school scene to the next, and disappears with the first scene outside the school.
/// </summary>
public class SoundManagerdivAdizedi : PropSoundBoard
{
    // csharpier-ignore
    public enum Sound { Success, Fail, ChaseFootSteps }

    public static SoundManagerdivAdizedi? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public AudioSource kidDialogueAudioSource = null!,
        bgAudioSource = null!,
        teacherHitAudioSrc = null!,
        screamAudioSource = null!,
        DiscoMusicAudioSource = null!,
        CatScratchSource = null!,
        BreakSoundrAudioSource = null!;

    // csharpier-ignore
    public AudioClip? slapSound, hitSound, throwSound, completeTask, buttonClick, kidCalculatorScream, ketchupHitSound, dameVorlaAngrySound,
        dameVorlaAngrySound1, beehiveKidSound, kidDiscoSound, plungerHitSound, kidAngrySound, kidCrySound, kidRunSound, kidWaterSplashSound,
        metalHitSodaCan, vendingMachineCanThrow, fallSound, teacherStateChangefx, kidChaosScream, electricGunSfx, electricImpactSfx, shrinkGunSfx,
        winSound, failSound, chaseFootSteps, pickSound, groundfloorAmbientSound;

    public AudioClip[] kidDialogues = [];

    protected override void OnWake()
    {
        // Each school scene may bring its own board. The duplicate leaves before it subscribes to
        // Loaded, so only the kept board reacts to a new scene.
        if (instance != null)
        {
            Object.Destroy();
            Object.Active = false;
            return;
        }
        instance = this;
        Scenes.Keep(Object);
        Scenes.Loaded += HushForNextScene;
    }

    /// <summary>
    /// Scenes.Loaded would otherwise go on calling a destroyed board. For a duplicate, which never
    /// subscribed, the removal does nothing.
    /// </summary>
    protected override void OnDestroyed() => Scenes.Loaded -= HushForNextScene;

    void HushForNextScene(string _)
    {
        if (SchoolScenes.IsActive)
        {
            screamAudioSource.Stop();
            DiscoMusicAudioSource.Stop();
            // A prank may have switched the background off just before the scene ended, and the
            // kept board would carry that silence into the next one.
            ToggleBackground(true);
            return;
        }
        foreach (var source in Object.AllInChildren<AudioSource>())
            source.Stop();
        // These two volumes aren't stored on the board, so the school's slider setting would
        // outlast it and affect scenes outside the school.
        Punchline.Loudness = Button.Loudness = 1;
        Object.Destroy();
    }

    /// <summary>Switches the school's hum and music on or off. Pranks that have their own music or noise switch them off.</summary>
    public void ToggleBackground(bool on) => bgAudioSource.Object.Active = on;

    public void PlayAudioClip(AudioClip? clip) => genericAudioSource.Play(clip);

    public void PlayAudioClip(Sound sound) => PlayUISound(ClipOf(sound));

    /// <summary>
    /// Gives 0 seconds when the clip isn't assigned, so a caller that waits for the sound doesn't
    /// wait at all.
    /// </summary>
    public float ReturnAudioClipLength(Sound sound) => ClipOf(sound)?.Seconds ?? 0;

    AudioClip? ClipOf(Sound sound) =>
        sound switch
        {
            Sound.Success => winSound,
            Sound.Fail => failSound,
            _ => chaseFootSteps,
        };

    /// <summary>
    /// Passes on the source's present Loop value, so SetAudioSourceLoop must be called beforehand
    /// to change whether the clip repeats.
    /// </summary>
    public void PlayUISound(AudioClip? clip) => kidDialogueAudioSource.Play(clip, kidDialogueAudioSource.Loop);

    public void Click() => genericAudioSource.PlayOnce(buttonClick);

    public void PlayRandomKidDialogue() => PlayUISound(Chance.Of(kidDialogues));

    public void PlayKidScreamChaosSound() => screamAudioSource.Play(kidChaosScream, loop: true);

    public void PlayElectricGunShoot()
    {
        PlayAudioClip(electricGunSfx);
        // Uses a second source so that the impact sounds together with the shot. It takes the
        // place of a chaos scream, which plays on this same source.
        screamAudioSource.Play(electricImpactSfx);
    }

    public void PlayShrinkGunShoot() => PlayAudioClip(shrinkGunSfx);

    public void PLayBreakSound() => BreakSoundrAudioSource.Play();

    public void StartGame() => bgAudioSource.Play();

    public void ChangeSound() => PlayUISound(groundfloorAmbientSound);

    public void SetAudioSourceLoop(bool loops) => kidDialogueAudioSource.Loop = loops;

    public void StopAudio() => kidDialogueAudioSource.Stop();
}
