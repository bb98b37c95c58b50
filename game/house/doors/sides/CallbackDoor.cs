/// <summary>A door leaf that is solid again once it has swung shut.</summary>
public class CallbackDoor : Component
{
    public void enableDoorCollider() => Get<Collider>()?.Enabled = true;
}
