/// <summary>Destroys an object as soon as this is shown.</summary>
public class DisablePoint : Component
{
    public SceneObject? obj;

    protected override void OnStart() => obj?.Destroy();
}
