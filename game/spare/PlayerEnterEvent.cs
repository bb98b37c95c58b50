/// <summary>Marks a place that the player walks into. To make something happen there, use <see cref="PlayerEnterEvents"/>.</summary>
[Spare("It does nothing by design")]
public class PlayerEnterEvent : Component;
