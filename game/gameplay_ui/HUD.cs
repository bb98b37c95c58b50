/// <summary>The overlay of a level, through which every level is won or lost.</summary>
public partial class HUD : Component
{
    public static HUD? Instance { get => field.IfExists(); private set; }

    /// <summary>The level is won; nothing can win or lose it any more.</summary>
    public bool isLevelCompleted;

    public SceneObject? HUDITems, InventoryTrayCanvas, JoyStick, Assistant;
    public SceneObject? EnergyCanFlyAnimation;
    public SceneObject? screenElectricEffect, screenHurtEffect, screenExplosionEffect, BombExplosionEffect;
    public Button? boosterBtn;
    public Label? timerText;
    public Gloomhall_5.InstructionsManager? instructionManager;

    protected override void OnWake() => Instance = this;

    public void ToggleHudItems(bool on) => Show(HUDITems, on);
    public void ToggleInventoryTrayCanvas(bool on) => Show(InventoryTrayCanvas, on);
    public void EnableAssistant() => Show(Assistant, true);
    public void ShowHideBoosterButton(bool show) => Show(boosterBtn?.Object, show);
    public void Toggle_ScreenEffect(bool on) => Show(screenElectricEffect, on);
    public void Toggle_ScreenDamage(bool on) => Show(screenHurtEffect, on);
    public void Toggle_ScreenExplosion(bool on) => Show(screenExplosionEffect, on);
    public void ExplodeBomb() => Show(BombExplosionEffect, true);

    static void Show(SceneObject? what, bool on)
    {
        if (what.Exists()) what.Active = on;
    }

    /// <summary>Ends the level as won; only the first call counts.</summary>
    public void ShowLevelWin()
    {
        if (isLevelCompleted) return;
        isLevelCompleted = true;
        if (!Constant.isEventsBasedGame)
        {
            GameManager.Instance?.levelSpawner?.CheckForTutorialLevel();
            Constant.IS_LEVEL_COMPLETE = true;
        }
        SceneNames.LevelCompleteFail.Load();
    }

    /// <summary>Ends the level as lost after a while, unless it was won.</summary>
    public void LevelFailed(float delay, LevelFailCase failCase)
    {
        if (isLevelCompleted) return;
        if (GameManager.Instance?.levelFail is { } reason) reason.levelFailCase = failCase;
        Later(nameof(showLevelFailPopup), delay);
    }

    public SceneObject? levelReviveCanvas, revivePopup;

    /// <summary>Offers him a way out after she caught him; without an offer the level is lost.</summary>
    public void ShowRevivePopup()
    {
        if (revivePopup == null || levelReviveCanvas is not { ChildCount: > 0 } canvas)
        {
            LevelFailed(0, LevelFailCase.PrankFailed);
            return;
        }
        canvas.Child(0).Active = true;
        revivePopup.Clone(canvas);
    }

    public void showLevelFailPopup() => SceneNames.LevelCompleteFail.Load();

    /// <summary>Makes room for a voice: the house's sounds grow quiet. Runs on whoever speaks.</summary>
    public IEnumerator<Wait> LowerTheBgSound()
    {
        if (Constant.currentEpisode == 5) yield break;
        Stop(nameof(EnhanceBgSound));
        yield return Wait.Seconds(0.1f);
        foreach (var source in BackgroundSounds())
            for (; source.Exists() && source.Volume > 0.1f; source.Volume -= 0.1f) yield return Wait.Seconds(0.1f);
    }

    /// <summary>Brings the house's sounds back after <paramref name="delay"/> seconds.</summary>
    public IEnumerator<Wait> EnhanceBgSound(float delay)
    {
        yield return Wait.Seconds(delay);
        var full = 0.8f;
        foreach (var source in BackgroundSounds())
        {
            for (; source.Exists() && source.Volume < full; source.Volume += 0.1f) yield return Wait.Seconds(0.1f);
            full = 0.15f;
        }
    }

    static IEnumerable<AudioSource> BackgroundSounds()
    {
        if (SceneNames.GamePlay_EventsBasedOptimizeEnv.IsActive()) yield break;
        foreach (var name in new[] { "Ambience Sound", "exterior" })
        {
            if (World.WithName(name)?.Get<AudioSource>() is not { } source) yield break;
            yield return source;
        }
    }
}
