namespace PullTheString;

/// <summary>Gives a mover a new route when it is shown.</summary>
public class UpdateNewWaypoints : Component
{
    [Required]
    public GenericWaypoint ObjecttoMove = null!;
    public Waypoints[] children = [];
    public bool shouldmoveinloop;

    protected override void OnStart()
    {
        ObjecttoMove.StopItween();
        ObjecttoMove.waypoints = children;
        ObjecttoMove.shouldmoveinloop = shouldmoveinloop;
        ObjecttoMove.movetonext();
    }
}
