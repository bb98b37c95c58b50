/// <summary>Marks the lesson on looking around. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class RotateTutorialScript : Component;
