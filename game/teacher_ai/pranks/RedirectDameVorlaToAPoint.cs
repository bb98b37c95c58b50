/// <summary>A place that the teacher can be called to later. Switching this on only finds her, and doesn't call her yet.</summary>
public class RedirectDameVorlaToAPoint : RedirectToMe
{
    public WayPoint? DestinationWaypoint;
    public NeighbourController? neighbor;
    public float SpeedToReachPoint = 1.5f;

    protected override void OnEnabled() => neighbor = World.WithTag(Constant.TAG.ENEMY)?.Get<NeighbourController>();
}
