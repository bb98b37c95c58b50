/// <summary>
/// Adds no behaviour of its own to the object that carries it.
/// </summary>
[Spare("It does nothing by design")]
public class AnimalTrap : Component;
