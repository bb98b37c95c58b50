namespace Gloomhall_5;

/// <summary>Shows the player's energy as a row of cells.</summary>
public class EnergyMeter : Component
{
    /// <summary>At and below it the cells warn.</summary>
    const float Tired = 20;

    /// <summary>From left to right.</summary>
    public List<Image> energyBarElements = [];

    public Picture? filledSprite,
        EmptySprite,
        redSprite;

    /// <summary>Offers more energy, and pulses when a lesson speaks of it.</summary>
    public Button? refillBtn;

    public ScaleAnim? refillScale;

    protected override void OnEnabled() => Run(BindEvent());

    protected override void OnDisabled()
    {
        if (EnergyManager.Instance is { } energy)
            energy.onEnergyUpdated -= OnEnergyUpdated;
    }

    IEnumerator<Wait> BindEvent()
    {
        while (EnergyManager.Instance == null)
            yield return Wait.Seconds(0.1f);
        EnergyManager.Instance.onEnergyUpdated += OnEnergyUpdated;
        OnEnergyUpdated();
    }

    public void OnEnergyUpdated()
    {
        if (EnergyManager.Instance is not { } manager || energyBarElements.Count == 0)
            return;
        var energy = manager.currentEnergyToRead;
        var filled = (int)energy / Math.Max(1, (int)manager.maxEnergy / energyBarElements.Count);
        for (var i = 0; i < energyBarElements.Count; i++)
            energyBarElements[i].Picture =
                i >= filled ? EmptySprite
                : energy <= Tired ? redSprite
                : filledSprite;
    }
}
