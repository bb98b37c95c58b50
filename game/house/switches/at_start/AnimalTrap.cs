/// <summary>Marks an animal trap; it does nothing itself.</summary>
public class AnimalTrap : Component;
