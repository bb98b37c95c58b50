/// <summary>Marks the bar at the foot of the screen; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class BottumBar : Component;
