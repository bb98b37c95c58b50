/// <summary>Marks an item that never moves.</summary>
public class ItemStatic : Component;
