/// <summary>In a match, shows the stolen gift box in the thief's hands when his animation clip asks for it.</summary>
public class PlayerAnimationEvents : Component
{
    public Model? GiftBox;

    public void EnableGiftBox()
    {
        if (GiftBox.Exists())
            GiftBox.Enabled = true;
    }
}
