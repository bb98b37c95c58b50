/// <summary>The panel of her treadmill.</summary>
public class TreadmilManual : LevelBasedUI;
