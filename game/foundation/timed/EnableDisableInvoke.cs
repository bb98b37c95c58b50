/// <summary>Calls one event when its object appears, and another when it disappears.</summary>
public class EnableDisableInvoke : Component
{
    public SceneEvent onEnable = new(),
        onDisable = new();

    protected override void OnEnabled() => onEnable.Invoke();

    protected override void OnDisabled() => onDisable.Invoke();
}
