/// <summary>A lamp with a loose contact.</summary>
public class LightBlinkEffect : Component
{
    public SceneObject? Light;

    protected override void OnStart() => Run(Flicker());

    IEnumerator<Wait> Flicker()
    {
        // Starts with false, so the first change, after 0.2 s, switches the lamp off. The loop
        // ends once the lamp no longer exists.
        for (var on = false; Light.Exists(); on = !on)
        {
            yield return Wait.Seconds(0.2f);
            Light.Active = on;
        }
    }
}
