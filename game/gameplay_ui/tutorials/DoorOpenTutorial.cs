/// <summary>Marks the door of the lesson on doors; it does nothing itself.</summary>
public class DoorOpenTutorial : Component;
