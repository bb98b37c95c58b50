/// <summary>Plays the short sounds of the game.</summary>
public class SoundManager : Component
{
    // csharpier-ignore
    public enum SoundEfect
    {
        /// <summary>
        /// The numbers follow the position, from CLICK = 0 and FOOTSTEP = 1 on. A member inserted
        /// in the middle shifts the later ones, which matters wherever a number is stored; adding
        /// at the end doesn't.
        /// </summary>
        CLICK, FOOTSTEP, DOOR_OPEN, SCREAM, OPEN_DOOR, CLOSE_DOOR, HIDE, UNHIDE, GRAVE_SOUND, CARD_COLLECTION, DOOR_LOCK, RUNNING,
        BREATH, UNLOCKING_WITH_KEY, STUN_GUN, DAMEVORLA_PIN_REACTION, TrapAlert, MAINDOOROPENSOUND, MAINDOORCLOSESOUND,
        BUTTONCLICKSOUND, WINDOWOPENSOUND, WINDOWCLOSESOUND, CABINOPENSOUND, CABINCLOSESOUND, DROPSOUND, LOCKOPENSOUND,
        DOORSHAKESOUND, FIRE, EGGSPLAT, GLASSBREAK, TEACHERHIT, NEW_BUTTONCLICK,
    }

    /// <summary>
    /// Reads as null before the first manager wakes and once the last one set no longer exists, so
    /// callers use `?.`.
    /// </summary>
    public static SoundManager? instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>
    /// Clicks, footsteps, new buttons and plain effects have separate sources, so a footstep
    /// doesn't cut off a door. Within one source, Play replaces the clip.
    /// </summary>
    [Required]
    public AudioSource newAudioSource = null!,
        efxSource = null!,
        FootStepSound = null!,
        TrapAlertSource = null!,
        clickSource = null!,
        dialoguesAudioSource = null!;

    public float lowPitchRange = 0.95f,
        highPitchRange = 1.05f,
        TrapAlertTime = 5;

    /// <summary>
    /// A new plain effect needs three things: a clip here, a member of SoundEfect and an entry in
    /// the table below. Without the entry, PlaySound finds nothing and stays silent.
    /// </summary>
    [Required]
    public AudioClip OPEN_DOOR = null!,
        CLOSE_DOOR = null!,
        CARDCOLLECTION = null!,
        DOORLOCK = null!,
        RUNNING = null!,
        UNLOCKINGWITHKEY = null!,
        STUNGUN = null!,
        MAINDOOROPENSOUND = null!,
        MAINDOORCLOSESOUND = null!,
        BUTTONCLICKSOUND = null!,
        WINDOWOPENSOUND = null!,
        WINDOWCLOSESOUND = null!,
        CABINOPENSOUND = null!,
        CABINCLOSESOUND = null!,
        DROPSOUND = null!,
        LOCKOPENSOUND = null!,
        DOORSHAKESOUND = null!,
        FireSound = null!,
        EggSplatSound = null!,
        TeacherHit = null!,
        OPEN_DOOR_HALLOWEEN = null!,
        PIN_PULLED = null!,
        New_buttonClick = null!;

    /// <summary>The clips of the plain effects. An effect that is neither here nor in <see cref="PlaySound"/> is silent.</summary>
    static readonly Dictionary<SoundEfect, Func<SoundManager, AudioClip?>> effects = new()
    {
        [SoundEfect.OPEN_DOOR] = s => s.OPEN_DOOR,
        [SoundEfect.CLOSE_DOOR] = s => s.CLOSE_DOOR,
        [SoundEfect.CARD_COLLECTION] = s => s.CARDCOLLECTION,
        [SoundEfect.DOOR_LOCK] = s => s.DOORLOCK,
        [SoundEfect.RUNNING] = s => s.RUNNING,
        [SoundEfect.UNLOCKING_WITH_KEY] = s => s.UNLOCKINGWITHKEY,
        [SoundEfect.STUN_GUN] = s => s.STUNGUN,
        [SoundEfect.MAINDOOROPENSOUND] = s => s.MAINDOOROPENSOUND,
        [SoundEfect.MAINDOORCLOSESOUND] = s => s.MAINDOORCLOSESOUND,
        [SoundEfect.BUTTONCLICKSOUND] = s => s.BUTTONCLICKSOUND,
        [SoundEfect.WINDOWOPENSOUND] = s => s.WINDOWOPENSOUND,
        [SoundEfect.WINDOWCLOSESOUND] = s => s.WINDOWCLOSESOUND,
        [SoundEfect.CABINOPENSOUND] = s => s.CABINOPENSOUND,
        [SoundEfect.CABINCLOSESOUND] = s => s.CABINCLOSESOUND,
        [SoundEfect.DROPSOUND] = s => s.DROPSOUND,
        [SoundEfect.LOCKOPENSOUND] = s => s.LOCKOPENSOUND,
        [SoundEfect.DOORSHAKESOUND] = s => s.DOORSHAKESOUND,
        [SoundEfect.FIRE] = s => s.FireSound,
        [SoundEfect.EGGSPLAT] = s => s.EggSplatSound,
    };

    /// <summary>
    /// The manager that woke last wins, so a new scene's manager takes over from the previous one.
    /// </summary>
    protected override void OnWake() => instance = this;

    /// <summary>
    /// Tries the special cases first and then the table. The table is static and holds functions
    /// instead of clips, so `clip(this)` reads this manager's own field at the moment of playing.
    /// The Halloween door must be tested before the table, because OPEN_DOOR has an entry there too
    /// and would get the normal clip.
    /// </summary>
    public void PlaySound(SoundEfect effect)
    {
        // CLICK has its own source and leaves the running effect alone. BUTTONCLICKSOUND plays the
        // same clip through the table, and so on efxSource.
        if (effect == SoundEfect.CLICK)
            clickSource.PlayOnce(BUTTONCLICKSOUND);
        else if (effect == SoundEfect.FOOTSTEP)
            PlayFootstep();
        else if (effect == SoundEfect.NEW_BUTTONCLICK)
            PlayNewButtonSound(New_buttonClick);
        // The doors of the Halloween house creak.
        else if (effect == SoundEfect.OPEN_DOOR && Constant.currentEpisode == 7)
            PlaySingle(OPEN_DOOR_HALLOWEEN, 0.5f);
        else if (effects.TryGetValue(effect, out var clip))
            PlaySingle(clip(this), 1);
    }

    /// <summary>Plays a clip, and cuts off the effect that is still playing.</summary>
    public void PlaySingle(AudioClip? clip, float volume) => Play(efxSource, clip, volume);

    /// <summary>Starts a source with its own clip, and stops it after <paramref name="delayToStop"/> seconds if that is above 0.</summary>
    public void PlaySingle(AudioSource? source, float delayToStop)
    {
        // Mind the overload: the number here is a time, while in the overload that takes a clip it
        // is a volume. With 0 or less, no stop is scheduled and the source plays on.
        source?.Play();
        if (delayToStop > 0)
            Run(StopSingle(source, delayToStop));
    }

    IEnumerator<Wait> StopSingle(AudioSource? source, float delay)
    {
        yield return Wait.Seconds(delay);
        // With a single argument this calls the public method below, not this routine again. That
        // method checks the source once more, since it may have been destroyed during the wait.
        StopSingle(source);
    }

    public void StopSingle(AudioSource? source)
    {
        if (source.Exists())
            source.Stop();
    }

    /// <summary>Only the sound of running can be stopped; its source is on this object.</summary>
    public void StopSound(SoundEfect effect)
    {
        if (effect == SoundEfect.RUNNING)
            Get<AudioSource>()?.Stop();
    }

    /// <summary>
    /// Hands the source its own clip back, so only the volume changes, to 0.5.
    /// </summary>
    public void PlayFootstep() => Play(FootStepSound, FootStepSound.Clip, 0.5f);

    /// <summary>
    /// Plays on newAudioSource, so a button press doesn't cut off an effect on efxSource.
    /// </summary>
    public void PlayNewButtonSound(AudioClip? clip) => Play(newAudioSource, clip, 1);

    /// <summary>
    /// Sets the volume on each call because the sources are shared: after the Halloween door at
    /// 0.5, the next effect has to go back to 1.
    /// </summary>
    static void Play(AudioSource? source, AudioClip? clip, float volume)
    {
        if (!source.Exists())
            return;
        source.Volume = volume;
        source.Clip = clip;
        source.Play();
    }
}
