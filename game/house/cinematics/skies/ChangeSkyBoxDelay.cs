/// <summary>The same some time after it is switched on, also behind a panel that halts the game.</summary>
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
