public class LockedDoor : Interactable;
