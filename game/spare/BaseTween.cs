/// <summary>Marks an object that a tween moves; it does nothing itself.</summary>
[Spare("It does nothing by design")]
public class BaseTween : Component;
