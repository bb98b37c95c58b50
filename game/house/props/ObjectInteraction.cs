/// <summary>Counts how often the player brushes against this object. The count is only written to the log.</summary>
public class ObjectInteraction : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Logger.Log("Count " + ++Constant.objectsCounter);
    }
}
