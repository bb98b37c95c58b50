/// <summary>One slot for an ad: asks for one, holds it and shows it. What it reports on the way stands in its row.</summary>
public sealed class AdUnit(AdManager manager, AdUnitRow row)
{
    float? openedAt;

    public AdUnitRow Row => row;
    public AdLoadingStatus Status { get; private set; }

    /// <summary>The ad that came last; it stays here after it was shown or released.</summary>
    public Ad? Held { get; private set; }

    /// <summary>Why the last request failed.</summary>
    public string LatestError { get; private set; } = "";

    public bool IsReady => Held is { CanShow: true };

    // -- what the manager adds of its own

    public Action<Ad>? Came { get; set; }
    public Action<EnginePaidEvent, AdValue>? Paid { get; init; }
    public Action? Earned { get; set; }
    public Action? Closed { get; init; }
    public Action? Refused { get; init; }

    /// <summary>Asks for an ad, unless one is held or on its way, or none can come.</summary>
    public void Load(string id)
    {
        if (IsReady || Status == AdLoadingStatus.Loading || !Device.IsOnline || row.WaitsForStart && !Constant.isAdmobInitialized)
            return;
        Tell(row.Requested);
        Held?.Release();
        Held = null;
        if (row.IsLoadingFromRequest)
            Status = AdLoadingStatus.Loading;
        Ads.Load(id, row.Kind, Answered);
    }

    /// <summary>False when there is nothing to show.</summary>
    public bool Show()
    {
        if (!IsReady)
        {
            Tell(row.NotReady);
            return false;
        }
        Tell(row.Showing);
        Held!.Show();
        return true;
    }

    /// <summary>Gives up the held ad.</summary>
    public void Release(string logLine)
    {
        if (Held == null)
            return;
        Log.Write(logLine);
        Held.Release();
    }

    public void Tell(AdReport[] reports, object? detail = null)
    {
        foreach (var report in reports)
            report(this, detail?.ToString() ?? "");
    }

    // -- the steps of an ad's life

    void Answered(Ad? ad, string? error)
    {
        Tell(row.Answered);
        if (ad == null)
        {
            OnNoInventory(error ?? "");
            return;
        }
        Held = ad;
        Bind(ad);
        OnLoaded();
        Came?.Invoke(ad);
    }

    public void Bind(Ad? ad) => ad?.Listener = Hear;

    public void OnNoInventory(string error)
    {
        Status = AdLoadingStatus.NoInventory;
        LatestError = error;
        Tell(row.NoInventory, error);
    }

    public void OnLoaded()
    {
        Status = AdLoadingStatus.Loaded;
        Tell(row.Loaded, Held?.Network);
    }

    public void OnStarted()
    {
        Status = AdLoadingStatus.NotLoaded;
        Tell(row.Started);
    }

    public void Hear(AdMoment moment)
    {
        if (moment is AdMoment.Opened or AdMoment.Closed || moment == AdMoment.Refused && row.Kind != AdKind.Interstitial)
            Status = AdLoadingStatus.NotLoaded;
        switch (moment)
        {
            case AdMoment.Opened:
                openedAt = Ads.ShownSeconds;
                Tell(row.Opened);
                break;
            case AdMoment.Seen:
                Tell(row.Seen);
                break;
            case AdMoment.Paid:
                OnPaid(Ad.Value);
                break;
            case AdMoment.Clicked:
                Tell(row.Clicked);
                break;
            case AdMoment.Earned:
                Earned?.Invoke();
                break;
            case AdMoment.Closed:
                OnClosed();
                break;
            case AdMoment.Refused:
                Tell(row.Refused, Ad.Refusal);
                BackInTheGame();
                Refused?.Invoke();
                break;
        }
    }

    void OnPaid(AdValue value)
    {
        Tell(row.Paid, row.Kind == AdKind.AppOpen ? $"{value.Currency}, value: {value.Micros}" : $"{value.Micros} {value.Currency}");
        if (manager.ENGINE_PAID_EVENTS is { } relay)
            Paid?.Invoke(relay, value);
    }

    void OnClosed()
    {
        Tell(row.Closed);
        if (openedAt is { } since)
            Tell(row.TimerStopped, (int)MathF.Round((Ads.ShownSeconds - since) * 1000));
        openedAt = null;
        BackInTheGame();
        Closed?.Invoke();
    }

    /// On a phone an ad is a trip out of the game and back, which saves the wallet and uses up the ban on a greeting ad.
    static void BackInTheGame()
    {
        Constant.isAppOpenAd_NoDisplay = false;
        Gloomhall_5.InventoryList.instance?.localInventory?.SerializeAndSaveItems();
    }
}
