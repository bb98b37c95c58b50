/// <summary>Marks the door of the lesson on doors.</summary>
[Spare("It does nothing by design")]
public class DoorOpenTutorial : Component;
