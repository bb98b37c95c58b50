/// <summary>Replaces this trail of footprints with the next one as soon as the thing it led to is gone.</summary>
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
