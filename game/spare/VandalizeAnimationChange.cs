/// <summary>Marks where the teacher changes her pose in front of a sprayed wall. It does nothing itself.</summary>
[Spare("It does nothing by design")]
public class VandalizeAnimationChange : Component;
