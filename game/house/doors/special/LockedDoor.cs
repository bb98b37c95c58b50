/// <summary>A door that offers its button and stays shut.</summary>
public class LockedDoor : Interactable;
