/// <summary>A call for later: switching it on only looks for her.</summary>
public class RedirectDameVorlaToAPoint : RedirectToMe
{
    public WayPoint? DestinationWaypoint;
    public NeighbourController? neighbor;
    public float SpeedToReachPoint = 1.5f;

    protected override void OnEnabled() => neighbor = World.WithTag(Constant.TAG.ENEMY)?.Get<NeighbourController>();
}
