/// <summary>The page that ends a round of the hammer game, with buttons for another round and for the menu.</summary>
public abstract class RoundEndPanel : StopsTheClock
{
    /// <summary>The prefix of this page's analytics events.</summary>
    protected abstract string Told { get; }

    protected static T Show<T>(string resource)
        where T : RoundEndPanel => World.Find<T>() ?? Resources.Clone(resource, World.WithTag("MiniGame"))!.Get<T>()!;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Tell("Show");
    }

    public void Restart()
    {
        Tell("ReplayPressed");
        SceneNames.Bonkfest.Load();
    }

    public void MainMenu()
    {
        Tell("MainMenuPressed");
        if (PreferenceManager.GetAdsStatus() && MediationHandler.Instance is { } ads)
        {
            if (ads.IsInterstitialAdReady())
            {
                Tell("iAdLoaded");
                Tell("iAdShow");
            }
            else
                Tell("iAdNotLoaded");
            ads.ShowAd();
        }
        SceneNames.Menu.Load();
    }

    void Tell(string what) => Constant.LogDesignEvent($"{Told}:{what}");
}
