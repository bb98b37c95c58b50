/// <summary>Switches off a collider some time after this component is switched on.</summary>
public class DisableColliderOnEnable : Component
{
    public Collider? ColliderToDisable;
    public float delay;

    protected override void OnEnabled() => Run(After());

    IEnumerator<Wait> After()
    {
        yield return Wait.Seconds(delay);
        if (ColliderToDisable.Exists())
            ColliderToDisable.Enabled = false;
    }
}
