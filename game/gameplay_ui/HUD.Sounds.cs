/// Makes room for voices: the house's sounds grow quiet and come back. Who speaks next puts off that they come back.
public partial class HUD
{
    const float Quiet = 0.1f,
        Step = 0.1f;

    /// With how loud they are when nobody speaks.
    static readonly (Func<AudioSource?> Find, float Volume)[] backgrounds =
    [
        (() => BackgroundSounds.House, 0.8f),
        (() => BackgroundSounds.Outside, 0.15f),
    ];

    /// The older of two fades gives way. After a short cry both would else go on for good, half way.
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
