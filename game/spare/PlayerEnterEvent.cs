/// <summary>Marks a place that the player walks into. It does nothing itself; <see cref="PlayerEnterEvents"/> does.</summary>
[Spare("It does nothing by design")]
public class PlayerEnterEvent : Component;
