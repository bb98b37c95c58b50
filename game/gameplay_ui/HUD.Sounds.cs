/// Makes room for voices: the house's sounds fade down, and return later. Each new speaker delays their return.
public partial class HUD
{
    const float Quiet = 0.1f,
        Step = 0.1f;

    /// The background sounds, and how loud each is while nobody speaks.
    static readonly (Func<AudioSource?> Find, float Volume)[] backgrounds =
    [
        (() => BackgroundSounds.House, 0.8f),
        (() => BackgroundSounds.Outside, 0.15f),
    ];

    /// Number of the latest fade; older ones stop. Otherwise a fade down and a fade up could fight each other for ever.
    int lastFade;

    public IEnumerator<Wait> LowerTheBgSound()
    {
        if (Constant.currentEpisode == 5)
            yield break;
        Stop(nameof(EnhanceBgSound));
        yield return Wait.Seconds(0.1f);
        var fade = ++lastFade;
        foreach (var (find, _) in backgrounds)
        {
            if (IsFlagHunt || find() is not { } source)
                yield break;
            for (; fade == lastFade && source.Exists() && source.Volume > Quiet; source.Volume -= Step)
                yield return Wait.Seconds(0.1f);
        }
    }

    /// <summary>Brings the house's sounds back after <paramref name="delay"/> seconds.</summary>
    public IEnumerator<Wait> EnhanceBgSound(float delay)
    {
        yield return Wait.Seconds(delay);
        var fade = ++lastFade;
        foreach (var (find, volume) in backgrounds)
        {
            if (IsFlagHunt || find() is not { } source)
                yield break;
            for (; fade == lastFade && source.Exists() && source.Volume < volume; source.Volume += Step)
                yield return Wait.Seconds(0.1f);
        }
    }

    static bool IsFlagHunt => SceneNames.GamePlay_EventsBasedOptimizeEnv.IsActive();
}
