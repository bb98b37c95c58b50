/// <summary>Sits on a lamp and knows the HUD; nothing of it is seen.</summary>
[Spare("By its own rules it does nothing")]
public class OnOffLight : Component
{
    public SceneObject? Hud;

    protected override void OnStart() => Hud = World.WithTag(Constant.TAG.HUD);
}
