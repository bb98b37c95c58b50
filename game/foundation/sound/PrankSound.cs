/// <summary>One spoken line of a prank.</summary>
public class ClipData
{
    public AudioClip? clip;

    /// <summary>Seconds to wait before the line.</summary>
    public float delay;

    /// <summary>Turns the music down during the line.</summary>
    public bool lowerBGMusic;
}

/// <summary>Speaks the lines of a prank one after another, over and over, and turns the music down for them.</summary>
public class PrankSound : Component
{
    public List<ClipData> clipsData = [];
    public AudioSource? audioSource,
        bgAudioSource;
    public bool lowerBGMusicOnStart = true,
        loopDialoguesSounds = true;

    Routine? speaking,
        raising;

    protected override void OnStart() => speaking = Run(Speak());

    IEnumerator<Wait> Speak()
    {
        for (var i = 0; i < clipsData.Count; )
        {
            var line = clipsData[i];
            yield return Wait.Seconds(line.delay);
            if (line.lowerBGMusic)
                Run(LowerMusic(0.1f));
            if (audioSource.Exists())
                audioSource.PlayOnce(line.clip);
            if (line.lowerBGMusic)
                raising = Run(RaiseMusic(line.clip?.Seconds ?? 0, 0.5f));

            if (++i < clipsData.Count || !loopDialoguesSounds)
                continue;
            Log.Write($"value of i is {i}");
            i = 0;
        }
    }

    IEnumerator<Wait> LowerMusic(float target)
    {
        raising?.Stop();
        yield return Wait.Seconds(0.1f);
        while (bgAudioSource.Exists() && bgAudioSource.Volume >= target)
        {
            bgAudioSource.Volume -= 0.1f;
            yield return Wait.Seconds(0.1f);
        }
    }

    IEnumerator<Wait> RaiseMusic(float delay, float target)
    {
        yield return Wait.Seconds(delay);
        while (bgAudioSource.Exists() && bgAudioSource.Volume <= target)
        {
            yield return Wait.Seconds(0.1f);
            bgAudioSource.Volume += 0.1f;
        }
    }

    public void PlayPrankSoundsOnEvents(int id)
    {
        if (id >= 0 && id < clipsData.Count && audioSource.Exists())
            audioSource.PlayOnce(clipsData[id].clip);
    }

    public void stopSoundOnLevelEnd()
    {
        speaking?.Stop();
        if (audioSource.Exists())
            audioSource.Object.Active = false;
        if (bgAudioSource.Exists())
            bgAudioSource.Object.Active = false;
    }

    public void StopAllSounds()
    {
        if (audioSource.Exists())
            audioSource.Stop();
        if (bgAudioSource.Exists())
            bgAudioSource.Stop();
    }

    /// <summary>Does nothing, because the next line comes by itself after <see cref="StopAllSounds"/>; kept for its callers.</summary>
    public void ResumeAllSounds() { }
}
