/// <summary>A door that becomes solid again once it has swung shut.</summary>
[Spare("EnemyDoorInteraction and DoorController open doors for her, and make them solid again")]
public class CallbackDoor : Component
{
    public void enableDoorCollider() => Get<Collider>()?.Enabled = true;
}
