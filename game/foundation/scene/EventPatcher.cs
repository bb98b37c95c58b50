/// <summary>Passes on that its object appeared or disappeared.</summary>
public class EventPatcher : Component
{
    public SceneEvent eventsToDispatchOnEnable = new(),
        eventsToDispatchOnDisnable = new();

    protected override void OnEnabled() => eventsToDispatchOnEnable.Invoke();

    protected override void OnDisabled() => eventsToDispatchOnDisnable.Invoke();
}
