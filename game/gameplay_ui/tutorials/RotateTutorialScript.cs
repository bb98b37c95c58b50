/// <summary>Marks the lesson on looking about; it does nothing itself.</summary>
public class RotateTutorialScript : Component;
