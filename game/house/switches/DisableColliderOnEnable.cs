/// <summary>Switches a collider off some time after it was switched on itself.</summary>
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
