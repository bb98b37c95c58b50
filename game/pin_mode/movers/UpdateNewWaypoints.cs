/*
 * Swaps the mover's route in OnStart and restarts it through movetonext.
 */
namespace PullTheString;

/// <summary>When shown, gives a mover a new route.</summary>
public class UpdateNewWaypoints : Component
{
    [Required]
    public GenericWaypoint ObjecttoMove = null!;
    public Waypoints[] children = [];
    public bool shouldmoveinloop;

    protected override void OnStart()
    {
        // Stopping also resets the mover's index to 0, so movetonext begins at children[0].
        ObjecttoMove.StopItween();
        ObjecttoMove.waypoints = children;
        ObjecttoMove.shouldmoveinloop = shouldmoveinloop;
        ObjecttoMove.movetonext();
    }
}
