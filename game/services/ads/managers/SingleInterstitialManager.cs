/// <summary>Manages a single interstitial, which isn't shown through <see cref="MediationHandler"/>.</summary>
public abstract class SingleInterstitialManager(AdUnitRow row) : AdManager
{
    BasicCallBack? OnInterAdClose;

    protected AdUnit Unit =>
        field ??= new(this, row)
        {
            Paid = (relay, value) => relay.InterstitialAd_OnPaidEventLoading(value),
            Closed = GoOn,
            Refused = GoOn,
        };

    public AdLoadingStatus iAdStatus_scnd => Unit.Status;

    /// <summary>The caller waits for <paramref name="afterwards"/>,
    /// so it runs exactly once, even if no ad is shown or the ad fails to open.</summary>
    protected void Show(bool isAllowed, BasicCallBack? afterwards)
    {
        var earlier = OnInterAdClose;
        // Set before the call, because `Show` closes an ad at once if it comes too soon after the last one.
        OnInterAdClose = afterwards;
        if (isAllowed && Unit.Show())
            return;
        OnInterAdClose = earlier;
        afterwards?.Invoke();
    }

    void GoOn()
    {
        var afterwards = OnInterAdClose;
        OnInterAdClose = null;
        afterwards?.Invoke();
    }

    // -- single steps, for code that drives the unit by hand

    public void BindIntertitialEvents_New() => Unit.Bind(Unit.Held);

    public void HandleOnAdLoaded_scnd() => Unit.OnLoaded();

    public void HandleOnAdFailedToLoad_scnd() => Unit.OnNoInventory(Unit.LatestError);

    public void HandleOnAdOpened_scnd() => Unit.Hear(AdMoment.Opened);

    public void HandleOnAdLeavingApplication_scnd() => Unit.Hear(AdMoment.Seen);

    public void HandleOnAdClosed_scnd() => Unit.Hear(AdMoment.Closed);
}
