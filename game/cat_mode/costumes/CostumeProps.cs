namespace Whiskrun;

/// <summary>What she shows off with: the cowgirl's rope, the video star's stick.</summary>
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
