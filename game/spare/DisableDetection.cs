/// <summary>Meant to make the teacher blind at her next stop. It detects the stop, but then does nothing.</summary>
[Spare("It does nothing by design")]
public class DisableDetection : Component
{
    public bool isAlert;
    public WayPointMovement? CineCam;

    public void BindEvent()
    {
        CineCam = World.WithTag(Constant.TAG.ENEMY)?.Get<WayPointMovement>();
        if (CineCam != null)
            CineCam.OnWayPointReached += DisableNeighborDetection;
    }

    protected override void OnDisabled()
    {
        if (CineCam.Exists())
            CineCam.OnWayPointReached -= DisableNeighborDetection;
    }

    public void DisableNeighborDetection() { }
}
