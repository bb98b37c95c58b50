/// <summary>What the screens for won and lost levels have in common: how the player leaves them.</summary>
public abstract class EndScreen : Component
{
    /// <summary>Cover the screen while the next scene loads.</summary>
    [Required]
    public SceneObject waitBG = null!,
        waitBGSimple = null!;

    [Required]
    public Commercialbreak commercialbreak = null!;

    public MediationHandler? mediationHandler;

    /// <summary>True once the player has pressed the back key to leave.</summary>
    public bool once;

    protected static bool IsOtherRegion => Constant.currentRegion == CurrentRegion.Other;

    protected static bool IsOfferShown => StoreMenu.Instance?.vgp_Screen.currentShowingVGP.Exists() == true;

    bool hasMetOffer;

    /// <summary>False if the player has just watched an ad or declined an offer, or if he wants no ads at all.</summary>
    protected virtual bool MayShowAds => !hasMetOffer && PreferenceManager.GetAdsStatus();

    bool IsAdReady => mediationHandler?.IsInterstitialAdReady() == true;

    protected override void OnWake() => mediationHandler = World.Find<MediationHandler>();

    protected override void OnFrame()
    {
        if (once || !Input.WasReleased(Key.Escape))
            return;
        once = true;
        Input.Take(Key.Escape);
        OnHomePressed();
    }

    public abstract void OnHomePressed();

    /// <summary>Returns true if an offer comes up before the player can leave. <paramref name="onwards"/> runs when he closes it.</summary>
    protected bool MeetsOffer(Action onwards)
    {
        if (hasMetOffer || World.Find<LevelFailCompleteUIHandler>() is not { } ends || !ends.ShowsOfferBefore(onwards))
            return false;
        return hasMetOffer = true;
    }

    /// <summary>Shows an ad as the player leaves this screen.</summary>
    protected void ShowLeavingAd()
    {
        if (!MayShowAds)
            return;
        if (IsOtherRegion || !IsAdReady)
            mediationHandler?.ShowFarvaleCrossPromotion();
        if (IsOtherRegion)
            mediationHandler?.ShowAd();
    }

    protected void Tidy()
    {
        Constant.SetLandscapeOnly();
        mediationHandler?.CloseCrossPromotion();
    }

    /// <summary>In the `india` region, shows an ad page before the next scene. Returns true if that page will load the scene.</summary>
    protected bool LeavesByBreak(SceneNames scene, bool inAnyRegion = false)
    {
        if (!inAnyRegion && IsOtherRegion || !MayShowAds || !IsAdReady || !Rhythm.HasRoomFor(Unasked.Ad))
            return false;
        commercialbreak.currentScene = scene;
        commercialbreak.Object.Active = commercialbreak.Enabled = true;
        return true;
    }

    protected void Leave(SceneNames scene, SceneObject? waiting)
    {
        if (LeavesByBreak(scene))
            return;
        waiting.Switch(true);
        scene.Load();
    }

    /// <summary>Goes to the menu after a second of game time.
    /// If <see cref="ShowLeavingAd"/> has opened a panel in place of an ad, that time starts only when the player closes it.</summary>
    protected void LeaveForMenu()
    {
        if (LeavesByBreak(SceneNames.IntermediateToMenu))
            return;
        waitBGSimple.Active = true;
        Later(nameof(LoadMenu), 1);
    }

    public void LoadMenu()
    {
        Sound.IsPaused = false;
        SceneNames.IntermediateToMenu.Load();
        Object.Destroy();
    }

    public void LoadGamePlay()
    {
        Sound.IsPaused = false;
        SceneNames.GamePlay_OptimizeEnv.Load();
    }
}
