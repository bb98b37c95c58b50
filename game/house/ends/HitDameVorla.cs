/// <summary>Sends the teacher on to another place when she enters this trigger.</summary>
public class HitDameVorla : Component
{
    public SceneObject? FinalPoint;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && FinalPoint != null && other.Get<Agent>() is { } agent)
            agent.Destination = FinalPoint.Position;
    }
}
