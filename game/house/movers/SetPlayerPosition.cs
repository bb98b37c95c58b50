using static InLevel;

/// <summary>Moves the player to a marked place, without changing where he looks.</summary>
public class SetPlayerPosition : Component
{
    [Required]
    public SceneObject Point = null!;

    public SceneObject? Player;

    protected override void OnEnabled()
    {
        Player = Hub.player;
        Point.Active = true;
        Hub.playerController?.PutAt(Point.Position);
        Point.Active = false;
    }
}
