/// <summary>A mark that levels can have. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class HintUpdateOnTrigger : Component;
