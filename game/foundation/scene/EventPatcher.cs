/// <summary>Calls one event when its object appears, and another when it disappears.</summary>
public class EventPatcher : Component
{
    public SceneEvent eventsToDispatchOnEnable = new(),
        eventsToDispatchOnDisnable = new();

    protected override void OnEnabled() => eventsToDispatchOnEnable.Invoke();

    protected override void OnDisabled() => eventsToDispatchOnDisnable.Invoke();
}
