namespace Engine;

/// <summary>
/// The rules of a sample ad, which counts down until the reward is earned. Its design is in the content's templates at the paths below.
/// </summary>
public abstract class AdScreen : Interruption
{
    public const string Lying = "Outside/Ad",
        Upright = "Outside/AdUpright";

    /// The ad can't be closed for this many seconds; otherwise a double click on the button that opens it would also close it.
    const float LeastSeconds = 1;

    Action<AdMoment>? tell;
    Action<bool>? closed;

    protected AdKind Kind { get; private set; }

    /// <summary>Seconds since the ad opened.</summary>
    protected float Shown { get; private set; }

    protected float Left => MathF.Max(0, Ads.Settings.ShowSeconds - Shown);
    protected bool CanClose => Shown >= LeastSeconds || Left == 0;

    internal static void Open(AdKind kind, Action<AdMoment> tell, Action<bool> closed)
    {
        var screen = Open<AdScreen>(Screen.IsPortrait ? Upright : Lying);
        screen.Kind = kind;
        screen.tell = tell;
        screen.closed = closed;
        screen.Play(0);
    }

    protected override void Play(float seconds)
    {
        var wasRunning = Left > 0;
        Shown += seconds;
        Ads.ShownSeconds += seconds;
        if (wasRunning && Left == 0)
            tell!(AdMoment.Watched);
        if (Ads.Settings.ClosedEarly && Shown >= Left)
            End(watched: false);
    }

    /// <summary>Opens the advertised page when the player clicks on the ad.</summary>
    protected void Follow(string link)
    {
        Answers.Post(() => tell!(AdMoment.Clicked));
        Links.Open(link);
    }

    public void Leave()
    {
        if (CanClose)
            End(watched: Left == 0);
    }

    void End(bool watched) => Close(() => closed!(watched));
}
