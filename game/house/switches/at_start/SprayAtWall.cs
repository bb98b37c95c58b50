/// <summary>Marks a wall that can be sprayed; it does nothing itself.</summary>
public class SprayAtWall : Component;
