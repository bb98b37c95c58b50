/// <summary>Marks a thing that only looks usable; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class DummyInteractionController : Component;
