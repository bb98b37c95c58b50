namespace Engine;

/// <summary>A place or object from which sounds come.</summary>
public sealed class AudioSource : Component
{
    /// <summary>The clip that <see cref="Play"/> plays. Setting another clip stops the current one.</summary>
    public AudioClip? Clip;

    public float Volume = 1,
        Pitch = 1;
    public bool Loop,
        PlaysOnWake,
        IsMute;

    /// <summary>True if the source is heard from its position in the world, false if it is equally loud everywhere.</summary>
    public bool InSpace;

    /// <summary>The source is at full volume up to the first distance, and silent from the second one on.</summary>
    public float NearDistance = 1,
        FarDistance = 18;

    /// <summary>True if the source keeps playing while all other sounds are paused, like the clicks of a pause screen.</summary>
    public bool IgnoresPause;

    Playback? main;
    internal int OneShots;

    /// <summary>True while the source's clip, or any sound played once over it, is running.</summary>
    public bool IsPlaying => OneShots > 0 || main is { IsHeld: false } && main.Asked == Clip;

    /// <summary>How many seconds of the clip have been played.</summary>
    public float At => main != null && main.Asked == Clip ? (float)main.At : 0;

    /// <summary>The variation of the clip that is playing.</summary>
    internal AudioClip? Heard => main != null && main.Asked == Clip ? main.Clip : null;

    /// <summary>Plays <see cref="Clip"/> from its start. A source that is switched off stays silent.</summary>
    public void Play()
    {
        EndClip();
        if (Clip != null && Enabled && Object.ActiveInScene)
            main = Sounds.Start(Clip, this, isMain: true);
    }

    /// <summary>Plays a clip once over whatever is playing. It plays to its end even if the object is switched off.</summary>
    public void PlayOnce(AudioClip? clip, float volume = 1)
    {
        if (clip == null)
            return;
        Sounds.Start(clip, this, isMain: false).Volume = volume;
        OneShots++;
    }

    /// <summary>Ends the clip and everything playing over it.</summary>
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

    /// <summary>Continues the clip from where <see cref="Pause"/> stopped it.</summary>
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
