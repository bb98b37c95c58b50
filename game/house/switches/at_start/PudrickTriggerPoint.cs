/// <summary>Marks a place on Pudrick's route. It does nothing itself.</summary>
public class PudrickTriggerPoint : Component;
