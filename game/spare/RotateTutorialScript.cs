/// <summary>Marks the lesson on looking about; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class RotateTutorialScript : Component;
