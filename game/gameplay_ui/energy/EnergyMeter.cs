namespace Gloomhall_5;

/// <summary>Shows the player's energy as a row of cells, with the drinks he owns and the time until the next point comes back.</summary>
public class EnergyMeter : Component
{
    /// <summary>At `Tired` and below, the cells turn red; from `NearlyFull` on, the time until the next point is hidden.</summary>
    const float Tired = 20,
        NearlyFull = 95;

    /// <summary>The cells, from left to right.</summary>
    public List<Image> energyBarElements = [];

    [Required]
    public Picture filledSprite = null!,
        EmptySprite = null!,
        redSprite = null!;

    /// <summary>This icon drains as the energy falls towards the low threshold. Below the threshold, it shows `lowState`.</summary>
    [Required]
    public Image energyBarIcon = null!;

    [Required]
    public Picture filledState = null!,
        lowState = null!;

    [Required]
    public Animator energyBarAnim = null!;

    /// <summary>Opens the store's energy tab, and pulses when a lesson mentions this button.</summary>
    public Button? refillBtn;

    public ScaleAnim? refillScale;

    /// <summary>Offers energy for watching an ad.</summary>
    [Required]
    public SceneObject RefillEnergyBtn = null!;

    [Required]
    public Label durationTime = null!;

    public Label? energyCanCount;

    [Required]
    public SceneObject infiniteSymbol = null!;

    /// <summary>Seconds between one cell and the next as a drink fills the
    /// meter, and between updates of the clock and the drink count.</summary>
    public float energyBarFillingStep = 0.1f,
        waitTime = 1;

    /// <summary>True while the meter isn't following changes in the player's energy.</summary>
    [Fresh]
    public bool isEventReleased;

    protected static EnergyManager? Energy => EnergyManager.Instance;

    protected override void OnEnabled()
    {
        refillScale = refillBtn?.Get<ScaleAnim>();
        Run(Init());
    }

    protected override void OnDisabled() => ReleaseEvent();

    public IEnumerator<Wait> Init()
    {
        while (Energy == null)
            yield return Wait.RealSeconds(0.1f);
        Run(UpdateMeter());
    }

    public IEnumerator<Wait> UpdateMeter()
    {
        OnEnergyUpdated();
        BindEvent();
        while (Energy is { } energy)
        {
            Refresh(energy);
            yield return Wait.RealSeconds(waitTime);
        }
    }

    public void BindEvent()
    {
        ReleaseEvent();
        Energy?.onEnergyUpdated += OnEnergyUpdated;
        isEventReleased = false;
    }

    public void ReleaseEvent()
    {
        Energy?.onEnergyUpdated -= OnEnergyUpdated;
        isEventReleased = true;
    }

    // -- the cells

    public void OnEnergyUpdated()
    {
        if (Energy is not { } energy)
            return;
        if (IsUnlimited(energy))
            ChangeForUnlimiteedEnergy();
        else if (infiniteSymbol.Active)
            ShowLimits(true);
        var filled = FilledCells(energy);
        var look = energy.currentEnergyToRead <= Tired ? redSprite : filledSprite;
        for (var i = 0; i < energyBarElements.Count; i++)
            energyBarElements[i].Picture = i < filled ? look : EmptySprite;
    }

    int FilledCells(EnergyManager energy) =>
        (int)energy.currentEnergyToRead / Math.Max(1, (int)energy.maxEnergy / Math.Max(1, energyBarElements.Count));

    /// <summary>Fills the cells one by one after a drink.</summary>
    public IEnumerator<Wait> FillEnergyBarProcedurally()
    {
        var filled = Energy is { } energy ? FilledCells(energy) : 0;
        for (var i = 0; i < energyBarElements.Count; i++)
        {
            var cell = energyBarElements[i];
            if (i >= filled)
                cell.Picture = EmptySprite;
            else if (cell.Picture != filledSprite)
            {
                cell.Picture = filledSprite;
                cell.Object.LocalScale = new(1.5f);
                Tween.Scale(cell.Object, Vector3.One, new() { Time = 0.4f, RealTime = true });
                yield return Wait.RealSeconds(energyBarFillingStep);
            }
        }
        if (isEventReleased)
            BindEvent();
    }

    public IEnumerator<Wait> EmptyEnergyBarProcedurally()
    {
        var filled = Energy is { } energy ? FilledCells(energy) : 0;
        for (var i = energyBarElements.Count - 1; i >= filled; i--)
        {
            if (energyBarElements[i].Picture == EmptySprite)
                continue;
            energyBarElements[i].Picture = EmptySprite;
            yield return Wait.RealSeconds(2 * energyBarFillingStep);
        }
        if (isEventReleased)
            BindEvent();
        OnEnergyUpdated();
    }

    // -- everything on the meter except its cells

    static bool IsUnlimited(EnergyManager energy) => energy.isUnlimitedEnergyMode || Constant.isUnlimitedEnergyBoosterActive;

    public void ChangeForUnlimiteedEnergy()
    {
        durationTime.Object.Switch(false);
        ShowLimits(false);
    }

    void ShowLimits(bool on)
    {
        infiniteSymbol.Active = !on;
        refillBtn?.Object.Switch(on);
        energyCanCount?.Object.Parent.Switch(on);
    }

    void Refresh(EnergyManager energy)
    {
        var now = energy.currentEnergyToRead;
        energyCanCount?.Text = (InventoryList.instance?.localInventory.GetItemCount(ItemName.ENERGY_DRINK) ?? 0).ToString();
        durationTime.Object.Active = now < NearlyFull && !IsUnlimited(energy);
        if (int.TryParse(energy.currentTime, out var seconds))
            durationTime.Text = seconds >= 60 ? "01 : 00" : "00 : " + energy.currentTime;
        if (!MayOfferAd(upTo: Tired))
            RefillEnergyBtn.Active = false;

        energyBarIcon.Picture = energy.IsLowEnergy ? lowState : filledState;
        if (!energy.IsLowEnergy)
            energyBarIcon.FillAmount = (now - energy.lowEnergyThreshold) / (energy.maxEnergy - energy.lowEnergyThreshold);
        energyBarAnim.Set("EnergyAnimate", energy.IsLowEnergy);
        energyBarAnim.Speed = now <= energy.lowEnergyThreshold / 2 ? 2 : 1;
    }

    protected static bool MayOfferAd(float upTo) =>
        Energy is { currentEnergyToRead: > 0 and var now }
        && now <= upTo
        && PreferenceManager.IsEnergyTutorialPlayed
        && MediationHandler.Instance?.IsAnyRadAvaiable() == true;
}
