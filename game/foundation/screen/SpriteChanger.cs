/// <summary>Marks a picture that others change.</summary>
public class SpriteChanger : Component;
