/// <summary>Marks where the teacher changes her pose in front of a sprayed wall.</summary>
[Spare("It does nothing by design")]
public class VandalizeAnimationChange : Component;
