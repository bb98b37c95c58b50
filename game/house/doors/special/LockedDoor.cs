/// <summary>A door that the player can try, but that never opens.</summary>
public class LockedDoor : Interactable
{
    public const string InVain = "Locked! Look somewhere else";

    public override void OnInteraction()
    {
        base.OnInteraction();
        Economy.Say(InVain);
    }
}
