/// <summary>Marks the face that sprinkles fall on.</summary>
[Spare("It does nothing by design")]
public class ShowSprinklesOnFace : Component;
