/// <summary>Marks what holds the things that lie about; it does nothing itself.</summary>
public class CollectAbleObjects : Component;
