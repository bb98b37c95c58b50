using static CentralVariables;

/// Shows the end of a match, and clears the screen for the next one.
public partial class MultiplayerUIController
{
    [Required]
    public SceneObject LevelWinScreen = null!,
        LevelFailScreen = null!,
        LevelDrawScreen = null!,
        Cinematic = null!;

    [Required]
    public Punchline Getaway = null!;

    [Required]
    public SceneObject ReplayConfirmationPopup = null!,
        ResponsePopup = null!,
        NotEnoughCoins = null!;

    [Required]
    public Label WinText = null!,
        LoseText = null!,
        DrawText = null!,
        RewardAtWin = null!;

    public void LevelWinLose(MP_MODE winner, Mission_State state)
    {
        // Hiding the popups stops their countdowns, which would start a match without the other player.
        Hide(Assistant, Caution, ConnectingMultiplayerPopup, gameModePopup, selectTrapPopup, ObjectivePopup);
        gameManagerMultiplayer.BotClone.Switch(false);
        CancelAll();
        StopPlay();
        mControlAdapter?.catchCamera?.Enabled = false;

        if (winner == GAME_MODE)
        {
            PreferenceManager.setMultiplayerWinCountIncrement();
            RewardPlayer();
        }
        if (state == Mission_State.Caught && GameManagerMultiplayer.Thief != null && GameManagerMultiplayer.Neighbour != null)
            Cinematic.Active = true;
        else if (state == Mission_State.Escaped)
            Getaway.Object.Active = true;
        else
            ShowResult(winner, state);
    }

    public void ShowEscape()
    {
        Getaway.Object.Active = false;
        ShowResult(MP_MODE.Theif, Mission_State.Escaped);
    }

    public void ShowResult(MP_MODE winner, Mission_State state)
    {
        var (screen, says) =
            winner == GAME_MODE ? (LevelWinScreen, WinText)
            : state == Mission_State.TimeUp ? (LevelDrawScreen, DrawText)
            : (LevelFailScreen, LoseText);
        says.Text = CommonMethods.GetResultStringForStatus(winner, state);
        screen.Active = true;
        if (screen == LevelWinScreen)
            Run(CountUp(Reward.Coins));
    }

    static (int Coins, string Item) Reward =>
        IsThief
            ? (Constant.MultiplayerWinRewardForTheif, Constant.MultiplayerRewardForTheif)
            : (Constant.MultiplayerWinRewardForTeacher, Constant.MultiplayerRewardForTeacher);

    static void RewardPlayer()
    {
        var (coins, item) = Reward;
        Economy.Wallet.currentCoins += coins;
        Constant.LogResourceEvent(ResourceFlow.Source, "Coins", coins, item, item);
        Economy.ReportEarned("Coins", coins, item, "Free");
    }

    IEnumerator<Wait> CountUp(int coins)
    {
        for (var shown = 0; shown < coins; shown += 2)
        {
            RewardAtWin.Text = shown.ToString();
            yield return Wait.NextFrame;
        }
        RewardAtWin.Text = coins.ToString();
    }

    // -- rematch

    public void ShowReplayConfirmationPopup() => ReplayConfirmationPopup.Active = true;

    public void ShowResponsePopup()
    {
        ReplayConfirmationPopup.Active = false;
        // Otherwise the result screen behind this popup would still say that an invitation is being sent.
        World.Find<LevelCompleteFailMultiplayer>()?.DisableRematchBtn();
        ResponsePopup.Active = true;
    }

    public void RematchAccepted()
    {
        Hide(
            ReplayConfirmationPopup,
            ResponsePopup,
            NotEnoughCoins,
            ErrorPopup,
            Cinematic,
            LevelWinScreen,
            LevelFailScreen,
            LevelDrawScreen
        );
        foreach (var person in new[] { GameManagerMultiplayer.Thief, GameManagerMultiplayer.Neighbour }.OfType<ControlsAdapter>())
        {
            person.ShowBody(!person.mPhotnoView.IsMine);
            person.Get<PoseSync>()!.Enabled = true;
            person.catchCamera?.Enabled = false;
            person.InChildren<AnimationEvents>()?.DisableCameraFail();
            person.InChildren<Traces>()?.Wipe();
            person.mAnimController.setAnim((int)AnimController.AnimState.IDLE);
            person.mAnimController.setHandAnim(false);
        }
    }

    static void Hide(params ReadOnlySpan<SceneObject> things)
    {
        foreach (var thing in things)
            thing.Active = false;
    }
}
