using static InLevel;

/// <summary>One booster as the popup shows it.</summary>
public class BoosterData
{
    public string name = "",
        description = "";
    public BoosterType type;
    public Picture? icon,
        smallIcon;

    /// <summary>The popup draws the boosters that it offers as if from a bag. This many copies of this one go into the bag.</summary>
    public int probability;
}

/// <summary>Once per level, the house stands still while the player is offered a few boosters, drawn from a bag.
/// He watches an ad to get one; the very first one is free.</summary>
public class BoosterPopup : Component
{
    /// <summary>The name of an unused booster in the <see cref="Till"/>.</summary>
    public const string Debt = "Booster";

    public const string Template = "Boosters/BoostersPopup";

    /// The boosters on offer are drawn from a bag. When only this many kinds are left in it, it is refilled.
    const int TooFewKinds = 3;

    /// <summary>All boosters, in the order of <see cref="BoosterType"/>.</summary>
    public BoosterData[] data = [];

    /// <summary>The cards. Each has three children: a picture, a name and a button.</summary>
    public SceneObject[] availableBoosters = [];

    /// <summary>The index of the booster that each card shows the very first time the popup opens.</summary>
    [Beside(nameof(availableBoosters))]
    public int[] tutorialBoostersIndex = [];

    /// <summary>What the buttons show the very first time the popup opens, and at all other times.</summary>
    public SceneObject?[] freeFaces = [],
        adFaces = [];

    [Required]
    public SceneObject tutorialObj = null!,
        closeBtn = null!;

    /// <summary>Asks the player before the ad for a booster begins.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    [Required]
    public Rect infoPopup = null!;

    [Required]
    public Label infoText = null!;

    [Beside(nameof(availableBoosters))]
    public float[] infoPopupPositions = [];

    /// <summary>The index of the booster that each card shows now.</summary>
    [Fresh]
    public int[] activeBoostersIndex = [];

    int clickedBoosterIndex;
    bool isClosed;

    static HUD hud => HUD.Instance!;
    static bool IsLesson => !PreferenceManager.IsBoosterTutorialShown();

    protected override void OnEnabled() => Controls.Take(this, Control.Walk);

    protected override void OnWake()
    {
        BackButtonHandler.Instance?.ChangeState(MenuStates.BOOSTERS);
        tutorialObj.Active = IsLesson;
        closeBtn.Active = !IsLesson;
        freeFaces.Switch(IsLesson);
        adFaces.Switch(!IsLesson);
        if (IsLesson)
            Constant.LogDesignEvent("BoosterPopup:TutorialStart");

        activeBoostersIndex = IsLesson ? tutorialBoostersIndex : Draw(availableBoosters.Length);
        foreach (var (slot, card) in availableBoosters.Index())
        {
            card.Active = slot < activeBoostersIndex.Length;
            if (!card.Active)
                continue;
            card.Child(0).Get<Image>()!.Picture = In(slot).icon;
            card.Child(1).Get<Label>()!.Text = In(slot).name;
        }
        Hub.neighbourController.lipSyncReference.Pause();
        HideInfoPopup();
    }

    BoosterData In(int slot) => data[activeBoostersIndex[slot]];

    // -- the bag, which is kept until the game is closed

    /// <summary>Draws several different boosters. The more copies of a booster are in the bag, the likelier it is to be drawn.
    /// Returns fewer if the bag runs out of kinds.</summary>
    public int[] Draw(int count)
    {
        if (!Constant.isGameLaunch || Constant.boostersOccurence.Count(left => left > 0) <= TooFewKinds)
        {
            Logger.Log("Booster>> Reset Called");
            Constant.boostersOccurence = [.. data.Select(booster => booster.probability)];
        }
        Constant.isGameLaunch = true;

        var bag = Constant.boostersOccurence;
        var remainingBoosters = bag.SelectMany((left, booster) => Enumerable.Repeat(booster, left)).ToList();
        List<int> drawn = [];
        while (drawn.Count < count && remainingBoosters.Count > 0)
        {
            var booster = Chance.Of(remainingBoosters);
            remainingBoosters.RemoveAll(other => other == booster);
            bag[booster]--;
            drawn.Add(booster);
        }
        return [.. drawn];
    }

    // -- the buttons

    public void OnClickInfoButton(int slot)
    {
        infoPopup.AnchoredPosition = infoPopup.AnchoredPosition with { X = infoPopupPositions[slot] };
        infoText.Text = In(slot).description;
        infoPopup.Object.Active = true;
    }

    public void HideInfoPopup() => infoPopup.Object.Active = false;

    public void OnClickEquipButton(int slot)
    {
        clickedBoosterIndex = slot;
        Constant.LogDesignEvent("BoosterPopup:BoosterSelect:" + In(slot).type);
        if (IsLesson || Constant.allLevelsUnlocked)
        {
            ActivateBooster();
            return;
        }
        adQuestion.Ask(WatchForBooster);
    }

    void WatchForBooster()
    {
        if (!Economy.IsAdReady)
            Constant.LogDesignEvent("BoosterPopup:RAdNotAvailable");
        Economy.ShowAd("BoosterPopup", ActivateBooster, OnAdShown);
    }

    public void OnAdShown() => Constant.LogDesignEvent("BoosterPopup:RAdShowCall");

    public void OnBackfillAdShown() => OnAdShown();

    public void ActivateBooster()
    {
        var chosen = In(clickedBoosterIndex);
        if (Hub.availableBooster >= 0)
            return;
        Till.Keep(Debt, chosen.type.ToString());
        Constant.LogDesignEvent("BoosterPopup:BoosterAvailable:" + chosen.type);
        hud.InitBoosterButton(chosen.type, chosen.smallIcon);
        Close();
    }

    /// <summary>The small picture of a booster, for its button.</summary>
    public static Picture? IconOf(BoosterType type) =>
        Resources.Get<SceneObject>(Template)!.Get<BoosterPopup>()!.data.First(booster => booster.type == type).smallIcon;

    public void OnClickCloseButton()
    {
        if (isClosed)
            return;
        Constant.LogDesignEvent("BoosterPopup:CloseClicked");
        UnaskedOffers.Decline(HUD.BoosterOffer);
        hud.ShowHideBoosterButton(false);
        Close();
    }

    void Close()
    {
        if (isClosed)
            return;
        isClosed = true;
        Hub.neighbourController.lipSyncReference.Resume();
        hud.CheckForBoosterTutorial();
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.BOOSTERS);
        Constant.dontShowAppOpenAd = false;
        Object.Destroy();
    }
}
