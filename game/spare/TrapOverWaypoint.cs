/// <summary>Takes the first place of her day that it touches out of her day.</summary>
[Spare("A trap must not take the place where she is to step into it out of her day")]
public class TrapOverWaypoint : Component
{
    [Fresh]
    public SceneObject? detectedWaypoint;

    protected override void ContactBegan(Collider other)
    {
        if (other.Get<WayPoint>() == null)
            return;
        detectedWaypoint = other.Object;
        detectedWaypoint.Active = false;
        Get<Collider>()!.Enabled = false;
    }
}
