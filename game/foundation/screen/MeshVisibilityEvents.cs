/// <summary>Tells others when its model comes into sight and when it is lost.</summary>
public class MeshVisibilityEvents : Component
{
    public SceneEvent onBecameVisibleEvent = new(),
        onBecameInvisibleEvent = new();

    protected override void OnSeen(bool seen) => (seen ? onBecameVisibleEvent : onBecameInvisibleEvent).Invoke();
}
