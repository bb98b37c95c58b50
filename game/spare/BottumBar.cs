/// <summary>Marks the bar at the bottom of the screen.</summary>
[Spare("It does nothing by design")]
public class BottumBar : Component;
