/// <summary>Marks the face that sprinkles fall on.</summary>
public class ShowSprinklesOnFace : Component;

/// <summary>Marks a picture that others change.</summary>
public class SpriteChanger : Component;
