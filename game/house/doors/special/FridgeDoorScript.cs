public class FridgeDoorScript : Component;
