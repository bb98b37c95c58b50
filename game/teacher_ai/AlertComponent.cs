/// <summary>Turns what the teacher sees into a chase.</summary>
public class AlertComponent : Component;
