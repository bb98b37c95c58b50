namespace PullTheString;

/// <summary>Raises its event a while after it was switched on, unless it is off again by then.</summary>
public class EventOnEnable : Component
{
    public SceneEvent eventsOnEnable = new();
    public float delay;

    protected override void OnEnabled() => Later(nameof(FireEvent), delay);

    protected override void OnDisabled() => Cancel(nameof(FireEvent));

    public void FireEvent() => eventsOnEnable.Invoke();
}
