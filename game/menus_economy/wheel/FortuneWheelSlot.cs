/// <summary>One of the wheel's eight slots.</summary>
public class FortuneWheelSlot : Component
{
    public RewardItemNames name;

    [Required]
    public Label rewardQuantity = null!;

    [Required]
    public Image rewardThumbnail = null!;

    /// <summary>Shines when this slot has won.</summary>
    [Required]
    public SceneObject selectedImage = null!;
}
