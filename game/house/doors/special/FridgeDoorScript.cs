/// <summary>Marks the door of her fridge; it does nothing itself.</summary>
public class FridgeDoorScript : Component;
