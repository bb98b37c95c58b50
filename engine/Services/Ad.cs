namespace Engine;

/// <summary>What an ad earned.</summary>
/// <param name="Micros">Millionths of the currency.</param>
public readonly record struct AdValue(long Micros, string Currency, int Precision)
{
    public float Amount => Micros / 1_000_000f;
}

/// <summary>A loaded ad. It can be shown once, while the whole game stands still, and ends up either closed or refused.</summary>
public sealed class Ad(AdKind kind)
{
    public const string Refusal = "The ad could not be opened";

    /// <summary>What a sample ad claims to have earned. In fact it earns nothing.</summary>
    public static AdValue Value => new(12_500, "USD", 1);

    public string Network => "local";
    public bool CanShow { get; private set; } = true;

    /// <summary>Called with whatever happens to the ad, on the game's own thread.</summary>
    public Action<AdMoment>? Listener { get; set; }

    public void Release() => CanShow = false;

    public void Show()
    {
        var opens = CanShow && Ads.Settings.Opens;
        CanShow = false;
        if (!opens)
        {
            Answers.Post(() => Tell(AdMoment.Refused));
            return;
        }

        // If it is too early for another unrequested ad, this one isn't drawn at all. It counts as closed, so that the game goes on.
        if (kind != AdKind.Rewarded && !Rhythm.Begin(Unasked.Ad))
        {
            Tell(AdMoment.Opened);
            Tell(AdMoment.Closed);
            return;
        }

        Tell(AdMoment.Opened);
        Tell(AdMoment.Seen);
        Tell(AdMoment.Paid);
        if (Ads.Settings.Instant)
            Answers.Post(EndAtOnce);
        else
            AdScreen.Open(kind, Tell, End);
    }

    void EndAtOnce()
    {
        var watched = !Ads.Settings.ClosedEarly;
        if (watched)
            Tell(AdMoment.Watched);
        End(watched);
    }

    void End(bool watched)
    {
        if (watched && kind == AdKind.Rewarded)
            Tell(AdMoment.Earned);
        Tell(AdMoment.Closed);
    }

    void Tell(AdMoment moment) => Listener?.Invoke(moment);
}
