/// <summary>Clears a thing away for good as soon as it is shown.</summary>
public class DisablePoint : Component
{
    public SceneObject? obj;

    protected override void OnStart() => obj?.Destroy();
}
