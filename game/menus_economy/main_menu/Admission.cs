/// <summary>Charges the player for a mode when he arrives there. The mode then stays paid for until he has played and is back in the menu.</summary>
/// <remarks>So nobody pays twice: neither for a second go from inside the mode,
/// nor after closing the game on the way there or in the middle of it, nor after only looking at the levels.</remarks>
public static class Admission
{
    /// Whether he has played since he last set out for a mode.
    static bool hasPlayed;

    /// <summary>Whether the player has paid for this mode, by whatever means, and hasn't come back from playing it since.</summary>
    public static bool IsPaid(SceneNames mode) => Saved.PaidFor(mode).IsOn;

    /// <summary>Whether a player who is in this mode can leave and come back without paying again, because he hasn't played yet.</summary>
    public static bool OutlastsLeaving(SceneNames mode) => IsPaid(mode) && !hasPlayed;

    /// <summary>Takes the player to the mode after an ad, or at once if he has already paid for it.</summary>
    public static void ByAd(SceneNames mode, string placement, Action go, Action shown, Action notShown)
    {
        if (IsPaid(mode))
            Go();
        else
            Economy.ShowAd(placement, Go, shown, notShown);

        void Go()
        {
            Saved.PaidFor(mode).IsOn = true;
            OnArrival(mode);
            go();
        }
    }

    /// <summary>Called when a level begins, or with his first throw, in a mode that doesn't begin with playing.</summary>
    public static void Use() => hasPlayed = true;

    /// <param name="take">Charges the player; null if he has already paid.</param>
    public static void OnArrival(SceneNames mode, Action? take = null)
    {
        var hasArrived = false;
        // In the cat game and at school, he may just look at his next level and leave. Any other mode begins with playing.
        hasPlayed = mode is not (SceneNames.GamePlayCat or SceneNames.MiniGame);
        Scenes.Loaded += Follow;

        void Follow(string _)
        {
            if (mode.IsActive() && !hasArrived)
            {
                hasArrived = true;
                take?.Invoke();
                Saved.PaidFor(mode).IsOn = true;
            }
            if (!SceneNames.Menu.IsActive())
                return;
            Scenes.Loaded -= Follow;
            if (hasArrived && hasPlayed)
                Saved.PaidFor(mode).Forget();
        }
    }
}
