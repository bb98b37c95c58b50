/// <summary>Gives the player a key when the scene starts.</summary>
public class AddKeyForDoorOpen : Component
{
    public int keyId;

    protected override void OnStart() => World.Find<GameManager>()?.AddKeyToInventory(keyId);
}
