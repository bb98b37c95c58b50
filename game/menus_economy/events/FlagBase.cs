using static InLevel;

/// <summary>The area around the base.
/// While the player stands on it, the flags that he carries are safe, and so are those that the magnet brings him.</summary>
public class FlagBase : Component
{
    protected override void ContactStays(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Hub.flagManager!.ConfirmPickedFlags();
    }
}
