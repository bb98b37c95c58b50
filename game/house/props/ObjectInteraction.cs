/// <summary>Counts each time that he brushes against the thing; only the log tells of it.</summary>
public class ObjectInteraction : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Logger.Log("Count " + ++Constant.objectsCounter);
    }
}
