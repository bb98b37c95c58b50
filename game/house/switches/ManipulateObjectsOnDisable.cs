/// <summary>Others come and go as soon as this goes.</summary>
public class ManipulateObjectsOnDisable : Component
{
    public List<SceneObject?> ObjectsToEnable = [],
        ObjectsToDisable = [];

    protected override void OnDisabled()
    {
        ObjectsToEnable.Switch(true);
        ObjectsToDisable.Switch(false);
    }
}
