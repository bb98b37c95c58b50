namespace badStundent;

/// <summary>Hides its object after a delay in real time, or destroys it after the same delay in game time.</summary>
public class DisableMeWithDelay : Component
{
    public float delayBeforeDisable;
    public bool shouldDestroy;

    protected override void OnEnabled()
    {
        if (shouldDestroy)
            Object.Destroy(delayBeforeDisable);
        else
            Run(Hide());
    }

    IEnumerator<Wait> Hide()
    {
        yield return Wait.RealSeconds(delayBeforeDisable);
        Object.Active = false;
    }
}
