/// <summary>Gives the player a key at its start.</summary>
public class AddKeyForDoorOpen : Component
{
    public int keyId;

    protected override void OnStart() => World.Find<GameManager>()?.AddKeyToInventory(keyId);
}
