/// <summary>Switches objects on and off, each after its own wait. The derived classes decide when the waits begin.</summary>
public abstract class TimedSwitches : Component
{
    public List<SceneObject?> ObjectsToEnable = [],
        ObjectsToDisable = [];

    [Beside(nameof(ObjectsToEnable))]
    public float[] timeToEnable = [];

    [Beside(nameof(ObjectsToDisable))]
    public float[] timeToDisable = [];

    protected void BeginWaits()
    {
        DelayedSwitch.RunByFirstPlace(this, ObjectsToEnable, timeToEnable, true);
        DelayedSwitch.RunByFirstPlace(this, ObjectsToDisable, timeToDisable, false);
    }
}
