/// <summary>Marks where she changes her pose before a sprayed wall; it does nothing itself.</summary>
[Spare("By its own rules it does nothing")]
public class VandalizeAnimationChange : Component;
