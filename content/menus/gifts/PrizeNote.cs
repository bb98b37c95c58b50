namespace Content.Menus;

/// <summary>Fills the prize's card while the wheel turns, and then says what a prop is good for.</summary>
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
