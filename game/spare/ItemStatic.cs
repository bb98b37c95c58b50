/// <summary>Marks an item that never moves.</summary>
[Spare("By its own rules it does nothing")]
public class ItemStatic : Component;
