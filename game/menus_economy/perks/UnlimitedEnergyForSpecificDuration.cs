/*
 * Applies the countdown inherited from TimedPerk to the player's energy. A gift adds its hours to
 * the seconds left and turns the mode on; when the countdown reaches zero, the base class turns it
 * off.
 */
using Gloomhall_5;

/// <summary>A gift that makes running cost no energy for a while.</summary>
public class UnlimitedEnergyForSpecificDuration : TimedPerk
{
    public static UnlimitedEnergyForSpecificDuration? Instance
    {
        get => field.IfExists();
        private set;
    }

    public bool isUnlimitedEnergyMode;

    public double EnergyDuration => SecondsLeft;

    protected override PerkType Perk => PerkType.UNLIMITEDENERGY;

    protected override void OnWake() => Instance = this;

    public void GiveUnlimitedEnergyForHours(float count) => Add(count);

    /// <summary>
    /// Does nothing unless the perk is running and an energy manager exists.
    /// </summary>
    public void SetMaxEnergy()
    {
        if (isUnlimitedEnergyMode && EnergyManager.Instance is { } energy)
            energy.currentEnergy = energy.maxEnergy;
    }

    protected override void Switch(bool on)
    {
        PreferenceManager.IsUnlimitedEnergyFull = isUnlimitedEnergyMode = on;
        if (EnergyManager.Instance is not { } energy)
            PreferenceManager.Player_Energy = 100;
        else if (on)
            energy.GiveUnlimitedEnergy();
        else
        {
            energy.isUnlimitedEnergyMode = false;
            energy.RefillEnergyComplete();
        }
    }

    /// <summary>This perk's time also passes while the window is minimised.</summary>
    protected override void OnPaused(bool paused)
    {
        // Only the seconds are cut here; the running countdown ends the perk. With 30 left and 50
        // away, 0 remain, and its next step calls Switch(false).
        if (!paused && isUnlimitedEnergyMode)
            SecondsLeft -= (int)Math.Clamp(Session.Away.TotalSeconds, 0, SecondsLeft);
    }
}
