/// <summary>Switches objects on and off some time after its own object has started.</summary>
public class EnableDisableObjects : Component
{
    public SceneObject?[] objectsToEnable = [],
        objectsToDisable = [];

    [Beside(nameof(objectsToEnable))]
    public float[] objectsEnableTime = [];

    [Beside(nameof(objectsToDisable))]
    public float[] objectsDisableTime = [];

    protected override void OnStart()
    {
        DelayedSwitch.Run(this, objectsToEnable, objectsEnableTime, true);
        DelayedSwitch.Run(this, objectsToDisable, objectsDisableTime, false);
    }
}
