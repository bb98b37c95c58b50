/// <summary>Gives the player a key as soon as it is there.</summary>
public class AddKeyForDoorOpen : Component
{
    public int keyId;

    protected override void OnStart() => World.Find<GameManager>()?.AddKeyToInventory(keyId);
}
