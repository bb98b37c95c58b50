/// <summary>Marks the card reader of a door.</summary>
[Spare("By its own rules it does nothing")]
public class CardPopUp : Component
{
    public SceneObject? door;
    public bool oneCheck;
}
