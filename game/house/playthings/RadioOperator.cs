namespace Gloomhall_5;

/// <summary>The radio. It plays one of its tunes until the tune ends or the player switches it off.</summary>
public class RadioOperator : Plaything
{
    public AudioClip[] EnabledObjectSounds = [];
    public SceneObject? EnabledObject;
    public bool isRadioOn,
        isSoundLoop;

    Routine? tune;

    protected override bool SoundsAtEachTouch => false;

    protected override void Answer() => StartRadio();

    public void StartRadio()
    {
        isRadioOn = !isRadioOn;
        Stop(tune);
        Sound?.Stop();
        if (!isRadioOn || !Sound.Exists() || EnabledObjectSounds.Length == 0)
            return;
        Sound.Clip = Chance.Of(EnabledObjectSounds);
        Sound.Loop = isSoundLoop;
        Sound.Play();
        tune = Run(StopAudioSource(Sound.Clip.Seconds));
    }

    public IEnumerator<Wait> StopAudioSource(float time)
    {
        yield return Wait.Seconds(time);
        isRadioOn = false;
    }
}
