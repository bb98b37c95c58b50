/// <summary>Marks the door of the lesson on doors; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class DoorOpenTutorial : Component;
