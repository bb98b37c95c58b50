/// <summary>Switches objects on and off, each after its own delay, when this component is switched on.</summary>
public class EnableDisbaleonEnable : Component
{
    public SceneObject?[] objectsToEnable = [],
        objectsToDisable = [];
    public float[] objectsEnableTime = [],
        objectsDisableTime = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.Run(this, objectsToEnable, objectsEnableTime, true);
        DelayedSwitch.Run(this, objectsToDisable, objectsDisableTime, false);
    }
}
