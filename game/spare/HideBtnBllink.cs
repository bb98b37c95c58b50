/// <summary>Belongs on the hide button and finds the HUD. It has no visible effect.</summary>
[Spare("It does nothing by design")]
public class HideBtnBllink : Component
{
    public SceneObject? HUD;

    protected override void OnStart() => HUD = World.WithTag(Constant.TAG.HUD);
}
