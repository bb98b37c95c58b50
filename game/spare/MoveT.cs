/// <summary>Marks a thing that a level moves; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class MoveT : Component;
