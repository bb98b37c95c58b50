/// <summary>The panel of the teacher's treadmill.</summary>
public class TreadmilManual : LevelBasedUI;
