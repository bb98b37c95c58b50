/// <summary>A door that the player can try, but that never opens.</summary>
public class LockedDoor : Interactable;
