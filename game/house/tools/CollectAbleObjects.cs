/// <summary>Marks the parent of the things that can be picked up. It does nothing itself.</summary>
public class CollectAbleObjects : Component;
