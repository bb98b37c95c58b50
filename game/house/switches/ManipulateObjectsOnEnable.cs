/// <summary>Each time this is switched on, others follow.</summary>
public class ManipulateObjectsOnEnable : Component
{
    public List<SceneObject?> ObjectsToEnable = [],
        ObjectsToDisable = [];
    public float[] timeToEnable = [],
        timeToDisable = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.RunByFirstPlace(this, ObjectsToEnable, timeToEnable, true);
        DelayedSwitch.RunByFirstPlace(this, ObjectsToDisable, timeToDisable, false);
    }
}
