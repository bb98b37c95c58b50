/// <summary>Leaves decoration out on weak devices.</summary>
public class SceneOptimizer : Component
{
    public SceneObject?[] objectsToDisableForLowEndDevices = [];

    protected override void OnStart()
    {
        if (Constant.isLowEndDevice) DelayedSwitch.Now(objectsToDisableForLowEndDevices, false);
    }
}
