/// <summary>A door leaf that is solid again once it has swung shut.</summary>
[Spare("Doors open for her by EnemyDoorInteraction and DoorController, and are solid again when they have swung")]
public class CallbackDoor : Component
{
    public void enableDoorCollider() => Get<Collider>()?.Enabled = true;
}
