/// <summary>Marks a thing that doesn't belong in the film of a catch. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class DisableObjectOnCaught : Component;
