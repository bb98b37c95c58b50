/// <summary>Marks a place on Pudrick's way; it does nothing itself.</summary>
public class PudrickTriggerPoint : Component;
