/// <summary>Removes the first stop it touches from the teacher's route.</summary>
[Spare("A trap must not remove the place where she should step into it from her day")]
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
