namespace Whiskrun;

/// <summary>Props that she shows off with: the cowgirl's rope and the video star's selfie stick.</summary>
public class CostumeProps : Component
{
    [Required]
    public SceneObject rope = null!,
        selfieStick = null!;

    public void Show(CoustumeTypes? costume)
    {
        rope.Active = costume == CoustumeTypes.CowGirl;
        selfieStick.Active = costume == CoustumeTypes.TiktokGranny;
    }
}
