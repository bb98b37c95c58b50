namespace PullTheString;

/// <summary>Shows and hides objects, each after its own delay, counted from the moment this component is enabled.</summary>
public class EnableObjectAfterDelay_RaveZedAve : Component
{
    public List<SceneObject> ObjectsToEnable = [],
        ObjectsToDisable = [];

    [Beside(nameof(ObjectsToEnable))]
    public float[] timeToEnable = [];

    [Beside(nameof(ObjectsToDisable))]
    public float[] timeToDisable = [];

    protected override void OnEnabled()
    {
        Switch(ObjectsToEnable, timeToEnable, true);
        Switch(ObjectsToDisable, timeToDisable, false);
    }

    /// <summary>An object that is listed twice gets the delay of its first entry.</summary>
    void Switch(List<SceneObject> objects, float[] seconds, bool on) =>
        this.SwitchInTime(objects, objects.ConvertAll(each => seconds[objects.IndexOf(each)]), on);
}
