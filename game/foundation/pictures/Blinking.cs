/// <summary>Runs the <see cref="Blink"/> on the same object only while the player is near.</summary>
public class Blinking : Component
{
    const float Near = 5;

    public SceneObject? Player;

    protected override void OnStart() => Player = World.WithTag(Constant.TAG.PLAYER);

    protected override void OnFrame()
    {
        if (!Player.Exists() || Get<Blink>() is not { } blink)
            return;
        var distance = Vector3.Distance(Position, Player.Position);
        if (distance != Near)
            blink.Enabled = distance < Near;
    }
}
