namespace badStundent;

/// <summary>Hides its object some real seconds after it was shown, or removes it after the same number of game seconds.</summary>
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
