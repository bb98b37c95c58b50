public class DoorOpenTutorial : Component;
