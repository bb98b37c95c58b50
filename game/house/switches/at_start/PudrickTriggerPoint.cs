/// <summary>Marks a place on Pudrick's way. It does nothing itself.</summary>
public class PudrickTriggerPoint : Component;
