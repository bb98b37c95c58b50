namespace Gloomhall_5;

/// <summary>Marks a thing that can be noticed.</summary>
[Spare("By its own rules it does nothing")]
public class ObservableItem : Item;
