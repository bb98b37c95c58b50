/// <summary>Spends the spins that daily gifts brought, once the wheel's own free one is used.</summary>
public class FreeSpinReward : Component
{
    /// <summary>Only this many slots, the first ones, can win with these spins.</summary>
    const int Slots = 5;

    [Required]
    public FortuneWheel freespinfortunewheel = null!;

    [Required]
    public SceneObject freespinbutton = null!;

    /// <summary>Shows how many of these spins are left.</summary>
    [Required]
    public Label RewardText = null!;

    public bool HasSpins => !FortuneWheel.IsFirstSpin && PreferenceManager.GetFreeSpinCount() > 0;

    public void Show(bool on)
    {
        freespinbutton.Active = on;
        RewardText.Text = PreferenceManager.GetFreeSpinCount().ToString();
    }

    public void Spin()
    {
        if (!HasSpins || freespinfortunewheel.isWheelSpinning)
            return;
        freespinfortunewheel.TurnTo(Chance.Between(1, Slots + 1), OnSpinEnd);
    }

    public void OnSpinEnd()
    {
        PreferenceManager.AddFreeSpins(-1);
        freespinfortunewheel.Award();
    }
}
