/*
 * InitButton creates the booster for the chosen type and keeps it in `listener`; without one, a
 * press does nothing. A press runs ApplyBooster, which starts the booster, reports it to the Till
 * as used and greys the button out. While the booster tutorial hasn't been shown, it also sets a
 * timer that offers the same booster again through MakeBtnInteractable.
 */
using static InLevel;

/// <summary>The button that uses the booster chosen for this level. It can be pressed only once,
/// except with the player's very first booster, which he can use again after a while.</summary>
public class BoosterButtonHandler : Component
{
    const float SecondsUntilAgain = 20;

    static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    // csharpier-ignore
    static readonly Dictionary<BoosterType, (Func<Booster> Make, string? Toast)> boosters = new()
    {
        [BoosterType.LaughingGasBooster]         = (() => new LaughingGasBooster(),         "Laughing Potion Booster is activated."),
        [BoosterType.SneezingGasBooster]         = (() => new SneezingGasBooster(),         "Sneezing Potion Booster is activated."),
        [BoosterType.DancingGasBooster]          = (() => new DancingGasBooster(),          "Dancing Potion Booster is activated."),
        [BoosterType.WednesdayDancingGasBooster] = (() => new WednesdayDancingGasBooster(), "Wednesday Dancing Potion Booster is activated."),
        [BoosterType.IceBucketBooster]           = (() => new IceBucketBooster(),           null),
    };

    [Required]
    public Image icon = null!;

    [Required]
    public Button btn = null!;

    /// <summary>Glitters while the button can be used.</summary>
    [Required]
    public SceneObject shiny = null!;

    [Fresh]
    public BoosterType type = BoosterType.none;

    [Fresh]
    public Booster? listener;

    public void InitButton(BoosterType chosen, Picture? picture)
    {
        type = chosen;
        icon.Picture = picture;
        // `none` has no entry in the table, so `listener` stays null and ApplyBooster returns at
        // once.
        if (boosters.TryGetValue(type, out var booster))
            listener = Object.Add(booster.Make());
    }

    public void ApplyBooster()
    {
        if (listener == null || !btn.IsUsable)
            return;
        // Must come before anything is spent: returning here leaves the button usable and the
        // booster still owed in the Till.
        if (!listener.CanHelp)
        {
            Economy.Say("She isn't here. Save it for her!");
            return;
        }
        if (Constant.isCatInHand)
            Hub.neighbourController.StopContinuousChase();
        Hub.mhud.ClosePanels();
        Constant.LogDesignEvent("BoosterPopup:BoosterActive:" + type);
        // The ice bucket's text is null, so it starts without a toast.
        if (boosters[type].Toast is { } toast)
            Toast.current?.Show(toast, 1);
        EnableBooster();
        Till.Used(BoosterPopup.Debt);
        Offer(false);
        // Asked before the tutorial is completed below, so that the first booster still gets its
        // second use.
        if (!PreferenceManager.IsBoosterTutorialShown())
            Later(nameof(MakeBtnInteractable), SecondsUntilAgain);
        Hub.mhud.BoosterTutorialComplete();
        // BoosterPopup.ActivateBooster refuses a new booster while this is 0 or more, so -1 marks
        // the place as free.
        Hub.availableBooster = -1;
    }

    public void MakeBtnInteractable() => Offer(true);

    void Offer(bool on)
    {
        btn.IsUsable = shiny.Active = on;
        icon.Color = on ? Color.White : grey;
    }

    public void EnableBooster() => listener?.EnableBooster();

    public void DisableBooster() => listener?.DisableBooster();
}
