/// <summary>Marks an animal trap.</summary>
[Spare("It does nothing by design")]
public class AnimalTrap : Component;
