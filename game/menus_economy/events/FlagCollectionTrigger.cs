/// <summary>Lets the player take a flag by running into it, because there is no time to aim at it.</summary>
public class FlagCollectionTrigger : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER && InParents<Gloomhall_5.ItemCollection>() is { objectCollider.Enabled: true } flag)
            flag.OnInteraction();
    }
}
