namespace Whiskrun;

/// <summary>The names of the animator's states for the stops on her round.</summary>
// csharpier-ignore
public enum Enemy_States
{
    Movement,
    Task1,
    Task2,
    Task3,
    Task4,
    Task5,
    Task6,
}

/// <summary>A stop on her round, and what she does there.</summary>
public class WayPoint : Component
{
    /// <summary>How many seconds she waits before setting out for this stop, and how many she stays there.</summary>
    public float waitTime = 0.5f,
        TaskTime = 7;

    public Enemy_States animationOnReach;

    /// <summary>The lines that she can say there, and how many seconds after her arrival each would come.</summary>
    public List<AudioClip?> audioClips = [];

    [Beside(nameof(audioClips))]
    public List<float> delaysForAudioClips = [];

    public Props? holds;

    /// <summary>Says only the line with the shortest delay.</summary>
    public IEnumerator<Wait> PlayFirstClip(Speech voice)
    {
        if (audioClips.Count == 0)
            yield break;
        var (clip, delay) = audioClips.Zip(delaysForAudioClips).MinBy(line => line.Second);
        yield return Wait.Seconds(delay);
        if (clip == null)
            Log.Error($"Audio clip(s) missing for {Name}.");
        else
            voice.Say(clip);
    }
}
