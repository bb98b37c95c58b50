using static InLevel;

namespace Gloomhall_5;

/// <summary>The player's energy, from 0 to 100. Moving costs energy; time and drinks restore it. Every change is saved.</summary>
public class EnergyManager : Component
{
    /// Points that come back in each minute while the game is closed or minimised. In a level it goes faster.
    const float PerMinuteAway = 1;

    public static EnergyManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public event BasicCallBack? onEnergyUpdated;

    /// <summary>What last changed the energy, as a text for the player. It must be set before the energy changes,
    /// because the screen announces both together.</summary>
    public string cause = "";

    public bool isUnlimitedEnergyMode;
    public float maxEnergy = 100,
        lowEnergyThreshold = 30,
        energyRefillThreshold = 70;

    /// <summary>During play, `refillRate` points come back every `durationForRefill` minutes.</summary>
    public float refillRate = 1,
        durationForRefill = 1;

    /// <summary>Seconds until the player gets some energy back, counted down to "00".</summary>
    [Fresh]
    public string currentTime = "";

    /// <summary>Shown when the player is tired for the first time.</summary>
    public SceneObject? tutorial;

    [Fresh]
    public bool isCurrentPause,
        isReady;

    /// <summary>For testing: starts with the two values below in place of the saved ones.</summary>
    public bool TestEnergy;

    public float EnergyValue;
    public bool unlimitedEnergy;

    [Fresh]
    public float currentEnergyToRead;

    public bool IsLowEnergy => currentEnergyToRead < lowEnergyThreshold;

    /// <summary>Whether the player is tired enough for a drink not to be wasted.</summary>
    public bool CanRefillEnergy => currentEnergyToRead < energyRefillThreshold;

    /// <summary>How long the player has to stay away until he is fully rested.</summary>
    public float RemainingTimeInSecondsForEnergyFilling => (100 - currentEnergyToRead) / PerMinuteAway * 60;

    public float currentEnergy
    {
        get => currentEnergyToRead;
        set
        {
            currentEnergyToRead = Constant.isUnlimitedEnergyBoosterActive ? 100 : value;
            PreferenceManager.Player_Energy = currentEnergyToRead;
            onEnergyUpdated?.Invoke();
        }
    }

    static string Now => Constant.ConvertDateTimeToString(Time.Today);

    protected override void OnWake()
    {
        Instance = this;
        if (TestEnergy)
            PreferenceManager.IsUnlimitedEnergyFull = unlimitedEnergy;
        isUnlimitedEnergyMode = PreferenceManager.IsUnlimitedEnergyFull;
        currentEnergy =
            isUnlimitedEnergyMode ? maxEnergy
            : TestEnergy ? EnergyValue
            : PreferenceManager.Player_Energy;
        CreditTimeAway();
        PreferenceManager.Last_Game_Open_Time = Now;
        Run(Refill());
        isReady = true;
    }

    protected override void OnPaused(bool paused)
    {
        if (!paused)
        {
            // Gives the player the energy for his absence at once: the next refill resets the time from which the absence is counted.
            CreditTimeAway();
            return;
        }
        PreferenceManager.Last_Game_Close_Time = Now;
        isCurrentPause = true;
    }

    // -- spending and drinking

    public void AddToEnergy(float offset)
    {
        if (offset > 0)
            cause = "Refreshed";
        Change(offset);
    }

    void Change(float offset) => currentEnergy = Math.Clamp(currentEnergyToRead + offset, 0, maxEnergy);

    public void ConsumeEnergy(float consumptionValue)
    {
        if (!isUnlimitedEnergyMode && currentEnergyToRead > 0)
            Change(-consumptionValue);
    }

    public void ConsumeEnergyByPercentage(float percentageValue) => ConsumeEnergy(percentageValue / 100 * currentEnergyToRead);

    public void RefillEnergyByDrink(bool consumeFromStock)
    {
        Hub.mhud.EnergyCanFlyAnimation.Active = false;
        if (consumeFromStock)
            InventoryList.instance?.localInventory.AddItem(ItemName.ENERGY_DRINK, -1);
        // The meter fills cell by cell, so it must not hear of the whole drink at once.
        var meter = Hub.mhud.hudEnergyMeter;
        meter.ReleaseEvent();
        cause = "Fizzy pop";
        // The energy lesson leaves the player almost no energy, so a drink restores all of it until the lesson is over.
        Change(PreferenceManager.IsEnergyTutorialPlayed ? Constant.Items.energyDrinkReplinish : maxEnergy);
        Run(meter.FillEnergyBarProcedurally());
    }

    /// <summary>Tires the player all at once, but empties the cells of the meter one by one.</summary>
    public void WearOut(float left, string by)
    {
        var meter = Hub.mhud.hudEnergyMeter;
        meter.ReleaseEvent();
        cause = by;
        currentEnergy = left;
        Run(meter.EmptyEnergyBarProcedurally());
    }

    public void RefillEnergyComplete() => currentEnergy = 100;

    public void GiveUnlimitedEnergy()
    {
        PreferenceManager.IsUnlimitedEnergyFull = isUnlimitedEnergyMode = true;
        currentEnergy = maxEnergy;
        GameManager.Instance?.levelSpawner.ToggleEnergyDrinks(false);
    }

    // -- time

    public void CheckEnergy() => Logger.Log("Remaining Duration: " + RemainingTimeInSecondsForEnergyFilling);

    /// <summary>Adds the energy that has come back while the player was away.
    /// Each minute counts once, and a clock that was set back takes nothing away.</summary>
    void CreditTimeAway()
    {
        if (PreferenceManager.Last_Game_Close_Time == "")
            return;
        var away = Time.Today - Constant.ConverStringToDateTime(PreferenceManager.Last_Game_Close_Time);
        AddToEnergy(PerMinuteAway * (float)Math.Max(0, away.TotalMinutes));
        PreferenceManager.Last_Game_Close_Time = Now;
    }

    IEnumerator<Wait> Refill()
    {
        while (true)
        {
            for (var left = (int)(durationForRefill * 60); left >= 0; left--)
            {
                yield return Wait.Seconds(1);
                currentTime = left.ToString("00");
            }
            cause = "Rested";
            Change(refillRate);
            // Otherwise the next scene would take the time just rewarded for time away from the game, and reward it again.
            PreferenceManager.Last_Game_Close_Time = Now;
            Logger.Log("Refill");
        }
    }

    // -- the lesson

    public void CheckForTutorial()
    {
        if (!PreferenceManager.IsEnergyTutorialPlayed && !isUnlimitedEnergyMode)
            Later(nameof(ShowTutorial), 1);
    }

    public void ShowTutorial() => tutorial.Switch(true);
}
