/// <summary>Switches objects on and off some time after its own object came to life, counted from the end of its first frame.</summary>
public class EnableObjectAfterDelay : Component
{
    public List<SceneObject?> ObjectsToEnable = [],
        ObjectsToDisable = [];

    [Beside(nameof(ObjectsToEnable))]
    public float[] timeToEnable = [];

    [Beside(nameof(ObjectsToDisable))]
    public float[] timeToDisable = [];

    protected override void OnStart() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        yield return Wait.EndOfFrame;
        DelayedSwitch.RunByFirstPlace(this, ObjectsToEnable, timeToEnable, true);
        DelayedSwitch.RunByFirstPlace(this, ObjectsToDisable, timeToDisable, false);
    }
}
