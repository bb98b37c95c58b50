/// <summary>The real thing has come, so its stand-in goes.</summary>
public class OffDummyObject : Component
{
    public SceneObject? DummyObject;

    protected override void OnEnabled() => DummyObject.Switch(false);
}
