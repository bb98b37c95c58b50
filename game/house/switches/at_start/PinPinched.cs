/// <summary>Marks the pin that she sits on; it does nothing itself.</summary>
public class PinPinched : Component;
