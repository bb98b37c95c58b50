/// <summary>Marks an animal trap; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class AnimalTrap : Component;
