/// <summary>Marks a picture that others change.</summary>
[Spare("It does nothing by design")]
public class SpriteChanger : Component;
