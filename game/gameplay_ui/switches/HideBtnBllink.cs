/// <summary>
/// Finds the object with the HUD tag once, at the start.
/// </summary>
public class HideBtnBllink : Component
{
    public SceneObject? HUD;

    protected override void OnStart() => HUD = World.WithTag(Constant.TAG.HUD);
}
