public class AnimalTrap : Component;
