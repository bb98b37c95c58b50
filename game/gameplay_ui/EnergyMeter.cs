namespace Gloomhall_5;

/// <summary>Shows the player's energy.</summary>
public class EnergyMeter : Component
{
    /// <summary>Offers more energy, and pulses when a lesson speaks of it.</summary>
    public Button? refillBtn;

    public ScaleAnim? refillScale;
}
