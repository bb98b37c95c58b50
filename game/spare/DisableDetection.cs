/// <summary>Listens for her next stop, where a level might take her sight; nothing of it is seen.</summary>
[Spare("By its own rules it does nothing")]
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
