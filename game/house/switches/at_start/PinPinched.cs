public class PinPinched : Component;
