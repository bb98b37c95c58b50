/// <summary>Marks the lesson on looking around.</summary>
[Spare("It does nothing by design")]
public class RotateTutorialScript : Component;
