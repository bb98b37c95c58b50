using static CentralVariables;

/// <summary>What a match costs, and the coins that an ad gives towards it.</summary>
public static class EntryFee
{
    const int Coins = Constant.MultiplayerFees;
    const string Currency = "Coins";

    public static bool CanBePaid => WatchRewardedVideoToPlay || Economy.Wallet.currentCoins >= Coins;

    /// <summary>Takes the fee when an opponent is found, or when the match against the bot begins.</summary>
    public static void Pay()
    {
        if (!WatchRewardedVideoToPlay)
            Economy.Wallet.currentCoins -= Coins;
        WatchRewardedVideoToPlay = false;
        Report("Multiplayer");
        var wasGiven = PreferenceManager.getFreeCoinsReceived();
        Constant.LogDesignEvent(wasGiven ? "Menu:Multiplayer:FeeFromFreeCoins" : "Menu:Multiplayer:FeeDeducted");
        if (wasGiven)
            PreferenceManager.setFreeCoinsReceived(0);
    }

    public static void PayForRematch()
    {
        Economy.Wallet.currentCoins -= Coins;
        Report("MultiPlayer");
    }

    public static void Refund() => Economy.Wallet.currentCoins += Coins;

    public static void GiveForAd(string placement)
    {
        Economy.Wallet.currentCoins += Coins;
        Constant.LogResourceEvent(ResourceFlow.Source, Currency, Coins, Constant.RewardedVid, Constant.RewardedVid);
        Economy.ReportEarned(Currency, Coins, placement, "Ad");
    }

    /// <summary>Enters the house, to look for an opponent.</summary>
    public static void Enter()
    {
        GAME_TYPE = gType.multi;
        SceneNames.GamePlay_OptimizeEnv.Load();
    }

    static void Report(string placement)
    {
        Constant.LogResourceEvent(ResourceFlow.Sink, Currency, Coins, Constant.MultiplayerFee, Constant.MultiplayerFee);
        Economy.ReportSpent(Currency, Coins, Constant.MultiplayerFee, placement);
    }
}
