namespace Whiskrun;

/// <summary>The ad that greets players of the cat game when it starts,
/// except for the very first time, and when they come back to it.</summary>
public class AdmobAppOpenAdHandler : AdManager
{
    /// <summary>True while an ad from the cat game's first or second set of ad units is on the screen,
    /// and for a moment afterwards.</summary>
    public static bool AlreadyAdRuning,
        AlreadyAdRuning2nd;

    public static event Action? OnAppOpenAdShownEvent;

    public string APP_OPEN_AD_KEY = "cat app-open",
        TEST_AD_KEY = "test app-open";
    public bool isTest;

    bool isOpenFirst = true;
    Action? actionLoadScene;

    AdUnit Unit =>
        field ??= new(this, CatAdUnits.Greeting)
        {
            Came = _ => ShowFirst(),
            Closed = Ended,
            Refused = Ended,
        };

    public bool IsAdAvailable => Constant.isAdmobInitialized && Unit.IsReady;

    static bool IsOtherAdRunning => AlreadyAdRuning || AlreadyAdRuning2nd;

    protected override void OnStart() => Later(nameof(LoadAppOpenAd), 0.5f);

    protected override void OnPaused(bool paused) => Run(ShowAppOpen(paused));

    public IEnumerator<Wait> ShowAppOpen(bool paused)
    {
        yield return Wait.RealSeconds(0.2f);
        if (!paused && IsAdAvailable && !IsOtherAdRunning && !isOpenFirst && ConstantCat.showAppOpenAd)
            ShowAppOpenAd(null);
        else if (!IsAdAvailable)
            LoadAppOpenAd();
    }

    public void LoadAppOpenAd() => Unit.Load(isTest ? TEST_AD_KEY : APP_OPEN_AD_KEY);

    void ShowFirst()
    {
        // The ad may arrive after the player has left the cat game.
        if (IsDestroyed)
            return;
        if (isOpenFirst && IsAdAvailable && !IsOtherAdRunning && !PrefManager.AmINewUser)
        {
            Engine.Log.Write("KX >> Showing Appopen Call ");
            ShowAppOpenAd(null);
            isOpenFirst = false;
        }
        PrefManager.AmINewUser = false;
    }

    /// <param name="action">Runs after the ad, or at once if there is none.</param>
    public void ShowAppOpenAd(Action? action)
    {
        if (ConstantCat.isInHideNSeekGame)
            return;
        if (!IsAdAvailable)
        {
            LoadAppOpenAd();
            action?.Invoke();
            return;
        }
        actionLoadScene = action ?? actionLoadScene;
        if (GameLoop.Halted)
        {
            Log("KX >> App open ad is not ready yet.");
            return;
        }
        Unit.Show();
        Log("KX >> App Showing app open ad.");
        OnAppOpenAdShownEvent.Raise();
    }

    void Ended()
    {
        var action = actionLoadScene;
        actionLoadScene = null;
        action?.Invoke();
        LoadAppOpenAd();
    }

    public static void Log(string log) => Engine.Log.Write("OpenApp: " + log);
}
