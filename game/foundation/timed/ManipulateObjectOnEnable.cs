/// <summary>Switches objects on and off some time after each time it is switched on itself.</summary>
public class ManipulateObjectOnEnable : Component
{
    public List<SceneObject?> ObjectsToEnable = [],
        ObjectsToDisable = [];

    [Beside(nameof(ObjectsToEnable))]
    public float[] timeToEnable = [];

    [Beside(nameof(ObjectsToDisable))]
    public float[] timeToDisable = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.RunByFirstPlace(this, ObjectsToEnable, timeToEnable, true);
        DelayedSwitch.RunByFirstPlace(this, ObjectsToDisable, timeToDisable, false);
    }
}
