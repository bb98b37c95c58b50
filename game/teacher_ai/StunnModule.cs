/// <summary>
/// A component with no state or behaviour of its own.
/// </summary>
public class StunnModule : Component;
