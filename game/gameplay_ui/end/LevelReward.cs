/// <summary>What a player gets for winning a level of the house: coins, the next level, and whatever a first win unlocks.</summary>
public static class LevelReward
{
    public static int Coins => Constant.REWARDS.LEVELCOMPLETECOINS;

    /// <summary>Gives the player everything that the win earns him. <see cref="HUD.KeepWin"/> calls it once per level.</summary>
    public static void Earn()
    {
        Pay("LevelComplete", "LevelComplete_Reward", "Free");
        if (Constant.isEventsBasedGame)
            return;
        CountFirstWin();
        UnlockNext();
        if (EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel) is { opensChapter: > 0 } level)
            ChapterLocks.Win(level.opensChapter);
    }

    public static void Pay(string item, string placement, string source)
    {
        Economy.Wallet.currentCoins += Coins;
        Constant.LogResourceEvent(ResourceFlow.Source, "Coins", Coins, item, item);
        Economy.ReportEarned("Coins", Coins, placement, source);
    }

    /// <summary>Counts the first win of a level, because some mini games unlock once enough different levels have been won.</summary>
    static void CountFirstWin()
    {
        if (PreferenceManager.GetLevelCompletedStatus(Constant.currentEpisode, Constant.CurrLevel))
            return;
        PreferenceManager.SetLevelCompletedStatus(Constant.currentEpisode, Constant.CurrLevel);
        PreferenceManager.levelCountForMinigames++;
    }

    /// <summary>Unlocks the next level, unless the player has replayed an old level or played a special one.</summary>
    static void UnlockNext()
    {
        Constant.levelValue = PreferenceManager.getLevelLockingIndexEP(Constant.currentEpisode);
        if (
            Constant.CurrLevel < Constant.levelValue
            || EpisodeMetaManager.instance?.IsSpecialLevel(Constant.currentEpisode, Constant.CurrLevel) == true
        )
            return;
        PreferenceManager.setLevelLockingIndexEP(Constant.currentEpisode, ++Constant.levelValue);
    }
}
