/// <summary>Marks what has no place in the film of a catch; it does nothing itself.</summary>
public class DisableObjectOnCaught : Component;
