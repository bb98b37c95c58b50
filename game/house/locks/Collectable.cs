/// <summary>A key that can be picked up, or something that acts like one.</summary>
public class Collectable : Component
{
    /// <summary>The key's ID.</summary>
    public int ObjectID;

    public bool isFinaleObject;
    public GameManager? gameManager;

    protected override void OnStart() => gameManager = World.WithTag(Constant.TAG.MANAGER)?.Get<GameManager>();

    public virtual void onCollection() => gameManager?.AddKeyToInventory(ObjectID);
}
