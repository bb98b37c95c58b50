/// <summary>Marks an object as one that a tween moves; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class BaseTween : Component;
