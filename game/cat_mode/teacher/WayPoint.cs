namespace Whiskrun;

/// <summary>The names of her states at the places of her round.</summary>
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

/// <summary>A place on her round, and what she does there.</summary>
public class WayPoint : Component
{
    /// <summary>Seconds before she sets out for it, and that she stays.</summary>
    public float waitTime = 0.5f,
        TaskTime = 7;

    public Enemy_States animationOnReach;

    /// <summary>What she may say there, each so many seconds after she has come.</summary>
    public List<AudioClip?> audioClips = [];

    [Beside(nameof(audioClips))]
    public List<float> delaysForAudioClips = [];

    public Props? holds;

    /// <summary>She says only the one that is due first.</summary>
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
