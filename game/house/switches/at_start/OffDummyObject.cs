/// <summary>Hides a thing's stand-in when the real thing appears.</summary>
public class OffDummyObject : Component
{
    public SceneObject? DummyObject;

    protected override void OnEnabled() => DummyObject.Switch(false);
}
