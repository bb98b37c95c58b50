/// <summary>The screen after a won level. It counts up the reward, which has already been paid, and offers to double it.</summary>
public class LevelComplete : EndScreen
{
    const float CountSeconds = 0.02f;
    const int RewardStep = 3;
    const string DoublePlacement = "LevelCompletePopup_DoubleReward";

    /// <summary>Lets the player double the reward by watching an ad.</summary>
    public SceneObject? FreeCoinButton;

    [Required]
    public Label rewardTxt = null!;

    public Label? starsTxt;

    /// <summary>The coins that fly to the player's purse, and their total.</summary>
    public CoinMoveEffect? payout;

    /// <summary>True if the player has chosen to double his reward by watching an ad. No other ad is then shown when he leaves.</summary>
    public bool isRadWatched;

    [Required]
    public SceneObject innerPopup = null!,
        enemyCharacter = null!,
        lowerBtns = null!;

    /// <summary>The cheering boy and girl. Only the one that the player has chosen is shown.</summary>
    public SceneObject?[] playerCharacter = [];

    /// <summary>Results of the capture-the-flag game.</summary>
    public Label? bestScore,
        rewardTickets,
        totalRetries,
        gadgetsUsed,
        totalPlacedFlags;

    Routine? rewardCount;
    bool isDoubled;

    protected override bool MayShowAds => !isRadWatched && base.MayShowAds;

    protected override void OnEnabled()
    {
        if (Constant.isEventsBasedGame)
            ShowMatch();
        Constant.dontShowAppOpenAd = true;
        Run(Reveal());
        // Marks the game's first level as won, whichever level the player has just won. Without that mark, he counts as a beginner.
        PreferenceManager.SetLevelCompletedStatus(1, 1);
        GameManager.Instance?.levelSpawner.CheckForTutorialLevel();
        Controls.Take(this, Control.Pockets);
        World.WithTag("EnabledImg").Switch(false);
        if (PreferenceManager.getKeyTutorialValue() == 0)
            PreferenceManager.setKeyTutorialValue(1);
        Constant.isLvlProgressionStart = false;
        CountReward(LevelReward.Coins);
        Run(Count(starsTxt, Constant.levelCollectedStars, 1));
        if (!IsOtherRegion || IsOfferShown)
            return;
        if (Constant.isEventsBasedGame)
            mediationHandler?.CloseCrossPromotion();
        else
            mediationHandler?.ShowCrossPromotion();
    }

    void ShowMatch()
    {
        Constant.LogDesignEvent("RuriviRedu:StatsScreen:Show");
        (Label? Label, int Value)[] results =
        [
            (bestScore, Constant.BestScores),
            // A single ticket is shown at once. If there are more, TicketCounter counts them up on the same label.
            (rewardTickets, Constant.RewardTickets == 1 ? 1 : 0),
            (totalRetries, Constant.teacherDetectionScore),
            (gadgetsUsed, Constant.totalGadgetsUsed),
            (totalPlacedFlags, Constant.totalSecuredFlags),
        ];
        foreach (var (label, value) in results)
            if (label.Exists())
                label.Text = value.ToString();
    }

    IEnumerator<Wait> Reveal()
    {
        innerPopup.Active = true;
        yield return Wait.Seconds(0.5f);
        if (Constant.miniGamesCurrentMode == Constant.MiniGames.MiniGamesMode)
        {
            var canDouble = mediationHandler?.IsAnyRadAvaiable() == true;
            Constant.LogDesignEvent(
                canDouble ? "LevelComplete:RadForDoubleCoins:rAdAvailable" : "LevelComplete:RadForDoubleCoins:rAdNotAvailable"
            );
            FreeCoinButton.Switch(canDouble);
            playerCharacter.ElementAtOrDefault(PreferenceManager.CurrentCharacterIndex).Switch(true);
            enemyCharacter.Active = true;
        }
        // The buttons appear after two seconds, or as soon as the player presses the key for "Next".
        for (var waited = 0f; waited < 2 && !Input.WasPressed(Key.Enter); waited += Time.Delta)
            yield return Wait.NextFrame;
        lowerBtns.Active = true;
    }

    public void HideResults()
    {
        innerPopup.Active = false;
        lowerBtns.Active = false;
    }

    void CountReward(int target)
    {
        payout?.cointoMinus = target;
        Stop(rewardCount);
        rewardCount = Run(Count(rewardTxt, target, RewardStep));
    }

    static IEnumerator<Wait> Count(Label? label, int target, int step)
    {
        for (var shown = 0; shown <= target; shown += step)
        {
            if (label.Exists())
                label.Text = shown.ToString();
            yield return Wait.Seconds(CountSeconds);
        }
        if (label.Exists())
            label.Text = target.ToString();
    }

    // -- doubling the reward for an ad

    public void DoubleReward()
    {
        isRadWatched = true;
        mediationHandler?.ShowAnyRewardedVideoAd(OnRewardDouble, OnAdShown, null, DoublePlacement, loadsNow: true);
    }

    public void OnRewardDouble()
    {
        if (isDoubled)
            return;
        isDoubled = true;
        Constant.LogDesignEvent("LevelComplete:RadForDoubleCoins:rAdDisplayed");
        Constant.LogDesignEvent("LevelComplete:RadForDoubleCoins:CoinsDoubled");
        LevelReward.Pay("LevelComplete_rAd", DoublePlacement, "Ad");
        CountReward(2 * LevelReward.Coins);
        FreeCoinButton.Switch(false);
    }

    public void OnAdShown() => Constant.LogDesignEvent("LevelComplete:RadForDoubleCoins:rAdDisplay");

    public void OnBackfillAdShown() => Constant.LogDesignEvent("LevelComplete:RadForDoubleCoins:rAdBackfillDisplay");

    // -- moving on

    public void OnNextPressed()
    {
        if (MeetsOffer(OnNextPressed))
            return;
        ShowLeavingAd();
        Tidy();
        Constant.Count = 1;
        PreferenceManager.setCurrentLevel(++Constant.CurrLevel);
        Leave(SceneNames.LoadingScene, IsOtherRegion ? waitBG : waitBGSimple);
        Object.Destroy();
    }

    public void OnChaptersPressed()
    {
        if (MeetsOffer(OnChaptersPressed))
            return;
        ShowLeavingAd();
        Tidy();
        Constant.Count = 1;
        Leave(SceneNames.LevelSelectionScreen, waitBGSimple);
        Object.Destroy();
    }

    public void OnRetryPressed()
    {
        Sound.IsPaused = false;
        ShowLeavingAd();
        Constant.FirebaseLevelProgressionEvent(LevelProgressionStatus.level_retry, Constant.currentEpisode, Economy.LevelName);
        Tidy();
        Leave(SceneNames.LoadingScene, waitBG);
        Constant.ReplayLevel = LevelSpawner.currentLevel;
        Object.Destroy();
    }

    public override void OnHomePressed()
    {
        if (MeetsOffer(OnHomePressed))
            return;
        Tidy();
        ShowLeavingAd();
        Constant.Count = 1;
        // Otherwise the next scene would be another flag hunt, not the menu.
        Constant.isEventsBasedGame = false;
        LeaveForMenu();
    }

    public void OnEventsReplayPressed()
    {
        ShowLeavingAd();
        Tidy();
        Leave(SceneNames.IntermediateToMenu, IsOtherRegion ? waitBG : waitBGSimple);
        Object.Destroy();
    }
}
