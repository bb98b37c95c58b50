/// <summary>Marks the card reader of a door.</summary>
[Spare("It does nothing by design")]
public class CardPopUp : Component
{
    public SceneObject? door;
    public bool oneCheck;
}
