/// <summary>Evening falls a while after this has come on, even if the game stands still.</summary>
public class ChangeSkyBoxDelay : Component
{
    public Material? eveningSkybox;
    public float delay;

    protected override void OnEnabled() => Run(Change());

    IEnumerator<Wait> Change()
    {
        yield return Wait.RealSeconds(delay);
        ChangeSkybox.Show(eveningSkybox);
    }
}
