/// <summary>Explains the radar until the player enters this trigger.</summary>
public class RadarTutorial : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Object.Active = false;
    }
}
