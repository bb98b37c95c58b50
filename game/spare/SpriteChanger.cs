/// <summary>Marks a picture that other components change.</summary>
[Spare("It does nothing by design")]
public class SpriteChanger : Component;
