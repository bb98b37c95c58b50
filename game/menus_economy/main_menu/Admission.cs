/// <summary>Takes the price of a mode when the player arrives there. The mode then stays paid for until he is back in the menu.</summary>
/// <remarks>So nobody pays twice: neither for a second go from inside the mode,
/// nor after closing the game on the way or in the middle of it.</remarks>
public static class Admission
{
    /// <summary>Whether he has paid for this mode, in whatever way, and hasn't come back to the menu from it since.</summary>
    public static bool IsPaid(SceneNames mode) => Saved.PaidFor(mode).IsOn;

    /// <summary>Takes him to the mode for an ad, or at once if the mode is paid for already.</summary>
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

    /// <param name="take">Takes the price of the mode; null if it is paid already.</param>
    public static void OnArrival(SceneNames mode, Action? take = null)
    {
        var hasArrived = false;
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
            if (hasArrived)
                Saved.PaidFor(mode).Forget();
        }
    }
}
