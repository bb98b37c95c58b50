/// <summary>Marks an item that never moves.</summary>
[Spare("It does nothing by design")]
public class ItemStatic : Component;
