namespace Gloomhall_5;

/// <summary>Marks a thing that can be noticed.</summary>
[Spare("It does nothing by design")]
public class ObservableItem : Item;
