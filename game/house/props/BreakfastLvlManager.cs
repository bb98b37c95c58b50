using Gloomhall_5;

/// <summary>Her breakfast bowl, into which something can be poured.</summary>
public class BreakfastLvlManager : LevelBasedItemPlacer;
