/// <summary>Marks where she changes her pose before a sprayed wall; it does nothing itself.</summary>
public class VandalizeAnimationChange : Component;
