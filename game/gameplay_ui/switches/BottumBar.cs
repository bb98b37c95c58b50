/// <summary>Marks the bar at the foot of the screen; it does nothing itself.</summary>
public class BottumBar : Component;
