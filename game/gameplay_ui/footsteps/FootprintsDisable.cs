/// <summary>Shows the next trail in place of this one as soon as the thing that this one led to is gone.</summary>
public class FootprintsDisable : Component
{
    public SceneObject? relatedObject,
        nextFootprints;

    protected override void OnFrame()
    {
        if (relatedObject is null or { Active: true, IsDestroyed: false })
            return;
        nextFootprints.Switch(true);
        Object.Active = false;
    }
}
