/// <summary>What every screen that earns or spends needs: the wallet, ads, and the reports of what was earned and spent.</summary>
public static class Economy
{
    /// How long a message usually stays on the screen.
    const float Seconds = 5;

    public static LocalInventory Wallet => Gloomhall_5.InventoryList.instance!.localInventory;

    public static bool IsAdReady => MediationHandler.Instance?.IsAnyRadAvaiable() == true;

    /// <summary>True if no ad is ready yet, but one might be in a moment.</summary>
    public static bool IsAdAwaited =>
        Device.IsOnline
        && Constant.isAdmobInitialized
        && MediationHandler.Instance is { rAdStatus: AdLoadingStatus.NotLoaded or AdLoadingStatus.Loading };

    public static string LevelName =>
        EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, PreferenceManager.getCurrentLevel())?.name ?? "";

    public static void ReportEarned(string currency, int amount, string placement, string source) =>
        Constant.FirebaseEarnCurrencyEvent(currency, amount, placement, source, Constant.currentEpisode, LevelName);

    public static void ReportSpent(string currency, int amount, string item, string placement) =>
        Constant.FirebaseSpendCurrencyEvent(currency, amount, item, placement, Constant.currentEpisode, LevelName);

    public static void ReportAdOffered(string placement) =>
        Constant.FirebaseLogRadsEvent(RewardedAdStatus.rewarded_available, placement, Constant.currentEpisode, LevelName);

    /// <summary>Asks for a rewarded ad, and waits for one that is still loading.</summary>
    public static void ShowAd(string placement, Action reward, Action? shown = null, Action? notGiven = null) =>
        MediationHandler.Instance?.ShowAnyRewardedVideoAd(reward, shown, notGiven, placement, true);

    public static void Say(string message, float seconds = Seconds) =>
        Toast.current?.Show(message, hideDelay: seconds * Time.StepsPerSecond / 100);

    public static void Click() => SoundManager.instance?.PlaySound(SoundManager.SoundEfect.BUTTONCLICKSOUND);
}
