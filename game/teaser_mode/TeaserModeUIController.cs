using static Constant;

/// <summary>A visit to the teacher's room: her greeting, her nagging when the player does nothing, and the ways to leave.</summary>
public partial class TeaserModeUIController : Component, IPausesForAd
{
    const int YawnsAt = 10,
        KnocksAfter = 18,
        KnockLine = 3;
    const float VisitSeconds = 60;

    /// <summary>True while a prop or a long reaction plays. The bar, taps and her nagging all wait until it has ended.</summary>
    public static bool isItemApplying;

    /// <summary>Seconds since she was last touched. A prop sets this below 0, so that she doesn't yawn in the middle of a prank.</summary>
    public static int timeForCheckNoInput;

    [Required]
    public TeaserInventoryManager teaserInventoryManager = null!;

    [Required]
    public TeaserAnimationController teaserAnimationController = null!;

    [Required]
    public FortuneWheel fortuneWheel = null!;

    /// <summary>Her yawns, followed by what she says when she knocks on the screen.</summary>
    public AudioClip[] yawnDialogues = [];

    [Required]
    public AudioClip newVisitor = null!,
        backagain = null!,
        timeIsOver = null!;

    [Required]
    public SceneObject Neighbour = null!,
        WaitingBG = null!,
        Tutorial_ = null!,
        PauseScreen_ = null!,
        StorePanel = null!,
        timeOverPopup = null!,
        goBackConfirmationpopup = null!;

    bool isTimeOver;

    /// <summary>True while the fortune wheel covers her room. The clock has to run for the wheel to spin,
    /// so her boredom and her recovery check this and wait.</summary>
    public bool IsAtTheWheel => fortuneWheel.fortuneWheelPopup.Active;

    public bool IsCovered => PauseScreen_.Active || StorePanel.Active || timeOverPopup.Active || goBackConfirmationpopup.Active;

    protected override void OnStart()
    {
        isItemApplying = false;
        timeForCheckNoInput = 0;

        var isNew = PreferenceManager.GetTeaserModeFirstEntry();
        Tutorial_.Active = isNew;
        Act(TeaserModeAnimations.SeeingNails, isNew ? newVisitor : backagain);
        PreferenceManager.SetTeaserModeFirstEntry(0);
        PreferenceManager.SetFunctionPerformed("FirstTimeGiftPopUpShown", 1);

        Later(nameof(FillQuantities), 1);
        Every(nameof(CheckNoInput), 1, 1);
        MediationHandler.Instance?.LoadAdForTeaserMode();
    }

    void CheckNoInput()
    {
        if (IsAtTheWheel)
            return;
        var isBored = !isItemApplying && !isTimeOver;
        if (isBored && timeForCheckNoInput == YawnsAt)
            Act(TeaserModeAnimations.Yawn, yawnDialogues[Chance.Between(0, yawnDialogues.Length - 1)]);
        else if (isBored && timeForCheckNoInput > KnocksAfter)
        {
            timeForCheckNoInput = -1;
            Act(TeaserModeAnimations.Knock, yawnDialogues[KnockLine]);
        }
        timeForCheckNoInput++;
    }

    void Act(TeaserModeAnimations state, AudioClip line)
    {
        TeaserDialoguePlayer.Instance.PlayDialogue(line);
        teaserAnimationController.PlaySpecificAnimation(state);
    }

    // -- a newcomer's visit ends by itself

    public void StartTimeOutRoutine() => Run(CheckTimeOut());

    IEnumerator<Wait> CheckTimeOut()
    {
        yield return Wait.Seconds(VisitSeconds);
        // Waits for a prop that is still at work on her, and for the fortune wheel. Both would interrupt her farewell.
        while (isItemApplying || IsAtTheWheel)
            yield return Wait.NextFrame;
        StorePanel.Active = false;
        Act(TeaserModeAnimations.YourTimeIsOver, timeIsOver);
        ShowTimeOverPopup();
    }

    public void ShowTimeOverPopup()
    {
        isTimeOver = isItemApplying = true;
        timeOverPopup.Active = true;
    }

    /// <summary>Starts the next level of the career. The very first time, shows the storyboard instead.
    /// The storyboard's last button calls this again.</summary>
    public void GoIntoGameplay()
    {
        WaitingBG.Active = true;
        timeOverPopup.Active = false;
        if (PreferenceManager.GetIsGamePlayedFirstTime())
        {
            Resources.Clone("Popups/StoryBoardTeaserMode");
            PreferenceManager.SetIsGamePlayedFirstTime(0);
            return;
        }
        CurrLevel = PreferenceManager.getLevelLockingIndexEP(currentEpisode);
        PreferenceManager.setCurrentLevel(CurrLevel);
        SceneNames.LoadingScene.Load();
    }

    // -- back to the menu

    public void ShowGoBackPopup()
    {
        if (Tutorial_.ActiveInScene)
            return;
        goBackConfirmationpopup.Active = true;
        BackButtonHandler.Instance?.ChangeState(MenuStates.CLOSE_TEASER_MODE);
    }

    /// <summary>Called from the pause page. In the lesson he isn't asked whether he is sure, because he has nothing to lose yet.</summary>
    public void GoHome()
    {
        if (Tutorial_.ActiveInScene)
            ReturnToMainMenu();
        else
            ShowGoBackPopup();
    }

    public void HideGoBackPopup()
    {
        ButtonSound();
        goBackConfirmationpopup.Get<TeaserModeConfirmationExit>()!.NoPressed();
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.CLOSE_TEASER_MODE);
    }

    public void ReturnToMainMenu()
    {
        goBackConfirmationpopup.Active = false;
        LogDesignEvent("TeaserMode:BackToMainMenu");
        // No delayed call may reach her once she has gone.
        CancelAll();
        StopAll();
        ClearSelection();
        Tutorial_.Active = false;
        Neighbour.Active = false;
        WaitingBG.Active = true;
        MediationHandler.Instance?.ShowAdForTeaserMode();
        Later(nameof(ReturnToMainMenu2), 2);
    }

    public void ReturnToMainMenu2() => SceneNames.IntermediateToMenu.Load();

    // -- other controls

    public void ShowStore()
    {
        LogDesignEvent("TeaserMode:StoreBtn:Tap");
        EndLesson();
        StorePanel.Active = true;
    }

    public void ButtonSound() => Economy.Click();

    /// <summary>Tells the back-key handler that the settings page has closed by itself.</summary>
    public void DummySettingsBtn() => BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.SETTINGS);

    public void PauseMenuClose()
    {
        PauseScreen_.Active = false;
        BackButtonHandler.Instance?.BackButtonTabbed(MenuStates.PAUSE_MENU);
    }

    public void PauseForAd()
    {
        if (!IsAtTheWheel && !WaitingBG.Active && !timeOverPopup.Active)
            PauseScreen_.Active = true;
    }
}
