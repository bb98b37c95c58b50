/*
 * Takes a decided match to its result screen. LevelWinLose ends play, rewards this player if he
 * won, and then chooses the way: the film of a catch, the getaway, or the result at once. The film
 * ends by calling ShowResult itself, while ShowEscape closes the getaway first. ShowResult only
 * displays, so the reward doesn't depend on it.
 */
using static CentralVariables;

/// Shows the end of a match.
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
        gameManagerMultiplayer.BotClone.Switch(false);
        // Must come before any result is shown: it stops every routine on this component, and
        // would stop CountUp too.
        StopPlay();
        mControlAdapter?.catchCamera?.Enabled = false;

        // Paid before the film or getaway, so a player who leaves during it keeps his coins.
        if (winner == GAME_MODE)
        {
            PreferenceManager.setMultiplayerWinCountIncrement();
            RewardPlayer();
        }
        // The film needs both characters. If either is missing, a catch goes straight to the
        // result.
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
        // When time runs out the winner is None, which matches neither role, so both players get
        // the draw screen. After a catch the winner is Neighbor: she sees the win screen and the
        // thief the fail screen.
        var (screen, says) =
            winner == GAME_MODE ? (LevelWinScreen, WinText)
            : state == Mission_State.TimeUp ? (LevelDrawScreen, DrawText)
            : (LevelFailScreen, LoseText);
        says.Text = CommonMethods.GetResultStringForStatus(winner, state);
        screen.Active = true;
        if (screen == LevelWinScreen)
            Run(CountUp(Reward.Coins));
    }

    /// <summary>
    /// Goes by this player's own role, not by the winner, so it is only meaningful once he is known
    /// to have won.
    /// </summary>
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
        // Adds 2 in each frame, so 100 coins take 50 frames. An odd sum such as 5 shows 0, 2, 4,
        // and the line after the loop sets the exact 5.
        for (var shown = 0; shown < coins; shown += 2)
        {
            RewardAtWin.Text = shown.ToString();
            yield return Wait.NextFrame;
        }
        RewardAtWin.Text = coins.ToString();
    }

    // -- rematch

    /// <summary>Tells both players their roles again. Her glue is where she poured it in the last match, unless she changes that.</summary>
    public void RematchAccepted(bool[] glue)
    {
        selectTrapPopup.Get<TrapSelect>()!.Repeat(glue);
        ShowGameModePopup();
    }

    public void ShowReplayConfirmationPopup() => ReplayConfirmationPopup.Active = true;

    public void ShowResponsePopup()
    {
        ReplayConfirmationPopup.Active = false;
        // The result screen behind this popup would otherwise still say that an invitation is being sent.
        World.Find<LevelCompleteFailMultiplayer>()?.DisableRematchBtn();
        ResponsePopup.Active = true;
    }
}
