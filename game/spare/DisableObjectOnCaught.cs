/// <summary>Marks what has no place in the film of a catch; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class DisableObjectOnCaught : Component;
