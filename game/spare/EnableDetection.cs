/// <summary>Listens for her next stop, where a level might give back her sight; nothing of it is seen.</summary>
[Spare("By its own rules it does nothing")]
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
