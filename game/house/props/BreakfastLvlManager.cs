using Gloomhall_5;

/// <summary>The teacher's breakfast bowl, into which something can be poured.</summary>
public class BreakfastLvlManager : LevelBasedItemPlacer;
