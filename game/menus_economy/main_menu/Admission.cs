/// <summary>What the way into a mode costs is taken once he is there. Whoever closes the game on the way, or while the rooms are furnished, has his coins or his ad still to spend.</summary>
public static class Admission
{
    /// <summary>He has watched an ad for this mode, and has not been there since.</summary>
    public static bool IsPaid(SceneNames mode) => Saved.AdWatchedFor(mode).IsOn;

    /// <summary>Leads there for an ad, or at once for the one that he has watched already.</summary>
    public static void ByAd(SceneNames mode, string placement, Action go, Action shown, Action notShown)
    {
        if (IsPaid(mode))
            Go();
        else
            Economy.ShowAd(placement, Go, shown, notShown);

        void Go()
        {
            Saved.AdWatchedFor(mode).Value = 1;
            OnArrival(mode, () => Saved.AdWatchedFor(mode).Forget());
            go();
        }
    }

    public static void OnArrival(SceneNames mode, Action take)
    {
        Scenes.Loaded += Arrive;

        void Arrive(string _)
        {
            if (mode.IsActive() || SceneNames.Menu.IsActive())
                Scenes.Loaded -= Arrive;
            if (mode.IsActive())
                take();
        }
    }
}
