namespace Gloomhall_5;

/// <summary>A tap or something similar. Each use turns it on, or off again.</summary>
public class FixedItemsInteractable : EnvironmentInteractable
{
    public AudioClip? EnabledObjectSound;

    /// <summary>The object that is shown while the tap is on, such as the water.</summary>
    public SceneObject? EnabledObject;

    public bool isTapEnabled;
    public AudioSource? Sound;

    /// <summary>The object that the footsteps guide leads to; null means this one.</summary>
    public SceneObject? footStepTargetTransform;

    public override void OnInteraction()
    {
        ReportUse(footStepTargetTransform);
        base.OnInteraction();
        if (Sound.Exists())
            Sound.Play();
        StartTapWater();
    }

    public void StartTapWater()
    {
        EnabledObject.Switch(!isTapEnabled);
        isTapEnabled = !isTapEnabled;
    }

    public override void TakeValuesFrom(InteractableItem? source)
    {
        base.TakeValuesFrom(source);
        if (source is FixedItemsInteractable tap)
            EnabledObject = tap.EnabledObject;
        Logger.Log("Enable");
    }
}
