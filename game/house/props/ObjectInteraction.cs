public class ObjectInteraction : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Logger.Log("Count " + ++Constant.objectsCounter);
    }
}
