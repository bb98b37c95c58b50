/// <summary>Hides its object after a while. Raises one event when it is switched on, and another when the object hides.</summary>
public class DisableAfterTime : Component
{
    public float disableTime = 1;

    public SceneEvent eventOnDisable = new();

    /// <summary>Raised as soon as this is switched on.</summary>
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
