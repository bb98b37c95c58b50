/// <summary>One slot for an ad: asks for an ad, holds it and shows it. Its row says what it reports at each step.</summary>
public sealed class AdUnit(AdManager manager, AdUnitRow ownRow)
{
    float? openedAt;

    public AdUnitRow Row { get; private set; } = ownRow;
    public AdLoadingStatus Status { get; private set; }

    /// <summary>The last ad that arrived. It stays here even after it has been shown or released.</summary>
    public Ad? Held { get; private set; }

    public string LatestError { get; private set; } = "";

    public bool IsReady => Held is { CanShow: true };

    // -- callbacks that the manager may set

    public Action<Ad>? Came { get; set; }
    public Action<EnginePaidEvent, AdValue>? Paid { get; init; }
    public Action? Watched { get; set; }
    public Action? Earned { get; set; }
    public Action? Closed { get; init; }
    public Action? Refused { get; init; }

    /// <summary>Asks for an ad, unless the unit already holds one, one is on its way, or none could come.</summary>
    public void Load(string id)
    {
        if (IsReady || Status == AdLoadingStatus.Loading || !Device.IsOnline || Row.WaitsForStart && !Constant.isAdmobInitialized)
            return;
        Tell(Row.Requested);
        Held?.Release();
        Held = null;
        if (Row.IsLoadingFromRequest)
            Status = AdLoadingStatus.Loading;
        Ads.Load(id, Row.Kind, Answered);
    }

    /// <summary>Returns false if there is nothing to show.</summary>
    public bool Show()
    {
        if (!IsReady)
        {
            Tell(Row.NotReady);
            return false;
        }
        Tell(Row.Showing);
        Held!.Show();
        return true;
    }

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

    /// <summary>Runs one step of this unit, but reports it as another row would.</summary>
    public void ReportingAs(AdUnitRow other, Action step)
    {
        var before = Row;
        Row = other;
        step();
        Row = before;
    }

    // -- the steps of an ad's life

    void Answered(Ad? ad, string? error)
    {
        Tell(Row.Answered);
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
        Tell(Row.NoInventory, error);
    }

    public void OnLoaded()
    {
        Status = AdLoadingStatus.Loaded;
        Tell(Row.Loaded, Held?.Network);
    }

    public void OnStarted()
    {
        Status = AdLoadingStatus.NotLoaded;
        Tell(Row.Started);
    }

    public void Hear(AdMoment moment)
    {
        if (moment is AdMoment.Opened or AdMoment.Closed || moment == AdMoment.Refused && Row.Kind != AdKind.Interstitial)
            Status = AdLoadingStatus.NotLoaded;
        switch (moment)
        {
            case AdMoment.Opened:
                openedAt = Ads.ShownSeconds;
                Tell(Row.Opened);
                break;
            case AdMoment.Seen:
                Tell(Row.Seen);
                break;
            case AdMoment.Paid:
                OnPaid(Ad.Value);
                break;
            case AdMoment.Clicked:
                Tell(Row.Clicked);
                break;
            case AdMoment.Watched:
                Watched?.Invoke();
                break;
            case AdMoment.Earned:
                Earned?.Invoke();
                break;
            case AdMoment.Closed:
                OnClosed();
                break;
            case AdMoment.Refused:
                Tell(Row.Refused, Ad.Refusal);
                BackInTheGame();
                Refused?.Invoke();
                break;
        }
    }

    void OnPaid(AdValue value)
    {
        Tell(Row.Paid, Row.Kind == AdKind.AppOpen ? $"{value.Currency}, value: {value.Micros}" : $"{value.Micros} {value.Currency}");
        if (manager.ENGINE_PAID_EVENTS is { } relay)
            Paid?.Invoke(relay, value);
    }

    void OnClosed()
    {
        Tell(Row.Closed);
        if (openedAt is { } since)
            Tell(Row.TimerStopped, (int)MathF.Round((Ads.ShownSeconds - since) * 1000));
        openedAt = null;
        BackInTheGame();
        Closed?.Invoke();
    }

    /// On a phone, coming back from an ad saves the wallet and allows app-open ads again. This does the same.
    static void BackInTheGame()
    {
        Constant.isAppOpenAd_NoDisplay = false;
        Gloomhall_5.InventoryList.instance?.localInventory.SerializeAndSaveItems();
    }
}
