using Gloomhall_5;
using static InLevel;

/// <summary>The page of hints.
/// It sells the current instruction's hints for stars, one at a time, and the item that the last hint mentions.</summary>
public partial class HintManager : Component
{
    /// How many notes fit on the page. If there are more, it scrolls.
    const int NotesInView = 3;

    /// <summary>The beginning of each hint that names a place. If the thing can be in any of several rooms,
    /// the hint is nothing but this, and the place is added when the hint is shown.</summary>
    public const string Where = "Where: ";

    /// <summary>The hints, in one group per instruction.</summary>
    public List<ContextualHints> contexualHints = [];

    [Required]
    public SceneObject hintPanel = null!,
        freeStars = null!,
        starsAnimation = null!;

    /// <summary>The slots fill from the last one, so that the newest hint is on top. The first child of each is its text.</summary>
    public List<SceneObject> hintSlots = [];

    [Required]
    public ScrollView myScrollRect = null!;

    /// <summary>The button that reveals a hint. The price is the text in the first child of the button's first child.</summary>
    [Required]
    public SceneObject revealHintBtn = null!;

    /// <summary>Used by the lessons to make two buttons pulse: the one that reveals a hint, and the one that closes the page.</summary>
    [Required]
    public ScaleAnim revealHintBtnComp = null!,
        closeBtnComp = null!;

    [Required]
    public Label totalStarsCount = null!;

    [Required]
    public AudioSource RevealHintSound = null!;

    [Fresh]
    public bool isRevealing;

    /// <summary>The hint that the page offers.</summary>
    [Fresh]
    public Hint? hintToReveal;

    /// <summary>The hint revealed last.</summary>
    public Hint? oldHint => Told.LastOrDefault();

    /// <summary>How many hints have been revealed for the instruction on the page.</summary>
    public int hintIndex => Math.Max(Revealed.ElementAtOrDefault(Constant.HintCount), Skipped);

    /// True if the player knows where the thing is that the instruction asks for. That doesn't change while the page is open.
    bool knowsWhere;

    /// <summary>Whether he has a hint for the current instruction. The first one names the place, and brings footprints with it.</summary>
    public bool HasToldTheWay => Revealed.ElementAtOrDefault(Constant.InstructionsCount) > 0;

    /// <summary>Whether the hint that brings footprints with it costs nothing, because he has it already or could get it for free.</summary>
    public bool ShowsTheWayForFree =>
        HasToldTheWay
        || contexualHints.ElementAtOrDefault(Constant.InstructionsCount)?.hints is [var first, ..] && (IsUnlimited || CouldKnow(first));

    /// How many hints for each instruction the player has revealed. He keeps them until he has won the level, however often he tries.
    List<int> Revealed => field ??= Bought.ReadList<int>();

    static SavedText Bought => Saved.RevealedHints(Constant.currentEpisode, Constant.CurrLevel);

    /// The instruction that the hints were last turned to; null before the first one, and after a catch.
    int? turnedTo;

    /// <summary>Describes places, and how to get there.</summary>
    [Required]
    public Whereabouts whereabouts = null!;

    static HUD Hud => Hub.mhud;
    static TutorialsHandler? Lessons => TutorialsHandler.instance;
    static LocalInventory Wallet => Economy.Wallet;
    static bool IsUnlimited => PreferenceManager.GetUnlimitedHintsStatus();

    SceneObject CostBadge => revealHintBtn.Child(0);

    /// <summary>Whether there is a hint left to reveal.</summary>
    public bool IsHintAvailable => GetHintToReveal() != null;

    public Hint? GetHintToReveal() => HasNoUse ? null : Hints.ElementAtOrDefault(hintIndex);

    static LevelSteps? Steps => Hub.levelSpawner.currentLevelObject.IfExists()?.Get<LevelSteps>();

    /// <summary>While the teacher is after the player, the page only says where to hide, for free.</summary>
    public static bool IsChased => Adviser.Now.Why == Reason.Chase;

    /// True if none of the instruction's hints would help the player now: he is being chased, has hidden as he was told to,
    /// or has in his bag what they lead to.
    static bool HasNoUse => IsChased || Adviser.Now is { Move: Move.StayHidden, Why: Reason.Step } || Steps is { IsInHisBag: true };

    /// The hints of the instruction on the page.
    IReadOnlyList<Hint> Hints => contexualHints.ElementAtOrDefault(Constant.HintCount)?.hints ?? [];

    public void ReplaceContextualHints(List<ContextualHints> hints) => contexualHints = hints;

    /// <summary>Does nothing, because the hints follow the instructions; kept for its callers.</summary>
    public void UpdateHint() { }

    // -- opening and closing

    public void ShowHintPanel()
    {
        Report("Gameplay:TapHintButton:EP");
        UpdateStarsCount();
        if (Lessons is not { IsTeaching: true })
            revealHintBtn.Active = true;
        LookForTheThing();
        TurnToTheInstruction();
        var isLesson = Lessons is { currentTutorial: TutorialType.HINT_TUTORIAL } && IsHintAvailable;
        freeStars.Active = !isLesson;
        if (isLesson)
            Lessons!.HintTutorialStartHandling();
        FillThePage();
        hintPanel.Active = true;
    }

    void LookForTheThing() =>
        knowsWhere = FootstepsGuideManager.instance is { IsBought: true } || !IsFlying && Wanted is { } thing && HisSight.Reaches(thing);

    /// <summary>Turns to the current instruction. If he has revealed any of its hints, they lead him again.</summary>
    void TurnToTheInstruction()
    {
        if (isRevealing || turnedTo == Constant.InstructionsCount)
            return;
        turnedTo = Constant.HintCount = Constant.InstructionsCount;
        if (HasToldTheWay)
            FootstepsGuideManager.instance?.LeadForFree();
    }

    /// <summary>Fills the page with what he should do now, which is on top, the revealed hints and what is for sale.
    /// The hints say where things are now.</summary>
    void FillThePage()
    {
        List<string> notes = [.. (HasNoUse ? [] : Told).Select(TextOf)];
        if ((IsChased || IsHelped) && Adviser.Now.Says is { } says)
            notes.Add(says);
        for (var i = 0; i < hintSlots.Count - 1; i++)
        {
            var slot = hintSlots[^(i + 1)];
            slot.Active = i < notes.Count;
            slot.Child(0).Get<Label>()!.Text = notes.ElementAtOrDefault(i) ?? "";
        }
        myScrollRect.MovesUp = myScrollRect.Inside!.Get<Arrange>()!.FitsItself = notes.Count > NotesInView;
        CheckBuyItemInstantBtnStatus();
        CheckRevealHintBtnStatus();
    }

    /// <summary>Called before something else fills the screen. Does nothing if the page isn't open.</summary>
    public void HideHintPanel()
    {
        if (!hintPanel.Active)
            return;
        Close();
        Tell();
    }

    void Close()
    {
        hintPanel.Active = false;
        ResetAllHintSlots();
        BackButtonHandler.Instance?.HintsClose();
        Stop(nameof(TeachToClose));
        // The lesson ends even if the player leaves without revealing a hint, because nothing outside the page could end that step.
        if (
            Lessons is
            { currentTutorial: TutorialType.REVEAL_HINT_TUTORIAL or TutorialType.USE_HINT_TUTORIAL or TutorialType.CLOSE_HINT_TUTORIAL }
        )
            Lessons.CompleteCurrentTutorials();
    }

    protected override void OnStart() => Every(nameof(Tell), 0, 0.1f);

    /// <summary>Keeps below the instruction what keeps him from his task, or else the revealed hints.
    /// They have to be kept up to date, because the item may still be in the air, or be carried elsewhere.</summary>
    void Tell()
    {
        // After a catch he may be somewhere else, so he is led again.
        if (Hub.neighbourController.HoldsHim)
            turnedTo = null;
        if (Hud.IsQuiet)
        {
            LookForTheThing();
            TurnToTheInstruction();
        }
        var says = IsHelped ? Adviser.Now.Says : null;
        Hud.instructionManager.ShowHint(says ?? (HasHint && !HasNoUse ? OnScreen() : ""));
    }

    bool HasHint => oldHint != null && turnedTo == Constant.InstructionsCount && !IsFlying;

    /// Whether he has a hint for this instruction, or is shown the way.
    bool IsHelped => HasHint || FootstepsGuideManager.instance?.Shows(Adviser.Now) == true;

    /// <summary>The revealed hints in one line. If they are too long for that, or if a later one names the place
    /// more exactly than the first, only the one that names the place.</summary>
    string OnScreen()
    {
        const int Longest = 96;
        var told = Told.Select(TextOf).ToList();
        var all = string.Join(". ", told);
        var place = told.FindLast(text => text.StartsWith(Where)) ?? told[0];
        return all.Length <= Longest && place == told[0] ? all : place;
    }

    // -- revealing

    public void CheckRevealHintBtnStatus()
    {
        hintToReveal = GetHintToReveal();
        revealHintBtn.Get<Button>()!.IsUsable = hintToReveal != null;
        CostBadge.Active = !IsUnlimited;
        if (hintToReveal is { } next)
            CostBadge.Child(0).Get<Label>()!.Text = CostOf(next).ToString();
        // The button is only hidden here, never shown, because a lesson may have hidden it too. It comes back when the page opens.
        else
            revealHintBtn.Active = false;
    }

    /// <summary>Returns the price in stars. The hint is free during the lesson, because the player may not have any stars yet.</summary>
    int CostOf(Hint hint) => Lessons is { currentTutorial: TutorialType.REVEAL_HINT_TUTORIAL } || CouldKnow(hint) ? 0 : hint.costToReveal;

    /// <summary>Returns whether the hint tells the player nothing new. If so, it is free.</summary>
    public bool CouldKnow(Hint hint) => hint.costToReveal == 0 || OnlySaysWhereHeIs(hint) || hint.hasIt is { Active: true };

    bool OnlySaysWhereHeIs(Hint hint) => hint.namesPlace && knowsWhere && hint.hasIt is not { Active: false };

    public void RevealHint()
    {
        if (isRevealing || hintToReveal is not { } hint)
            return;
        Report("HintPopup:HintReveal:Tap:EP");
        if (!PayFor(hint))
        {
            Report("HintPopup:HintReveal:NotEnoughStars:EP");
            StoreMenu.Instance?.ShowStoreMenu(MenuTab.NOT_ENOUGH_STARS_MENU);
            return;
        }
        isRevealing = true;
        Run(Reveal());
    }

    bool PayFor(Hint hint)
    {
        var cost = CostOf(hint);
        if (cost > 0 && PreferenceManager.FreeHintBalance > 0)
        {
            PreferenceManager.FreeHintBalance--;
            cost = 0;
        }
        if (cost == 0 || IsUnlimited)
            return true;
        if (Wallet.currentStars < cost)
            return false;
        Wallet.currentStars -= cost;
        Constant.LogResourceEvent(ResourceFlow.Sink, "Stars", cost, "HintReveal", "HintReveal");
        UpdateStarsCount();
        Economy.ReportSpent("star", cost, "HintReveal", "GamePlay");
        return true;
    }

    IEnumerator<Wait> Reveal()
    {
        while (Revealed.Count <= Constant.HintCount)
            Revealed.Add(0);
        Revealed[Constant.HintCount] = hintIndex + 1;
        Bought.WriteList(Revealed);
        yield return Wait.NextFrame;
        RevealHintSound.Play();
        starsAnimation.Active = true;
        yield return Wait.RealSeconds(0.8f);
        starsAnimation.Active = false;
        World.Find<HintBlinking>()?.ResetHintBlinking();
        Report(IsUnlimited ? "HintPopup:HintReveal:Success_Free:EP" : "HintPopup:HintReveal:Success_Stars:EP");

        FootstepsGuideManager.instance?.LeadForFree();
        if (Lessons is { currentTutorial: TutorialType.REVEAL_HINT_TUTORIAL } lessons)
        {
            lessons.GoOnTo(TutorialType.USE_HINT_TUTORIAL);
            Run(nameof(TeachToClose));
        }
        FillThePage();
        isRevealing = false;
        yield return Wait.NextFrame;
        SizeFitter();
    }

    /// <summary>Called when the level is won. If the player plays it again, its hints are for sale again.</summary>
    public static void ForgetHints() => Bought.Forget();

    IEnumerator<Wait> TeachToClose()
    {
        yield return Wait.RealSeconds(6);
        nextTut();
    }

    public void nextTut() => Lessons?.GoOnTo(TutorialType.CLOSE_HINT_TUTORIAL);

    // -- what the hints say, and their slots on the page

    /// The thing that the instruction asks for. Footprints lead to it too.
    static SceneObject? Wanted => FootstepsGuideManager.instance?.NextTarget is { IsDestroyed: false } target ? target : null;

    static bool IsFlying => Wanted?.Get<ItemCollection>() is { IsFlying: true };

    static bool IsAtAPuzzle => Hub.currentLevelBasedUI is { IsRunning: true, isTrivialLevelBasedUI: true };

    /// The revealed hints that can still help.
    IEnumerable<Hint> Told => Hints.Take(hintIndex).Skip(Skipped);

    /// A player who has the puzzle open doesn't need the hint that leads him there, so the first one says how to solve it.
    int Skipped => IsAtAPuzzle && Hints is [var place, _, ..] && OnlySaysWhereHeIs(place) ? 1 : 0;

    string TextOf(Hint hint) =>
        hint.hasIt is { Active: false } ? $"{PlaceOf(hint)}. {hint.needsFirst}"
        : hint.tool != ItemName.NONE ? $"{PlaceOf(hint)}. {Hub.inventoryManager.WhereHeHas(hint.tool)}"
        : PlaceOf(hint);

    string PlaceOf(Hint hint)
    {
        // If he has to hide, the hint names a place that he can reach before her, unless the instruction names it already.
        if (Steps is { IsToHide: true } step && Adviser.Now is { Spot: { } spot } advice)
        {
            var way = spot.way != "" ? ". " + spot.way : whereabouts.WayTo(spot.spawnPoint.Position);
            return step.IsToWait || !advice.Line.EndsWith(spot.called) ? $"Hide {spot.called}{way}" : $"{way}. Press E there"[2..];
        }
        if (!hint.namesPlace || Wanted is not { } thing)
            return hint.hint;
        // Once he has been to some of several places, only the others are named.
        if (hint.hint != Where && !hint.tellsWay && Steps?.Wanted is { } all && all.Exists(one => one.IsDone))
            return Where
                + string.Join(", ", all.Where(one => one.IsWaiting).Select(one => whereabouts.NameOf(one.thing!.Position)).Distinct());
        if (hint.hint != Where && thing.Get<ItemCollection>() is not { IsMislaid: true })
            return hint.tellsWay ? hint.hint + whereabouts.WayTo(thing.Position) : hint.hint;
        return IsFlying
            ? "It is still in the air. Watch where it lands!"
            : Where + whereabouts.NameOf(thing.Position) + whereabouts.WayTo(thing.Position);
    }

    public SceneObject? GetNextHintSlot() => hintSlots.FindLast(slot => !slot.Active);

    public void ResetAllHintSlots() => hintSlots.Switch(false);

    public void SizeFitter() => myScrollRect.At = new(0, 1);

    // -- a star for watching an ad

    public void UpdateStarsCount()
    {
        Hud.UpdateStarsText();
        totalStarsCount.Text = Wallet.currentStars.ToString();
    }

    public void GetFreeStars()
    {
        Constant.LogDesignEvent("HintPopup:FreeStar:Tap");
        if (Economy.IsAdReady)
            freeStars.Get<RadAvailableCheck>()?.CheckRadAvaile();
        else
            Constant.LogDesignEvent("HintPopup:FreeStar:rAdNotLoaded");
        Economy.ShowAd("HintPanel", RewardAfterRad, OnAdShown, OnAdNotShown);
    }

    public void RewardAfterRad()
    {
        Wallet.currentStars++;
        Constant.LogResourceEvent(ResourceFlow.Source, "Stars", 1, "RewardedVid", "RewardedVid");
        Constant.LogDesignEvent("HintPopup:FreeStar:rAdDisplayed");
        Constant.LogDesignEvent("HintPopup:FreeStar:1StarRecieved");
        Economy.Say("1 star has been awarded to you.");
        UpdateStarsCount();
        Economy.ReportEarned("star", 1, "HintPanel", "Ad");
    }

    public void OnAdShown() => Constant.LogDesignEvent("HintPopup:FreeStar:DisplayRad");

    public void OnAdNotShown() => Constant.LogDesignEvent("HintPopup:FreeStar:rAdLoad");

    public void OnBackfillAdShown() => Constant.LogDesignEvent("HintPopup:FreeStar:DisplayBackfillRad");

    public void OnBackfillAdNotShown() => Constant.LogDesignEvent("HintPopup:FreeStar:rAdBackfillLoad");

    /// <summary>Reports an event. Levels 2 to 5 of the first episode report events only when they are played as lessons.</summary>
    void Report(string what, string beforeLevel = ":Level")
    {
        var isLesson = Hub.levelSpawner.currentLevelPlayedIsTutorial;
        if (!isLesson && Constant.currentEpisode == 1 && Constant.CurrLevel is >= 2 and <= 5)
            return;
        Constant.LogDesignEvent(
            $"{what}{Constant.currentEpisode}{beforeLevel}{Constant.CurrLevel}{(isLesson ? "Tutorial_Hint" : "_Hint")}{hintIndex}"
        );
    }
}
