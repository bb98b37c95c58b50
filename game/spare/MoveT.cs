/// <summary>Marks a thing that a level moves.</summary>
[Spare("It does nothing by design")]
public class MoveT : Component;
