/// <summary>Lets the player reach the cake once the fridge has been opened.</summary>
[Spare("The fridge's door is in the way of his hand until he opens it")]
public class EnableCakeObject : Component
{
    public DoorManual? fridge;

    protected override void OnStart()
    {
        fridge = World.WithTag("Fridge")?.Get<DoorManual>();
        if (fridge is not { isOpen: true })
            Reach(false);
    }

    protected override void OnFrame()
    {
        if (fridge is { isOpen: true })
            Reach(true);
    }

    void Reach(bool on) => Get<SphereCollider>()?.Enabled = on;
}
