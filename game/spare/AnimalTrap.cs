/// <summary>Marks an animal trap; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class AnimalTrap : Component;
