/// <summary>Marks a thing that should be hidden in the film of the player being caught.</summary>
[Spare("It does nothing by design")]
public class DisableObjectOnCaught : Component;
