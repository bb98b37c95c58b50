/// <summary>Marks the card reader of a door.</summary>
public class CardPopUp : Component
{
    public SceneObject? door;
    public bool oneCheck;
}
