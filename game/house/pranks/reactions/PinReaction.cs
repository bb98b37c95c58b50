/// <summary>Notices when the teacher sits down on the pin.</summary>
public class PinReaction : Component
{
    public static event Action? OnPinPinchReaction;
    public static event Action? OnTrapReaction;

    public HUD? mHud;
    public SceneObject? neighbor;
    public Speech? lipSyncReference;

    protected override void OnStart()
    {
        mHud = HUD.Instance;
        neighbor = World.WithTag(Constant.TAG.ENEMY);
        // Stays null if nothing carries the enemy tag or if that object has no Speech.
        lipSyncReference = neighbor?.Get<Speech>();
    }

    protected override void ContactBegan(Collider other)
    {
        // Only the collider with this name counts, not the enemy tag, so a touch by another part
        // of her body doesn't raise the event.
        if (other.Name == "DameVorlaPelvis")
            OnPinPinchReaction?.Invoke();
    }
}
