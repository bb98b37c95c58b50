namespace Engine;

/// <summary>Where a sound comes from.</summary>
public sealed class AudioSource : Component
{
    /// <summary>What <see cref="Play"/> plays. Another clip set while one sounds ends that one.</summary>
    public AudioClip? Clip;

    public float Volume = 1,
        Pitch = 1;
    public bool Loop,
        PlaysOnWake,
        IsMute;

    /// <summary>Heard from its place in the world; otherwise everywhere alike.</summary>
    public bool InSpace;

    /// <summary>Full loudness up to the first distance, silence from the second.</summary>
    public float NearDistance = 1,
        FarDistance = 18;

    /// <summary>Goes on while all else is held, as the clicks of a pause screen do.</summary>
    public bool IgnoresPause;

    Playback? main;
    internal int OneShots;

    /// <summary>Its clip runs, or something played once over it.</summary>
    public bool IsPlaying => OneShots > 0 || main is { IsHeld: false } && main.Asked == Clip;

    /// <summary>Seconds into its clip.</summary>
    public float At => main != null && main.Asked == Clip ? (float)main.At : 0;

    /// <summary>The variation of its clip that sounds.</summary>
    internal AudioClip? Heard => main != null && main.Asked == Clip ? main.Clip : null;

    /// <summary>Plays <see cref="Clip"/> from its start. A source that is off stays silent.</summary>
    public void Play()
    {
        EndClip();
        if (Clip != null && Enabled && Object.ActiveInScene)
            main = Sounds.Start(Clip, this, isMain: true);
    }

    /// <summary>Plays a clip once over whatever runs; it sounds to its end even if the object is switched off.</summary>
    public void PlayOnce(AudioClip? clip, float volume = 1)
    {
        if (clip == null)
            return;
        Sounds.Start(clip, this, isMain: false).Volume = volume;
        OneShots++;
    }

    /// <summary>Ends the clip and all that was played over it.</summary>
    public void Stop()
    {
        EndClip();
        if (OneShots > 0)
            Sounds.EndOneShots(this);
    }

    public void Pause()
    {
        if (main != null)
            main.IsHeld = true;
    }

    /// <summary>Goes on where <see cref="Pause"/> held the clip.</summary>
    public void Resume()
    {
        if (main != null)
            main.IsHeld = false;
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnWake && main == null)
            Play();
    }

    protected internal override void OnDisabled() => EndClip();

    void EndClip()
    {
        if (main != null)
            main.IsOver = true;
        main = null;
    }

    internal void Ended(Playback over)
    {
        if (over == main)
            main = null;
        else if (!over.IsMain)
            OneShots--;
    }
}
