/// <summary>The gift box in the room of the teaser mode. A tap on it opens the wheel.</summary>
public class FortuneWheelAsGift : Component, IPointerTarget
{
    [Required]
    public TeaserModeUIController teaserModeUIController = null!;

    [Required]
    public FortuneWheel fortuneWheel = null!;

    void IPointerTarget.PointerClicked()
    {
        if (!teaserModeUIController.IsCovered)
            fortuneWheel.ShowFortuneWheel();
    }
}
