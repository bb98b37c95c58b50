/// <summary>Marks the bar at the bottom of the screen. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class BottumBar : Component;
