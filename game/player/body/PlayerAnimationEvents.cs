/// <summary>Handles the animation events of a player who holds a present.</summary>
public class PlayerAnimationEvents : Component
{
    public Model? GiftBox;

    public void EnableGiftBox()
    {
        if (GiftBox.Exists())
            GiftBox.Enabled = true;
    }
}
