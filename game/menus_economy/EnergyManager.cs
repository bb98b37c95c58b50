/*
 * Holds the player's energy while a scene runs. OnWake loads it; after that, AddToEnergy clamps
 * each gain or loss and hands the sum to the currentEnergy setter. The setter saves the value
 * before it raises onEnergyUpdated, so listeners already read the new one. CheckForTutorial works
 * apart from this and only schedules the lesson.
 */
namespace Gloomhall_5;

/// <summary>The player's energy, 0 to 100. It is saved with every change.</summary>
public class EnergyManager : Component
{
    public static EnergyManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    public event BasicCallBack? onEnergyUpdated;

    public bool isUnlimitedEnergyMode;
    public float maxEnergy = 100,
        lowEnergyThreshold = 30,
        energyRefillThreshold = 70;

    /// <summary>Shown when the player is tired for the first time.</summary>
    public SceneObject? tutorial;

    [Fresh]
    public float currentEnergyToRead;

    /// <summary>Seconds until the next point comes back, in two digits.</summary>
    [Fresh]
    public string currentTime = "";

    /// <summary>
    /// Both limits are exclusive: with the default thresholds, exactly 30 isn't low, and at exactly
    /// 70 CanRefillEnergy is already false.
    /// </summary>
    public bool IsLowEnergy => currentEnergyToRead < lowEnergyThreshold;

    /// <summary>Tired enough that a drink is not wasted.</summary>
    public bool CanRefillEnergy => currentEnergyToRead < energyRefillThreshold;

    public float currentEnergy
    {
        get => currentEnergyToRead;
        set
        {
            // While the booster is active, whatever is assigned becomes 100, so even a loss leaves
            // the energy full.
            currentEnergyToRead = Constant.isUnlimitedEnergyBoosterActive ? 100 : value;
            PreferenceManager.Player_Energy = currentEnergyToRead;
            onEnergyUpdated?.Invoke();
        }
    }

    protected override void OnWake()
    {
        Instance = this;
        isUnlimitedEnergyMode = PreferenceManager.IsUnlimitedEnergyFull;
        // Sets the field directly, so loading neither saves nor raises onEnergyUpdated; a display
        // has to read the starting value itself.
        currentEnergyToRead = isUnlimitedEnergyMode ? maxEnergy : PreferenceManager.Player_Energy;
    }

    /// <summary>
    /// With a maxEnergy of 100, 90 + 20 gives 100, and 5 - 10 gives 0.
    /// </summary>
    public void AddToEnergy(float offset) => currentEnergy = Math.Clamp(currentEnergyToRead + offset, 0, maxEnergy);

    public void ConsumeEnergy(float consumptionValue)
    {
        if (!isUnlimitedEnergyMode && currentEnergyToRead > 0)
            AddToEnergy(-consumptionValue);
    }

    public void RefillEnergyByDrink(bool consumeFromStock)
    {
        if (GameManager.Instance?.mhud?.EnergyCanFlyAnimation is { } can && can.Exists())
            can.Active = false;
        if (consumeFromStock && InventoryList.instance?.localInventory is { } stock)
            stock.SaveItem(ItemName.ENERGY_DRINK, stock.GetItemCount(ItemName.ENERGY_DRINK) - 1);
        AddToEnergy(Constant.Items.energyDrinkReplinish);
    }

    public void CheckForTutorial()
    {
        if (!PreferenceManager.IsEnergyTutorialPlayed && !isUnlimitedEnergyMode)
            Later(nameof(ShowTutorial), 1);
    }

    public void ShowTutorial()
    {
        if (tutorial.Exists())
            tutorial.Active = true;
    }
}
