namespace Gloomhall_5;

/// <summary>The television. Each touch switches it on or off.</summary>
public class InteractWithTV : Plaything
{
    public AudioClip? EnabledObjectSound;

    /// <summary>The picture on the screen.</summary>
    [Required]
    public SceneObject EnabledObject = null!;

    public bool isTVEnabled;

    protected override bool SoundsAtEachTouch => false;

    protected override void Answer() => StartTV();

    public void StartTV()
    {
        isTVEnabled = !isTVEnabled;
        EnabledObject.Active = isTVEnabled;
        // A switched-off television must be silent.
        Sound?.Stop();
        if (isTVEnabled)
            Sound?.Play();
    }
}
