using static Constant;

/// <summary>Gets the player from the menu into the career or a side mode: for free, for an ad or for coins.
/// Each tile says what its mode costs now.</summary>
public partial class WaysIn : Component
{
    /// <summary>The school game is advertised on every third visit to the menu.</summary>
    const int VisitsBetweenPromotions = 3;

    /// <summary>The pull-the-pin game's own first scene.</summary>
    public const string PinSplash = "SplashRaveZedAve";

    public const int Fee = 100;

    /// <summary>A player who could pay the fee this many times isn't asked to watch an ad to get in; he pays with coins.</summary>
    const int FeesWithoutAds = 5;

    /// <summary>What differs between the modes that charge a fee.</summary>
    /// <param name="Events">What the names of its analytics events begin with.</param>
    /// <param name="Load">Called 2 s after the player has chosen to pay.</param>
    sealed record SideMode(string Events, string FeeName, string UnlockName, string Placement, string Load, SceneNames Scene);

    // csharpier-ignore
    static readonly SideMode
        teaserMode = new("MainMenu:TeaserMode", TeaserModeFee, "Unlock_TeaserMode", "TeaserModeEnter", nameof(LoadTeaserScene), SceneNames.GamePlayTeaserMode),
        pinMode = new("MainMenu:RaveZedAveMode", PullTheStringModeFee, "Unlock_RaveZedAveMode", "RaveZedAveEnter", nameof(LoadPullTheString), SceneNames.RaveZedAve),
        catMode = new("MainMenu:Whiskrun", WhiskrunModeFee, "Unlock_Whiskrun", "Whiskrun", nameof(LoadWhiskrunScene), SceneNames.GamePlayCat),
        schoolMode = new("MainMenu:Bonkfest", DivAdizediModeFee, "Unlock_Bonkfest", "ThudfestModeEnter", nameof(loadbadStundet), SceneNames.MiniGame);

    [Required]
    public MainMenu menu = null!;

    [Required]
    public ModeButton teaser = null!,
        pins = null!,
        cat = null!,
        school = null!,
        hammer = null!,
        flags = null!,
        match = null!;

    /// <summary>Shows the time left on the teaser pass.</summary>
    [Required]
    public Label TeaserRemainingTime = null!;

    [Required]
    public SceneObject miniGameCanvas = null!;

    /// <summary>Shown from the moment the player pays until the mode opens.
    /// Nothing else can be pressed, so he can't pay twice or for nothing.</summary>
    [Required]
    public SceneObject paying = null!;

    /// <summary>Coins that fly from the counter to the tile of the mode that he has paid for.</summary>
    public CoinsAnimation[] Coins = [];

    /// <summary>Offers a match for an ad to a player who can't pay the fee.</summary>
    [Required]
    public SceneObject freeMultiplayerEntry = null!;

    /// <summary>The panel that advertises the school.</summary>
    [Required]
    public SceneObject newModeVGP = null!;

    /// <summary>Whether the player has won enough levels to unlock the hammer game and the pin puzzles.</summary>
    public static bool AreMiniGamesOpen => PreferenceManager.levelCountForMinigames >= miniGameEnableLevelCount;
    static bool IsTeaserFree => PreferenceManager.GetTeaserModeUnlockedForTime() || PreferenceManager.GetTeaserModeUnlocked();
    static bool IsCatFree => PrefManager.FirstGameLaunch && PrefManager.FirstGameLaunchWhiskrunInterval > 1;

    protected override void OnStart()
    {
        ShowWhiskrunTutorial();
        PromoteSchool();
        // Loads an ad now, because the prices on the tiles depend on whether one is available.
        MainMenu.AskForAd();
        Run(WatchEntries());
    }

    // -- career

    public void ShowLevelSelectionScreen()
    {
        PrefManager.FirstGameLaunchWhiskrunInterval++;
        isEventsBasedGame = false;
        MainMenu.Tap("MainMenu:CareerMode");
        menu.waitingBG.Active = true;
        menu.intro.Active = false;
        Later(nameof(ShowLevelScreenWithDelay), 1);
    }

    public void ShowLevelScreenWithDelay() => SceneNames.LevelSelectionScreen.Load();

    // -- teaser

    public void TeaserModeButtonPressed()
    {
        MainMenu.Tap("MainMenu:TeaserMode:Tap");
        if (IsTeaserFree)
        {
            teaserModeEnterance = nameof(TeaserModeEntryMethod.FreeTeaserMode);
            LoadTeaserScene();
        }
        else if (HasAd(teaserMode))
            Admission.ByAd(teaserMode.Scene, teaserMode.Placement, LoadTeaserScene, OnAdShown, OnAdNotShown);
        else if (Pay(teaserMode, teaser))
            teaserModeEnterance = nameof(TeaserModeEntryMethod.EnterTeaserModeByCoins);
    }

    public void OnAdShown()
    {
        teaserModeEnterance = nameof(TeaserModeEntryMethod.EnterTeaserModeByRad);
        LogDesignEvent("MainMenu:TeaserMode:ShowRad");
    }

    public void OnAdNotShown() => MediationHandler.Instance?.LoaddAllRad();

    public void LoadTeaserScene()
    {
        TellWayIn(teaserMode, "LoadTeaserScene", teaserModeEnterance, otherwise: "Free");
        menu.waitingBG.Active = true;
        SceneNames.GamePlayTeaserMode.Load();
    }

    public void SetFreeTeaserRemainingTime(int minutes, int seconds) => TeaserRemainingTime.Text = $"{minutes}:{seconds:00}";

    // -- pull the pin

    public void PullTheStringButtonPressed()
    {
        if (!AreMiniGamesOpen)
            Economy.Say($"Win any {miniGameEnableLevelCount} career levels to open this!");
        else if (PreferenceManager.RaveZedAveTut == 0)
        {
            raveZedAveModeEnterance = nameof(RaveZedAveModeEntryMethod.EnterRaveZedAveModeTutorial);
            Admission.OnArrival(pinMode.Scene, () => PreferenceManager.RaveZedAveTut = 1);
            LogDesignEvent("MainMenu:RaveZedAve:Tutorial");
            paying.Active = true;
            Later(nameof(LoadPullTheString), 0.2f);
        }
        else if (HasAd(pinMode))
            Admission.ByAd(pinMode.Scene, pinMode.Placement, LoadPullTheString, OnAdShownPullTheString, OnAdNotShown);
        else if (Pay(pinMode, pins))
            raveZedAveModeEnterance = nameof(RaveZedAveModeEntryMethod.EnterRaveZedAveModeByCoins);
    }

    public void OnAdShownPullTheString()
    {
        raveZedAveModeEnterance = nameof(RaveZedAveModeEntryMethod.EnterRaveZedAveModeByRad);
        LogDesignEvent("MainMenu:RaveZedAveMode:ShowRad");
    }

    public void LoadPullTheString()
    {
        TellWayIn(pinMode, "LoadRaveZedAveScene", raveZedAveModeEnterance, otherwise: "Tutorial");
        menu.waitingBG.Active = true;
        Later(nameof(LoadRaveZedAveScene), 0.5f);
    }

    public void LoadRaveZedAveScene()
    {
        SetPortriat();
        Scenes.Load(PinSplash);
    }

    // -- the hammer game, the flag hunt and the match

    public void MiniGameCanvasEnabler()
    {
        if (AreMiniGamesOpen)
            miniGameCanvas.Active = true;
        else
            Economy.Say($"Win any {miniGameEnableLevelCount} career levels to open this!");
    }

    public void MiniGameCanvasDisable() => miniGameCanvas.Active = false;

    public void StartBonkfest()
    {
        LogDesignEvent("MainMenu:Bonkfest:Pressed");
        LogDesignEvent("MainMenu:Bonkfest:rAdShowCall");
        Admission.ByAd(SceneNames.Bonkfest, "BonkfestEnter", LoadBonkfestScene, MiniGameOnAdShown, MiniGameOnAdNotShown);
    }

    public void MiniGameOnAdShown() => LogDesignEvent("MainMenu:Bonkfest:rAdDisplay");

    public void MiniGameOnAdNotShown()
    {
        LogDesignEvent("MainMenu:Bonkfest:rAdNotAvailable");
        OnAdNotShown();
    }

    public void LoadBonkfestScene()
    {
        LogDesignEvent("MainMenu:Bonkfest:rAdDisplayed");
        LogDesignEvent("MainMenu:Bonkfest:RewardReceived");
        menu.waitingBG.Active = true;
        SceneNames.Bonkfest.Load();
    }

    public void StartEventsBasedGame()
    {
        isEventsBasedGame = true;
        LoadEventsBasedGameScene();
    }

    public void LoadEventsBasedGameScene() => SceneNames.IntermediateToMenu.Load();

    /// <summary>Opens the match mode. The fee is only taken there, once an opponent is found.</summary>
    public void MultiplayerPressed()
    {
        Economy.Click();
        if (!EntryFee.CanBePaid)
        {
            freeMultiplayerEntry.Active = true;
            return;
        }
        menu.waitingBG.Active = true;
        EntryFee.Enter();
    }

    // -- the fee

    /// <summary>Whether the player can get in by watching an ad, or has already paid for the mode.</summary>
    static bool HasAd(SideMode mode) => Economy.IsAdReady && !IsWellOff || Admission.IsPaid(mode.Scene);

    public static bool IsWellOff => Economy.Wallet.currentCoins >= FeesWithoutAds * Fee;

    /// <summary>Whether an offer to enter a mode should ask for coins: from a player who has plenty, or who can pay while there is no ad.</summary>
    public static bool TakesCoins => IsWellOff || Economy.Wallet.currentCoins >= Fee && !Economy.IsAdReady && !Economy.IsAdAwaited;

    /// <summary>Loads the mode, which takes the fee on arrival. If the player doesn't have enough coins, the store opens.</summary>
    bool Pay(SideMode mode, ModeButton tile)
    {
        if (paying.Active)
            return false;
        var before = Economy.Wallet.currentCoins;
        if (before < Fee)
        {
            LogDesignEvent(mode.Events + ":PayFee:NotEnoughCoins:PopupShown");
            StoreMenu.Instance!.SpawnCoinsMenu();
            return false;
        }
        paying.Active = true;
        LogDesignEvent(mode.Events + ":PayFee:Yes");
        Admission.OnArrival(mode.Scene, () => TakeFee(mode));
        Run(CoinsDeduction(tile, before));
        Later(mode.Load, 2);
        return true;
    }

    static void TakeFee(SideMode mode)
    {
        Economy.Wallet.currentCoins -= Fee;
        LogResourceEvent(ResourceFlow.Sink, Currency, Fee, mode.FeeName, mode.FeeName);
        Economy.ReportSpent(Currency, Fee, mode.FeeName, mode.UnlockName);
    }

    IEnumerator<Wait> CoinsDeduction(ModeButton tile, int before)
    {
        // Takes off two coins at a time, so that the counter is done before the mode opens.
        const int AtOnce = 2;
        Coins[0].InParents<AudioSource>()?.Play();
        for (var step = 0; step * AtOnce <= Fee; step++)
        {
            if (step < Coins.Length)
            {
                Coins[step].finalPosition = new(tile.Position.X, tile.Position.Y);
                Coins[step].Object.Active = true;
            }
            menu.CoinsValueInMenu.Text = (before - step * AtOnce).ToString();
            yield return Wait.NextFrame;
        }
    }

    static string? PaidWay(string entrance) =>
        entrance.EndsWith("ByRad") ? "ByRad"
        : entrance.EndsWith("ByCoins") ? "ByCoins"
        : null;

    static void TellWayIn(SideMode mode, string step, string entrance, string otherwise)
    {
        var way = PaidWay(entrance);
        if (way == "ByRad")
        {
            LogDesignEvent(mode.Events + ":RadDisplayed");
            LogDesignEvent(mode.Events + ":Rad:Request");
        }
        LogDesignEvent($"{mode.Events}:{step}:{way ?? otherwise}");
    }
}
