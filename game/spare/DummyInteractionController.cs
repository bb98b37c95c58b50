/// <summary>Marks a thing that only looks usable; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class DummyInteractionController : Component;
