/// <summary>Marks a thing that only looks usable; it does nothing itself.</summary>
public class DummyInteractionController : Component;
