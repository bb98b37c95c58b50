/// <summary>The sounds that events in the side games can play: doors, gadgets and a few words.
/// If a scene lacks one of the sources, its sounds are simply not played.</summary>
// csharpier-ignore
public abstract class PropSoundBoard : Component
{
    /// <summary>
    /// The one source that must be assigned: DisableGenericSource uses it without a null check,
    /// whereas the others are nullable and reached through `?.`.
    /// </summary>
    [Required] public AudioSource genericAudioSource = null!;

    /// <summary>
    /// Several sounds share a source, and a source holds one clip at a time. Moving a sound to
    /// another source therefore changes which sounds it replaces and which it can overlap.
    /// </summary>
    public AudioSource? doorAudioSource, cupboardAudioSource, computerAudioSource, numpadAudioSource, propsAnimAudioSource, playerFootstepsSource,
        playerAudioSource, aiVoiceOverManager, garageDoorAudioSource, lightSwitchAudioSource, drawerAudioSource, speaker3dAudioSource;

    /// <summary>The sources that are muted and unmuted together.</summary>
    public List<AudioSource> sfxAudioSources = [];

    /// <summary>
    /// A clip may be left unassigned. Put then still sets the source's clip to null, so the clip
    /// that was there before isn't played by mistake.
    /// </summary>
    public AudioClip? doorAudioClip, lockedDoorAudioClip, doorUnlockingAudioClip, keyDropSound, ratSound, hintAudioClip,
        cupboardAudioClipOpen, cupboardAudioClipClose,
        computerErrorSound, emailNotificationSound, computerClickSound, computerWelcomeSound, computerSuccessSound,
        dialSound, centralLocksuccessSound, picSlideSound, vaultDoorSound, tabTouchSound, tabUnlockSound, tabWrongPasswordSound, tabPowerOn, wrongSound,
        playerFootstepSound, screwOpeningSounds, nailPullerSounds, chargerPluginSounds, carHonkSound, nailsHammeringSounds,
        startingAudio, garageDoorLockedSound, windowsLockedSound;

    /// <summary>
    /// The four door sounds share one source, so the latest replaces the one before: unlocking
    /// right after rattling a locked door swaps the clip and starts again.
    /// </summary>
    public void PlayDoorSound()              => Put(doorAudioSource, doorAudioClip);
    public void PlayLockedDoorSound()        => Put(doorAudioSource, lockedDoorAudioClip);
    public void PlayDoorUnlockingSound()     => Put(doorAudioSource, doorUnlockingAudioClip);
    public void PlayKeyDropSound()           => Put(doorAudioSource, keyDropSound);
    /// <summary>
    /// The rat and the hint use the generic source, so DisableGenericSource silences them as well.
    /// </summary>
    public void PlayRatSound()               => Put(genericAudioSource, ratSound);
    public void PlayHintSound()              => Put(genericAudioSource, hintAudioClip);
    public void PlayCupboardOpenerSound()    => Put(cupboardAudioSource, cupboardAudioClipOpen);
    public void PlayCupboardCloseSound()     => Put(cupboardAudioSource, cupboardAudioClipClose);
    public void PlayWindowsErrorSound()      => Put(computerAudioSource, computerErrorSound);
    public void PlayNotifcationSound()       => Put(computerAudioSource, emailNotificationSound);
    public void PlayMouseClickSource()       => Put(computerAudioSource, computerClickSound);
    public void PlayWelcomeSound()           => Put(computerAudioSource, computerWelcomeSound);
    public void PlaySuccessSound()           => Put(computerAudioSource, computerSuccessSound);
    /// <summary>
    /// The dial, the central lock, the picture, the vault and the tablet all play on the numpad's
    /// source. A new sound among these nine takes the place of the previous one.
    /// </summary>
    public void PlayDialSound()              => Put(numpadAudioSource, dialSound);
    public void PlayCentralGateUnlockSound() => Put(numpadAudioSource, centralLocksuccessSound);
    public void PlayPicSlideSound()          => Put(numpadAudioSource, picSlideSound);
    public void PlayVaultUnlockSound()       => Put(numpadAudioSource, vaultDoorSound);
    public void PlayTabTouchSound()          => Put(numpadAudioSource, tabTouchSound);
    public void PlayTabUnlockSound()         => Put(numpadAudioSource, tabUnlockSound);
    public void PlayTabWrongPasswordSound()  => Put(numpadAudioSource, tabWrongPasswordSound);
    public void PlayTabPowerOnSound()        => Put(numpadAudioSource, tabPowerOn);
    public void PlayWrongNumpadSubmitSound() => Put(numpadAudioSource, wrongSound);
    public void PlayPlayerWalkSound()        => Put(playerFootstepsSource, playerFootstepSound);
    public void PlayScrewOpeningSounds()     => Put(propsAnimAudioSource, screwOpeningSounds);
    public void PlayNailPullerSounds()       => Put(propsAnimAudioSource, nailPullerSounds);
    public void PlayChargerPluginSound()     => Put(propsAnimAudioSource, chargerPluginSounds);
    public void PlayCarHonkSound()           => Put(propsAnimAudioSource, carHonkSound);
    public void PlayNailsHammeringSound()    => Put(propsAnimAudioSource, nailsHammeringSounds);

    /// <summary>
    /// Spoken lines go through Say, so an event that fires again in the middle of a line is
    /// dropped, not queued. The windows' line has a different speaker and isn't held back by the
    /// player's.
    /// </summary>
    public void PlayerStartingSelfTalk()     => Say(playerAudioSource, startingAudio);
    public void GarageDoorLockedSubtitle()   => Say(playerAudioSource, garageDoorLockedSound);
    public void WindowsLockedSubtitles()     => Say(aiVoiceOverManager, windowsLockedSound);

    // These sources have their own clips.
    public void PlayLightSwitchAudio()       => lightSwitchAudioSource?.Play();
    public void PlayDrawerOpenAudio()        => drawerAudioSource?.Play();
    public void PlaySpeakerMusic()           => speaker3dAudioSource?.Play();
    public void StopSpeakerMusic()           => speaker3dAudioSource?.Stop();
    /// <summary>
    /// Passes the source's own clip to PlayOnce, so there is no clip field for it above. Without a
    /// source, `?.` skips the argument too, and its Clip is never read.
    /// </summary>
    public void PlayGarageDoorSound()        => garageDoorAudioSource?.PlayOnce(garageDoorAudioSource.Clip);
    public void StopGarageDoorSound()        => garageDoorAudioSource?.Stop();

    /// <summary>
    /// Works through the volume and stops nothing. The list must not hold null, because the lambda
    /// uses each entry unchecked.
    /// </summary>
    public void MuteSfxAudioSource()         => sfxAudioSources.ForEach(source => source.Volume = 0);
    /// <summary>
    /// Sets full volume instead of restoring the old one: a source that stood at 0.4 before muting
    /// comes back at 1.
    /// </summary>
    public void UnmuteSfxAudioSource()       => sfxAudioSources.ForEach(source => source.Volume = 1);
    /// <summary>
    /// Nothing here raises this source again, except UnmuteSfxAudioSource if the source is also in
    /// sfxAudioSources.
    /// </summary>
    public void DisableGenericSource()       => genericAudioSource.Volume = 0;

    /// <summary>
    /// Shared by nearly all the methods above and open to subclasses. Without a source, both lines
    /// do nothing.
    /// </summary>
    protected static void Put(AudioSource? source, AudioClip? clip)
    {
        // The clip has to be set before Play, or the source would start with its previous clip.
        source?.Clip = clip;
        source?.Play();
    }

    /// <summary>Says nothing while the speaker is still talking.</summary>
    static void Say(AudioSource? speaker, AudioClip? words)
    {
        // The pattern also fails for null, so a missing speaker is skipped here just like a busy
        // one.
        if (speaker is { IsPlaying: false })
            Put(speaker, words);
    }
}
