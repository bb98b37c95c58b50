/// <summary>Lets the player use the spins from his daily gifts, once he has used the wheel's own free spin.</summary>
public class FreeSpinReward : Component
{
    /// <summary>How many of the slots, counted from the first, can win with these spins.</summary>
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
