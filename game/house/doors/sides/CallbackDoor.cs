/// <summary>A door leaf that is solid again once it has swung shut.</summary>
public class CallbackDoor : Component
{
    public void enableDoorCollider()
    {
        if (Get<Collider>() is { } solid)
            solid.Enabled = true;
    }
}
