/// <summary>Marks a picture that others change.</summary>
[Spare("By its own rules it does nothing")]
public class SpriteChanger : Component;
