/// <summary>A bare wall. A tap leaves a drawing on it.</summary>
public class SprayPaint : Interactable;
