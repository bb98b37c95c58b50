using static InLevel;

/// A level's booster: offered once, brewed while its button shows how far it is, and explained the first time.
public partial class HUD
{
    /// <summary>The booster offer's name in <see cref="UnaskedOffers"/>.</summary>
    public const string BoosterOffer = "booster";

    /// Seconds that a booster takes to brew.
    const float Brewing = 12;

    [Required]
    public BoosterButtonHandler boosterBtn = null!;

    /// <summary>Takes the place of <see cref="boosterBtn"/> while the booster brews.</summary>
    [Required]
    public SceneObject boosterLoadingBtn = null!;

    [Required]
    public SceneObject boosterTutorialObj = null!;

    Routine? routineTut;

    /// <summary>Offers a booster, or hands over the one that he didn't get round to using in an earlier try or level.
    /// There are no boosters in flag hunts, online matches, the first levels, or the level that explains stars.</summary>
    public void ShowBoosterPopup()
    {
        if (!IsSingleGame || Constant.isEventsBasedGame || Constant.currentEpisode == 1 && Constant.CurrLevel is < 3 or 6)
            return;
        if (Till.Owes<BoosterType>(BoosterPopup.Debt) is { } owed)
        {
            if (Hub.availableBooster < 0)
                HandOverBooster(owed);
            return;
        }
        if (Constant.boosterShownInLevel)
            return;
        Constant.boosterShownInLevel = true;
        Run(OfferBoosters());
    }

    IEnumerator<Wait> OfferBoosters()
    {
        // Waits at least a frame, because the code that has just shown the HUD's buttons may be about to hide them again.
        do yield return Wait.NextFrame;
        while (!IsQuiet);

        // Offered only when a level has just begun or a film has just ended, so that it never interrupts play.
        if (!UnaskedOffers.MayCome(BoosterOffer))
            yield break;
        var isLearnt = PreferenceManager.IsBoosterTutorialShown();
        if (isLearnt && !IsAdReady && !Constant.allLevelsUnlocked)
        {
            mediationHandler?.LoaddAllRad();
            ShowHideBoosterButton(false);
            yield break;
        }
        if (isLearnt && IsAdReady)
            Economy.ReportAdOffered("BoosterPopup");
        if (!UnaskedOffers.Begin(BoosterOffer))
            yield break;
        Constant.LogDesignEvent("BoosterPopup:Show");
        Resources.Clone(BoosterPopup.Template);
    }

    public void Load() => Later(nameof(LoadAdwithTime), 4);

    // -- the button

    void HandOverBooster(BoosterType type)
    {
        InitBoosterButton(type, BoosterPopup.IconOf(type), isBrewed: true);
        CheckForBoosterTutorial();
    }

    public void InitBoosterButton(BoosterType type, Picture? icon, bool isBrewed = false)
    {
        Hub.availableBooster = (int)type;
        isBrewed |= !PreferenceManager.IsBoosterTutorialShown();
        boosterBtn.InitButton(type, icon);
        boosterLoadingBtn.Switch(!isBrewed);
        ShowHideBoosterButton(false);
        Run(ShowBoosterBtnAfterLoading(isBrewed ? 0.1f : Brewing));
    }

    public IEnumerator<Wait> ShowBoosterBtnAfterLoading(float delay)
    {
        yield return Wait.Seconds(delay);
        boosterLoadingBtn.Switch(false);
        ShowHideBoosterButton(true);
    }

    public void ShowHideBoosterButton(bool show) => boosterBtn.Object.Switch(show);

    public void DisableBooster()
    {
        Logger.Log("Booster Disabled");
        boosterBtn.DisableBooster();
    }

    // -- the lesson

    public void CheckForBoosterTutorial() => routineTut = Run(BoosterTutorial());

    public IEnumerator<Wait> BoosterTutorial()
    {
        if (Constant.currentEpisode == 1 && Constant.CurrLevel <= 2 || PreferenceManager.IsBoosterTutorialShown())
            yield break;
        yield return Wait.Seconds(2);
        while (!IsQuiet || !boosterBtn.Object.ActiveInScene)
            yield return Wait.NextFrame;
        boosterTutorialObj.Switch(true);
    }

    public void BoosterTutorialComplete()
    {
        if (PreferenceManager.IsBoosterTutorialShown())
            return;
        Stop(routineTut);
        PreferenceManager.BoosterTutorialShown();
        boosterTutorialObj.Switch(false);
        FootstepsGuideManager.instance?.footstepsTutorialEnabler_?.CallStartMethod();
        Constant.LogDesignEvent("BoosterPopup:TutorialComplete");
    }
}
