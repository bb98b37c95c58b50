/// <summary>Marks the door of the lesson on doors; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class DoorOpenTutorial : Component;
