namespace Gloomhall_5;

/// <summary>The player's energy, 0 to 100.</summary>
public class EnergyManager : Component
{
    public static EnergyManager? Instance { get => field.IfExists(); private set; }

    public bool isUnlimitedEnergyMode;

    protected override void OnWake()
    {
        Instance = this;
        isUnlimitedEnergyMode = PreferenceManager.IsUnlimitedEnergyFull;
    }
}
