/// <summary>Switches objects on and off, each after its own delay. If this is switched off early, it skips the remaining delays.</summary>
public class EnableDisableObject : Component
{
    public SceneObject?[] objectsToEnableOnEnable = [],
        objectsToDisableOnEnable = [];
    public float[] objectsEnableTimeOnEnable = [],
        objectsDisableTimeOnEnable = [];
    public SceneObject?[] objectsToEnableOnDisable = [],
        objectsToDisableOnDisable = [];

    protected override void OnEnabled()
    {
        DelayedSwitch.Run(this, objectsToEnableOnEnable, objectsEnableTimeOnEnable, true);
        DelayedSwitch.Run(this, objectsToDisableOnEnable, objectsDisableTimeOnEnable, false);
    }

    protected override void OnDisabled()
    {
        objectsToEnableOnEnable.Switch(true);
        objectsToDisableOnEnable.Switch(false);
    }
}
