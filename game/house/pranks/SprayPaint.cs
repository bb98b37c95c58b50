/// <summary>A bare wall, on which a tap leaves a drawing.</summary>
public class SprayPaint : Interactable;
