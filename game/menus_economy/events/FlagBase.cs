using static InLevel;

/// <summary>The ground around the base. What he carries here is safe, and so is what the magnet brings him while he stands on it.</summary>
public class FlagBase : Component
{
    protected override void ContactStays(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Hub.flagManager!.ConfirmPickedFlags();
    }
}
