namespace PullTheString;

/// <summary>Raises its event some time after it is enabled, unless it is disabled again by then.</summary>
public class EventOnEnable : Component
{
    public SceneEvent eventsOnEnable = new();
    public float delay;

    protected override void OnEnabled() => Later(nameof(FireEvent), delay);

    protected override void OnDisabled() => Cancel(nameof(FireEvent));

    public void FireEvent() => eventsOnEnable.Invoke();
}
