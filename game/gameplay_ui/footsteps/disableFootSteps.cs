/// <summary>Disappears as soon as the player steps on it.</summary>
public class disableFootSteps : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Object.Active = false;
    }
}
