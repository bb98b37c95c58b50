/// <summary>A door that offers its button but stays shut.</summary>
public class LockedDoor : Interactable;
