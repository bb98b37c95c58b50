/// <summary>Switches other components on and off, each after its own delay, when this one is switched on.</summary>
public class ManipulateComponentsOnEnable : Component
{
    public List<Component?> componentsToEnable = [],
        componentsToDisable = [];
    public float[] timeToEnable = [],
        timeToDisable = [];

    protected override void OnEnabled()
    {
        for (var i = 0; i < componentsToEnable.Count; i++)
            Run(After(componentsToEnable[i], timeToEnable.ElementAtOrDefault(i), true));
        for (var i = 0; i < componentsToDisable.Count; i++)
            Run(After(componentsToDisable[i], timeToDisable.ElementAtOrDefault(i), false));
    }

    static IEnumerator<Wait> After(Component? switched, float delay, bool on)
    {
        yield return Wait.Seconds(delay);
        if (switched.Exists())
            switched.Enabled = on;
    }
}
