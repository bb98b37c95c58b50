/// <summary>Sits on the hide button and knows the HUD; nothing of it is seen.</summary>
[Spare("By its own rules it does nothing")]
public class HideBtnBllink : Component
{
    public SceneObject? HUD;

    protected override void OnStart() => HUD = World.WithTag(Constant.TAG.HUD);
}
