/// <summary>Marks a thing that a level moves; it does nothing itself.</summary>
public class MoveT : Component;
