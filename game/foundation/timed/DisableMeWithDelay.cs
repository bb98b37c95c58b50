/// <summary>Hides its object after a while, even while the game is paused.</summary>
public class DisableMeWithDelay : Component
{
    public float delayBeforeDisable;

    protected override void OnEnabled() => Run(Hide());

    IEnumerator<Wait> Hide()
    {
        yield return Wait.RealSeconds(delayBeforeDisable);
        Object.Active = false;
    }
}
