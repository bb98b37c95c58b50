/// <summary>Marks the face that sprinkles fall on.</summary>
public class ShowSprinklesOnFace : Component;
