/// <summary>Detaches an object from its parent after a while. The object stays where it is.</summary>
public class RemoveParent : Component
{
    public float delay;

    protected override void OnStart() => Run(Remove(delay));

    public IEnumerator<Wait> Remove(float delay)
    {
        yield return Wait.Seconds(delay);
        Object.Detach();
    }
}
