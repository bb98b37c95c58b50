/// <summary>Hides itself after a while and tells others, both when it begins and when it ends.</summary>
public class DisableAfterTime : Component
{
    public float disableTime = 1;

    /// <summary>Raised when it hides.</summary>
    public SceneEvent eventOnDisable = new();

    /// <summary>Raised at once.</summary>
    public SceneEvent eventE = new();

    protected override void OnEnabled()
    {
        Later(nameof(Disable), disableTime);
        eventE.Invoke();
    }

    protected override void OnDisabled() => Cancel(nameof(Disable));

    public void Disable()
    {
        eventOnDisable.Invoke();
        Object.Active = false;
    }
}
