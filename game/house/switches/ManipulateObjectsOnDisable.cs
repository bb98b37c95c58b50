/// <summary>Switches objects on and off as soon as this component is switched off.</summary>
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
