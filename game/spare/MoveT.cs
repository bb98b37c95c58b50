/// <summary>Marks a thing that a level moves; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class MoveT : Component;
