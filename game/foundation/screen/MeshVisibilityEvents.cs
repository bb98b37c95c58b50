/// <summary>Calls one event when its model comes into view, and another when it goes out of view.</summary>
public class MeshVisibilityEvents : Component
{
    public SceneEvent onBecameVisibleEvent = new(),
        onBecameInvisibleEvent = new();

    protected override void OnSeen(bool seen) => (seen ? onBecameVisibleEvent : onBecameInvisibleEvent).Invoke();
}
