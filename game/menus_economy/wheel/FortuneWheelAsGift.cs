/// <summary>The gift box in the teaser's room: a tap on it opens the wheel.</summary>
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
