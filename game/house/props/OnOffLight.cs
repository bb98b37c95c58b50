/// <summary>
/// Looks up the object tagged as the HUD once, when it starts, and keeps it for others to use.
/// </summary>
public class OnOffLight : Component
{
    public SceneObject? Hud;

    protected override void OnStart() => Hud = World.WithTag(Constant.TAG.HUD);
}
