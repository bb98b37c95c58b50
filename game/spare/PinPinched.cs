/// <summary>Marks the pin that she sits on; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class PinPinched : Component;
