/// <summary>On things that can be thrown at the teacher.</summary>
public class ItemHitReaction : Component;
