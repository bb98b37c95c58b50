/// <summary>Marks the pin that the teacher sits on.</summary>
[Spare("It does nothing by design")]
public class PinPinched : Component;
