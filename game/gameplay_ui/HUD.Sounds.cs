/// Makes room for voices: the house's sounds grow quiet and come back. Both run on whoever speaks.
public partial class HUD
{
    const float Quiet = 0.1f,
        Step = 0.1f;

    /// The sources by name, and how loud they are when nobody speaks.
    static readonly (string Name, float Volume)[] backgrounds = [("Ambience Sound", 0.8f), ("exterior", 0.15f)];

    public IEnumerator<Wait> LowerTheBgSound()
    {
        if (Constant.currentEpisode == 5)
            yield break;
        Stop(nameof(EnhanceBgSound));
        yield return Wait.Seconds(0.1f);
        foreach (var (name, _) in backgrounds)
        {
            if (Background(name) is not { } source)
                yield break;
            for (; source.Exists() && source.Volume > Quiet; source.Volume -= Step)
                yield return Wait.Seconds(0.1f);
        }
    }

    /// <summary>Brings the house's sounds back after <paramref name="delay"/> seconds.</summary>
    public IEnumerator<Wait> EnhanceBgSound(float delay)
    {
        yield return Wait.Seconds(delay);
        foreach (var (name, volume) in backgrounds)
        {
            if (Background(name) is not { } source)
                yield break;
            for (; source.Exists() && source.Volume < volume; source.Volume += Step)
                yield return Wait.Seconds(0.1f);
        }
    }

    static AudioSource? Background(string name) =>
        SceneNames.GamePlay_EventsBasedOptimizeEnv.IsActive() ? null : World.WithName(name)?.Get<AudioSource>();
}
