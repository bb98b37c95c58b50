/// <summary>Marks a thing that only looks usable.</summary>
[Spare("It does nothing by design")]
public class DummyInteractionController : Component;
