/// <summary>Marks a place where the hint should change when the player gets there.</summary>
[Spare("It does nothing by design")]
public class HintUpdateOnTrigger : Component;
