/// <summary>Marks an object as one that a tween moves; it does nothing itself.</summary>
public class BaseTween : Component;
