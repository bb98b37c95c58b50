/*
 * Gives levels one method for each household sound, so that they need not know which source or
 * clip it uses. Most cues hand a shared source and a clip to Play. Spoken lines go through Remark
 * instead, which drops a new line while the same voice is still talking. A few things own a source
 * with a fixed clip and are started and stopped directly. Which source a cue uses therefore
 * decides which other sounds it can cut off.
 */
namespace Whiskrun;

/// What the things of the house sound like, for levels to call. Things of one kind share a source, so that one sound ends the last.
// csharpier-ignore
public partial class SoundManager
{
    /// <summary>
    /// Moving a cue to another of these sources changes what it interrupts. The last one,
    /// aiVoiceOverManager, is a plain audio source like the others, and Remark uses it as a voice.
    /// </summary>
    [Required]
    public AudioSource cupboardAudioSource = null!,
        doorAudioSource = null!,
        computerAudioSource = null!,
        numpadAudioSource = null!,
        propsAnimAudioSource = null!,
        playerAudioSource = null!,
        aiVoiceOverManager = null!;

    /// <summary>Each of these has its one clip.</summary>
    [Required]
    public AudioSource lightSwitchAudioSource = null!,
        drawerAudioSource = null!,
        speaker3dAudioSource = null!,
        garageDoorAudioSource = null!;

    /// <summary>
    /// Unlike the sources, these clips may be left unset. Those with plural names, such as
    /// nailPullerSounds, also hold a single clip.
    /// </summary>
    public AudioClip? hintAudioClip,
        ratSound,
        cupboardAudioClipOpen,
        cupboardAudioClipClose,
        doorAudioClip,
        lockedDoorAudioClip,
        doorUnlockingAudioClip,
        keyDropSound,
        computerErrorSound,
        emailNotificationSound,
        computerClickSound,
        computerWelcomeSound,
        computerSuccessSound,
        dialSound,
        wrongSound,
        centralLocksuccessSound,
        vaultDoorSound,
        picSlideSound,
        tabPowerOn,
        tabTouchSound,
        tabUnlockSound,
        tabWrongPasswordSound,
        screwOpeningSounds,
        nailPullerSounds,
        nailsHammeringSounds,
        chargerPluginSounds,
        carHonkSound,
        playerFootstepSound,
        startingAudio,
        garageDoorLockedSound,
        windowsLockedSound;

    // -- cues
    public void PlayHintSound() => Play(genericAudioSource, hintAudioClip);

    public void PlayRatSound() => Play(genericAudioSource, ratSound);

    // -- cupboards
    public void PlayCupboardOpenerSound() => Play(cupboardAudioSource, cupboardAudioClipOpen);

    /// <summary>
    /// Uses the same source as the opening sound, so a cupboard shut quickly cuts its own creak
    /// short.
    /// </summary>
    public void PlayCupboardCloseSound() => Play(cupboardAudioSource, cupboardAudioClipClose);

    // -- doors
    public void PlayDoorSound() => Play(doorAudioSource, doorAudioClip);

    public void PlayLockedDoorSound() => Play(doorAudioSource, lockedDoorAudioClip);

    public void PlayDoorUnlockingSound() => Play(doorAudioSource, doorUnlockingAudioClip);

    /// <summary>
    /// The key sounds from the door's source, so dropping it ends a door sound that is still
    /// playing.
    /// </summary>
    public void PlayKeyDropSound() => Play(doorAudioSource, keyDropSound);

    // -- the computer
    public void PlayWindowsErrorSound() => Play(computerAudioSource, computerErrorSound);

    public void PlayNotifcationSound() => Play(computerAudioSource, emailNotificationSound);

    public void PlayMouseClickSource() => Play(computerAudioSource, computerClickSound);

    public void PlayWelcomeSound() => Play(computerAudioSource, computerWelcomeSound);

    public void PlaySuccessSound() => Play(computerAudioSource, computerSuccessSound);

    // -- locks and the tablet
    public void PlayDialSound() => Play(numpadAudioSource, dialSound);

    public void PlayWrongNumpadSubmitSound() => Play(numpadAudioSource, wrongSound);

    /// <summary>
    /// The gate and the vault use the keypad's source, not the door's. They replace the last dial
    /// click, and leave an ordinary door sound alone.
    /// </summary>
    public void PlayCentralGateUnlockSound() => Play(numpadAudioSource, centralLocksuccessSound);

    public void PlayVaultUnlockSound() => Play(numpadAudioSource, vaultDoorSound);

    public void PlayPicSlideSound() => Play(numpadAudioSource, picSlideSound);

    public void PlayTabPowerOnSound() => Play(numpadAudioSource, tabPowerOn);

    public void PlayTabTouchSound() => Play(numpadAudioSource, tabTouchSound);

    public void PlayTabUnlockSound() => Play(numpadAudioSource, tabUnlockSound);

    public void PlayTabWrongPasswordSound() => Play(numpadAudioSource, tabWrongPasswordSound);

    // -- tools and the car
    public void PlayScrewOpeningSounds() => Play(propsAnimAudioSource, screwOpeningSounds);

    public void PlayNailPullerSounds() => Play(propsAnimAudioSource, nailPullerSounds);

    public void PlayNailsHammeringSound() => Play(propsAnimAudioSource, nailsHammeringSounds);

    public void PlayChargerPluginSound() => Play(propsAnimAudioSource, chargerPluginSounds);

    /// <summary>
    /// The horn shares its source with the tools, so a honk ends hammering that is still going on.
    /// </summary>
    public void PlayCarHonkSound() => Play(propsAnimAudioSource, carHonkSound);

    // -- the cat
    public void PlayPlayerWalkSound() => Play(playerFootstepsSource, playerFootstepSound);

    public void PlayerStartingSelfTalk() => Remark(playerAudioSource, startingAudio);

    /// <summary>
    /// Shares a voice with PlayerStartingSelfTalk. If the cat tries the garage door during the
    /// opening speech, this line is dropped, not saved for later.
    /// </summary>
    public void GarageDoorLockedSubtitle() => Remark(playerAudioSource, garageDoorLockedSound);

    /// <summary>
    /// Spoken by a different voice from the two lines above, so it can be heard over them.
    /// </summary>
    public void WindowsLockedSubtitles() => Remark(aiVoiceOverManager, windowsLockedSound);

    // -- what has one sound only
    public void PlayLightSwitchAudio() => lightSwitchAudioSource.Play();

    public void PlayDrawerOpenAudio() => drawerAudioSource.Play();

    public void PlaySpeakerMusic() => speaker3dAudioSource.Play();

    public void StopSpeakerMusic() => speaker3dAudioSource.Stop();

    /// <summary>
    /// Plays whatever clip is set on the source itself, so a new garage sound has to be assigned
    /// there.
    /// </summary>
    public void PlayGarageDoorSound() => garageDoorAudioSource.PlayOnce(garageDoorAudioSource.Clip);

    public void StopGarageDoorSound() => garageDoorAudioSource.Stop();

    /// <summary>Nobody interrupts himself.</summary>
    static void Remark(AudioSource voice, AudioClip? line)
    {
        // Only this one voice is checked, and a refused line is not queued. Two quick calls for
        // the same line therefore play it once.
        if (!voice.IsPlaying)
            Play(voice, line);
    }
}
