/// <summary>Turns the house's sound down while this is switched on.</summary>
public class ChangeBGVolume : Component
{
    public float volumeToSet = 0.1f,
        previousVolume;
    public AudioSource? bgaudio;
    public bool increaseOnDisable = true;

    protected override void OnEnabled()
    {
        bgaudio = BackgroundSounds.House;
        if (bgaudio == null)
            return;
        // Read before the next line overwrites it, because OnDisabled puts this value back: a
        // house at 0.6 drops to 0.1 and returns to 0.6, unless increaseOnDisable is false.
        previousVolume = bgaudio.Volume;
        bgaudio.Volume = volumeToSet;
    }

    protected override void OnDisabled()
    {
        if (increaseOnDisable && bgaudio.Exists())
            bgaudio.Volume = previousVolume;
    }
}
