/// <summary>Marks the door of the teacher's fridge; does nothing itself.</summary>
public class FridgeDoorScript : Component;
