/// <summary>As it comes on, things appear and vanish, each after its own wait.</summary>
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
