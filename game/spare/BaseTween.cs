/// <summary>Marks an object that a tween moves.</summary>
[Spare("It does nothing by design")]
public class BaseTween : Component;
