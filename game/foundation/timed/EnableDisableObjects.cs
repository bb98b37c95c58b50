/// <summary>Switches objects on and off some time after its own object came to life.</summary>
public class EnableDisableObjects : Component
{
    public SceneObject?[] objectsToEnable = [], objectsToDisable = [];
    public float[] objectsEnableTime = [], objectsDisableTime = [];

    protected override void OnStart()
    {
        DelayedSwitch.Run(this, objectsToEnable, objectsEnableTime, true);
        DelayedSwitch.Run(this, objectsToDisable, objectsDisableTime, false);
    }
}
