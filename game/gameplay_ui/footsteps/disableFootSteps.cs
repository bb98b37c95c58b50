/// <summary>A hand-laid trail of footprints, which disappears as soon as the player reaches its end.</summary>
public class disableFootSteps : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Object.Active = false;
    }
}
