/// <summary>Belongs on a lamp and finds the HUD. It has no visible effect.</summary>
[Spare("It does nothing by design")]
public class OnOffLight : Component
{
    public SceneObject? Hud;

    protected override void OnStart() => Hud = World.WithTag(Constant.TAG.HUD);
}
