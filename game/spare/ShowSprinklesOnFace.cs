/// <summary>Marks the face that sprinkles fall on.</summary>
[Spare("By its own rules it does nothing")]
public class ShowSprinklesOnFace : Component;
