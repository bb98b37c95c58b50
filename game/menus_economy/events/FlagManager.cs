using static InLevel;

/// <summary>Runs a match of the capture-the-flag game: counts the flags that the player carries and brings home,
/// and awards badges, score and tickets at the end.</summary>
public class FlagManager : Component
{
    const int PointsEach = 5;

    /// <summary>The name of the local scoreboard that keeps the best match.</summary>
    public const string Board = "flag hunt";

    // csharpier-ignore
    static readonly (BadgeType Badge, int Tickets, Func<FlagManager, bool> IsEarned)[] badges =
    [
        (BadgeType.FlagCapturer,   15, _ => PreferenceManager.getNoOfFlags() >= Constant.FlagCapturer),
        (BadgeType.GadgetChampion, 15, _ => PreferenceManager.getNoOfTotalPowerUpsUsed() >= Constant.GadgetChamp),
        (BadgeType.Speedster,      21, _ => PreferenceManager.getNoOfSprintAbilityUsed() >= 15),
        (BadgeType.FlagVeteran,    24, match => match.placedFlags >= Constant.FlagVeteran),
        (BadgeType.Collector,      18, _ => PreferenceManager.HasUsedAllPowerUps()),
        (BadgeType.SilentShadow,   30, _ => PreferenceManager.GetAllFlagsCaptureNoCaught()),
        (BadgeType.PerfectRun,     36, match => match is { placedFlags: >= 5, noOfDetections: 0 } && !Constant.usedAnyPowerUp),
        (BadgeType.ComebackKid,    18, match => match is { placedFlags: >= 1, noOfDetections: >= 1 }),
    ];

    /// <summary>Flags in the player's hands, flags brought home, and how many times the teacher has caught him.</summary>
    [Fresh]
    public int capturedFlags,
        placedFlags,
        noOfDetections;

    [Fresh]
    public int totalMatchScores;

    [Fresh]
    public bool badgeUnlocked;

    /// <summary>All flags of this match, including those that he has taken.</summary>
    [Fresh]
    public List<Gloomhall_5.ItemCollection> currentFlags = [];

    /// <summary>The flags that stand at the base, hidden until he brings one.</summary>
    public List<SceneObject> dummySpawnPoints = [];

    /// <summary>Shows where the flags are, through the walls.</summary>
    [Required]
    public SceneObject highlightEffect = null!;

    [Required]
    public AudioClip securedSound = null!;

    bool isOver;

    static HUD Hud => Hub.mhud;
    static LevelData Level => Hub.levelSpawner.currentLevelObject!;

    /// <summary>Whether a badge can be earned. Only badges with a rule have a place in the collection.</summary>
    public static bool CanEarn(BadgeType badge) => badges.Any(rule => rule.Badge == badge);

    // -- the match

    /// <summary>Called when he has chosen his power-ups. The clock starts when the opening shot of the teacher is over.</summary>
    public void StartMatch()
    {
        if (currentFlags.Count > 0)
            return;
        Saved.HuntsPlayed.Add(1);
        currentFlags = Level.Object.AllInChildren<Gloomhall_5.ItemCollection>(activeOnly: true);
        Hud.powerupSelectionPanelCanvas.Switch(false);
        BackButtonHandler.Instance?.ChangeState(MenuStates.GAMEPLAY);
        Hub.eventsPowerUps!.GetVFX();
        Hub.eventsPowerUps.SetupGameplayButtons();
        Hub.eventsPowerUps.UseAutoPowerUps();
        Hub.EnableDameVorla();
        Hub.onLevelStarted();
        Hub.assistant.Run(Hub.assistant.CheckCinematicSkipButtonStatus(Level.skipCinematicWaitTime));
        ShowCounts();
    }

    public void CountFlags()
    {
        capturedFlags++;
        ShowCounts();
    }

    public void HandleAnyFlagGrabbed() => Hud.FlagOnUi!.Enabled = true;

    /// <summary>Called while the player is at the base. Secures all the flags that he is carrying.</summary>
    public void ConfirmPickedFlags()
    {
        if (capturedFlags == 0 || isOver)
            return;
        foreach (var flag in dummySpawnPoints.Skip(placedFlags).Take(capturedFlags))
            Run(MoveDummyFlag(flag, flag.Position, 0.5f));
        Saved.Flags.Add(capturedFlags);
        placedFlags += capturedFlags;
        capturedFlags = 0;
        FlagCompleteOnUI();
        ShowCounts();
        if (placedFlags < currentFlags.Count)
            return;

        // That was the last flag. The hunt ends as soon as the flag has flown to its place.
        if (noOfDetections == 0)
            PreferenceManager.SetAllFlagsCaptureNoCaught();
        Hub.levelTimer!.StopTimer();
        End();
        Later(nameof(ShowPages), 1.5f);
    }

    /// <summary>Flies a flag from the player to its place at the base, while he stands and watches.
    /// The flag starts tiny and grows on the way, because it may fly past his eyes.</summary>
    public IEnumerator<Wait> MoveDummyFlag(SceneObject flag, Vector3 target, float duration)
    {
        Controls.Take(this, Control.Walk);
        yield return Wait.Seconds(0.1f);
        var (start, size) = (Player.Position + Vector3.UnitY * 0.4f, flag.LocalScale);
        flag.Active = true;
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.Delta)
        {
            var t = elapsed / duration;
            flag.Position = Vector3.Lerp(start, target, Eases.Smooth(t));
            flag.LocalScale = size * t;
            yield return Wait.NextFrame;
        }
        flag.Position = target;
        flag.LocalScale = size;
        Hub.FlagPlacerConfetti.Switch(true);
        yield return Wait.Seconds(1);
        Hub.FlagPlacerConfetti.Switch(false);
        Controls.GiveBack(this);
    }

    public void FlagCompleteOnUI()
    {
        Sound.Play(securedSound);
        Hud.particleImageFlag.Switch(true);
        Player.itemsHolder.GetRandomFlag();
        Player.playerModelController.SingleHandHolding(false);
        Hub.inventoryManager.NullifyCurrentItem();
        Hub.inventoryManager.isFlagPicked = false;
        Hud.FlagOnUi!.MoveToOriginalTransform();
        Hud.FlagOnUi.Enabled = false;
    }

    void ShowCounts()
    {
        Hud.noOfFlagsPlaced!.Text = $"{placedFlags} / {currentFlags.Count}";
        Hud.noOfFlagsCarried!.Text = $"Carrying {capturedFlags}";
        Hud.noOfFlagsCarried.Object.Parent!.Active = capturedFlags > 0;
        var step = capturedFlags > 0 ? 1 : 0;
        if (Hud.instructionManager.instructionsText.Text != Level.Instructions[step])
            Hud.instructionManager.ShowTextAtInstruction(Level.Instructions[step]);
    }

    // -- the end of the match

    /// <summary>Ends the match because the teacher has caught the player.
    /// He loses the flags that he is carrying, and keeps those that he has brought home.</summary>
    /// <param name="delay">Seconds until the results are shown.</param>
    /// <returns>False if he has brought no flag home; the hunt is lost then.</returns>
    public bool EndCaught(float delay)
    {
        if (placedFlags == 0 || isOver)
            return false;
        noOfDetections++;
        End();
        Later(nameof(ShowPages), delay);
        return true;
    }

    /// <summary>Called when the time is up.</summary>
    public void CheckProgress()
    {
        if (isOver)
            return;
        End();
        ShowPages();
    }

    /// <summary>Gives the player everything he has won at once, because he could leave before he has seen the pages.</summary>
    void End()
    {
        isOver = true;
        Hud.KeepWin();
        LevelTimerCompleteProgress();
    }

    /// <summary>Shows new badges first; the last of them leads to the results.</summary>
    void ShowPages()
    {
        Hud.DisableControls();
        BadgeManager.Instance!.badgePopupPrefab.ShowNext();
    }

    public void LevelTimerCompleteProgress()
    {
        foreach (var (badge, tickets, isEarned) in badges)
            if (isEarned(this))
                badgeUnlocked |= BadgeManager.Instance!.TryUnlock(badge, tickets);
        Constant.IS_EVENTS_BASED_LEVEL_COMPLETE = true;
        Scoreboard.Report(Board, SubmitFlagMatchScore(placedFlags, Constant.totalGadgetsUsed, noOfDetections));
    }

    public int SubmitFlagMatchScore(int flags, int gadgets, int detections)
    {
        Constant.BestScores = totalMatchScores = (flags + gadgets - detections) * PointsEach;
        Constant.teacherDetectionScore = detections;
        Constant.totalSecuredFlags = placedFlags;
        if (totalMatchScores > 50)
            SaveRewardTickets(10, 15);
        else if (totalMatchScores > 30)
            SaveRewardTickets(5, 10);
        else
            SaveRewardTickets(1, 5);
        capturedFlags = 0;
        return Math.Max(0, totalMatchScores);
    }

    /// <summary>Saves the tickets for the score. Those for new badges have already been saved, but the results show the total.</summary>
    public static void SaveRewardTickets(int low, int high)
    {
        var tickets = Chance.Between(low, high + 1);
        Constant.RewardTickets = tickets + Constant.badgeTicketReward;
        PreferenceManager.AddTickets(tickets);
    }
}
