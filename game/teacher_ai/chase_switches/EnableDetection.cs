/// <summary>
/// Looks up the enemy's WayPointMovement when BindEvent is called and, if found, subscribes
/// EnableNeighborDetection to its OnWayPointReached.
/// </summary>
public class EnableDetection : Component
{
    public bool isAlert;
    public WayPointMovement? CineCam;

    public void BindEvent()
    {
        CineCam = World.WithTag(Constant.TAG.ENEMY)?.Get<WayPointMovement>();
        if (CineCam != null)
            CineCam.OnWayPointReached += EnableNeighborDetection;
    }

    public void EnableNeighborDetection() { }
}
