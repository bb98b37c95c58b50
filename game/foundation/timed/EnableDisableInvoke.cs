/// <summary>Tells others when its object appears and disappears.</summary>
public class EnableDisableInvoke : Component
{
    public SceneEvent onEnable = new(),
        onDisable = new();

    protected override void OnEnabled() => onEnable.Invoke();

    protected override void OnDisabled() => onDisable.Invoke();
}
