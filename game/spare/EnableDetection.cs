/// <summary>Meant to let the teacher see again at her next stop. It detects the stop, but then does nothing.</summary>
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
