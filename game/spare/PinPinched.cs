/// <summary>Marks the pin that the teacher sits on. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class PinPinched : Component;
