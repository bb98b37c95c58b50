/// <summary>Moves the player to a marked place, without changing where he looks.</summary>
public class SetPlayerPosition : Component
{
    [Required]
    public SceneObject Point = null!;

    public SceneObject? Player;

    protected override void OnEnabled()
    {
        Player = World.WithTag(Constant.TAG.PLAYER);
        Point.Active = true;
        if (Player.Exists())
            Player.Position = Point.Position;
        Point.Active = false;
    }
}
