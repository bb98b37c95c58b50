/// <summary>A place to call her to later. Switching it on only looks her up.</summary>
public class RedirectDameVorlaToAPoint : RedirectToMe
{
    public WayPoint? DestinationWaypoint;
    public NeighbourController? neighbor;
    public float SpeedToReachPoint = 1.5f;

    protected override void OnEnabled() => neighbor = World.WithTag(Constant.TAG.ENEMY)?.Get<NeighbourController>();
}
