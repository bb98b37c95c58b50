public class CallbackDoor : Component
{
    public void enableDoorCollider()
    {
        if (Get<Collider>() is { } solid)
            solid.Enabled = true;
    }
}
