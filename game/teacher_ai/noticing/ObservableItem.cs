namespace Gloomhall_5;

/// <summary>Marks a thing that can be noticed.</summary>
public class ObservableItem : Item;
