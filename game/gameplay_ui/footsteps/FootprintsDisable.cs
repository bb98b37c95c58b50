/// <summary>Makes way for the next trail once what it led to is gone.</summary>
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
