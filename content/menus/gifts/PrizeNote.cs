namespace Content.Menus;

/// <summary>Shows a note on the prize's card while the wheel of fortune turns, and another one if the player has won a prop.</summary>
sealed class PrizeNote : Component
{
    [Required]
    public FortuneWheel Wheel = null!;

    [Required]
    public SceneObject WhileItTurns = null!,
        ForAProp = null!;

    protected override void OnLateFrame()
    {
        WhileItTurns.Active = Wheel.isWheelSpinning;
        ForAProp.Active = Wheel is { isWheelSpinning: false, Prize.name: not (RewardItemNames.Coin or RewardItemNames.Star) };
    }
}
