namespace Gloomhall_5;

/// <summary>A tap and its like: each use switches something on or off again.</summary>
public class FixedItemsInteractable : EnvironmentInteractable
{
    public AudioClip? EnabledObjectSound;

    /// <summary>The water.</summary>
    public SceneObject? EnabledObject;

    public bool isTapEnabled;
    public AudioSource? Sound;

    /// <summary>What the footsteps guide knows this by; the object itself when unset.</summary>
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
