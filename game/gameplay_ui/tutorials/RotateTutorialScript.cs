public class RotateTutorialScript : Component;
