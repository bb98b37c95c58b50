/// <summary>Makes evening fall some time after this is switched on, even while the game is paused.</summary>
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
