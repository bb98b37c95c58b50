/// <summary>Listens for the teacher's next stop, where a level could let her see again, but does nothing then.</summary>
[Spare("It does nothing by design")]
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
