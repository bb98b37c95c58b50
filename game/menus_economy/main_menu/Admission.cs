/// <summary>Charges the player for a mode when he arrives there. The mode then stays paid for until he is back in the menu.</summary>
/// <remarks>So nobody pays twice: neither for a second go from inside the mode,
/// nor after closing the game on the way there or in the middle of it.</remarks>
public static class Admission
{
    /// <summary>Whether the player has paid for this mode, by whatever means, and hasn't been back in the menu since.</summary>
    public static bool IsPaid(SceneNames mode) => Saved.PaidFor(mode).IsOn;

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

    /// <param name="take">Charges the player; null if he has already paid.</param>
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
