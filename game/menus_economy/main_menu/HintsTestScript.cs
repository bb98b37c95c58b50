/// <summary>The developer's panel. Its buttons give away what players normally have to earn.</summary>
public class HintsTestScript : Component
{
    const int Spins = 5,
        Hints = 3;
    const float PassHours = 0.5f;

    public static HintsTestScript? Instance
    {
        get => field.IfExists();
        private set;
    }

    /// <summary>How many energy drinks each press gives.</summary>
    public int quantityToGive = 3;

    protected override void OnWake()
    {
        if (Instance != null)
            Destroy();
        else
            Instance = this;
    }

    public void Onfreespinbuttonpressed()
    {
        PreferenceManager.UpdateFreeSpinCount(Spins);
        Logger.Log("Preference vale :" + PreferenceManager.GetFreeSpinCount());
        Economy.Say($"{Spins} free spins");
    }

    public void EnergyDrinks(int unused)
    {
        Economy.Say("3 energy drinks added!");
        Economy.Wallet.AddItem(ItemName.ENERGY_DRINK, quantityToGive);
    }

    public void hints(int unused)
    {
        Economy.Say("3 free hints added!");
        PreferenceManager.FreeHintBalance += Hints;
    }

    /// <summary>How many seconds of free entry to the teaser mode are left.</summary>
    public double TeaserDuration => UnlimitedTeaserModeForSpecificTime.Instance!.SecondsLeft;

    public void teasertimebuttonpressed()
    {
        teasertime();
        Economy.Say($"The chair is free for {TeaserDuration / 60} minutes");
    }

    public void teasertime() => Giveteasermodefortime(PassHours);

    public void Giveteasermodefortime(float hours) => UnlimitedTeaserModeForSpecificTime.Instance!.GiveTeaserModeForTime(hours);
}
